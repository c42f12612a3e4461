/*
 * Asks for the question sets whose release and expiration dates enclose `$today`, both ends
 * included. The query only declares that variable; `queryCheckInQuestionSets` is left to supply
 * it. Failure gives an empty list.
 */
import { checkInQuestionSetFields } from './checkInQuestionSetFields';
import { contentFetcher } from './contentFetcher';
import { queryCheckInQuestionSets } from './queryCheckInQuestionSets';
import { gql } from './queryGraphQL';

const getCheckInQuestionSet = gql`
  query CheckInQuestion($today: DateTime!) {
    checkInQuestionSets(filters: { release_date: { lte: $today }, expiration_date: { gte: $today } }) {
      ${checkInQuestionSetFields}
    }
  }
`;

/** The check-ins that are open at this moment. */
export const getStrapiGraphqlActiveCheckInQuestionSets = contentFetcher(
  () => queryCheckInQuestionSets(getCheckInQuestionSet),
  { failure: 'GraphQL query for check in question set failed: ', fallback: [] },
);
