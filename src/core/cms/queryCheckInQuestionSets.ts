import type { CheckInQuestionSet } from './CheckInQuestionSet';
import { queryGraphQL } from './queryGraphQL';

/** The question sets that a query finds as of this moment. */
export async function queryCheckInQuestionSets(query: string): Promise<CheckInQuestionSet[]> {
  const variables = { today: new Date().toISOString() };
  const data = await queryGraphQL<{ checkInQuestionSets: CheckInQuestionSet[] }>(query, variables);
  if (!data?.checkInQuestionSets) throw new Error('The answer holds no question sets');
  return data.checkInQuestionSets;
}
