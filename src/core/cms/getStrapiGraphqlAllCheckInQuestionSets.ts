import type { CheckInQuestionSet } from './CheckInQuestionSet';
import { checkInQuestionSetFields } from './checkInQuestionSetFields';
import { contentFetcher } from './contentFetcher';
import { gql, queryGraphQL } from './queryGraphQL';

const getAllCheckInQuestionSets = gql`
  query AllCheckInQuestionSets($today: DateTime!) {
    checkInQuestionSets(filters: { release_date: { lte: $today } }, sort: "release_date:desc") {
      ${checkInQuestionSetFields}
    }
  }
`;

/** Every check-in that was ever opened, the newest first. */
export const getStrapiGraphqlAllCheckInQuestionSets = contentFetcher(
  async () => {
    const variables = { today: new Date().toISOString() };
    const data = await queryGraphQL<{ checkInQuestionSets: CheckInQuestionSet[] }>(
      getAllCheckInQuestionSets,
      variables,
    );
    if (!data) throw new Error('The answer holds no data');
    return data.checkInQuestionSets ?? [];
  },
  { failure: 'GraphQL query for all check-in sets failed: ', fallback: [] },
);
