import type { CheckInQuestionSet } from './CheckInQuestionSet';
import { checkInQuestionSetFields } from './checkInQuestionSetFields';
import { contentFetcher } from './contentFetcher';
import { gql, queryGraphQL } from './queryGraphQL';

const getCheckInQuestionSet = gql`
  query CheckInQuestion($today: DateTime!) {
    checkInQuestionSets(filters: { release_date: { lte: $today }, expiration_date: { gte: $today } }) {
      ${checkInQuestionSetFields}
    }
  }
`;

/** The check-ins that are open at this moment. */
export const getStrapiGraphqlActiveCheckInQuestionSets = contentFetcher(
  async () => {
    const variables = { today: new Date().toISOString() };
    const data = await queryGraphQL<{ checkInQuestionSets: CheckInQuestionSet[] }>(getCheckInQuestionSet, variables);
    if (!data) throw new Error('The answer holds no data');
    return data.checkInQuestionSets ?? [];
  },
  { failure: 'GraphQL query for check in question set failed: ', fallback: [] },
);
