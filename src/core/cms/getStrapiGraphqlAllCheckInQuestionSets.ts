/*
 * Asks for released question sets without a bound on expiration, so closed ones stay in and future
 * ones stay out. The service does the sorting, and a failure gives an empty list.
 */
import { checkInQuestionSetFields } from './checkInQuestionSetFields';
import { contentFetcher } from './contentFetcher';
import { queryCheckInQuestionSets } from './queryCheckInQuestionSets';
import { gql } from './queryGraphQL';

const getAllCheckInQuestionSets = gql`
  query AllCheckInQuestionSets($today: DateTime!) {
    checkInQuestionSets(filters: { release_date: { lte: $today } }, sort: "release_date:desc") {
      ${checkInQuestionSetFields}
    }
  }
`;

/** Every check-in that was ever opened, the newest first. */
export const getStrapiGraphqlAllCheckInQuestionSets = contentFetcher(
  () => queryCheckInQuestionSets(getAllCheckInQuestionSets),
  { failure: 'GraphQL query for all check-in sets failed: ', fallback: [] },
);
