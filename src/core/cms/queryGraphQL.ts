import { strapiGraphqlClient } from './strapiGraphqlClient';

/** Marks a query's text, so that editors colour it; an absent value leaves nothing. */
export const gql = (pieces: TemplateStringsArray, ...values: unknown[]) =>
  pieces.reduce((text, piece, index) => `${text}${values[index - 1] ?? ''}${piece}`);

/** The answer's data. It is missing when the service understood the request but not the query. */
export async function queryGraphQL<Data>(query: string, variables: Record<string, unknown>) {
  try {
    const answer = await strapiGraphqlClient.post<{ data?: Partial<Data> | null } | null>('/', { query, variables });
    return answer.data?.data ?? undefined;
  } catch (error) {
    console.error('GraphQL Error:', error);
    throw error;
  }
}
