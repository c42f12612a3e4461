/*
 * Fetches published bulletins with their cohorts, sorted by `order` and, where that is equal, by
 * the latest publication. The plain call gives an empty list on failure.
 */
import type { BulletinRecord } from './BulletinRecord';
import { contentFetcher } from './contentFetcher';
import { gql, queryGraphQL } from './queryGraphQL';
import { segmentFields } from './segmentFields';

const getBulletinBanners = gql`
  query Bulletins($page: Int = 1, $pageSize: Int = 25, $sort: [String] = ["order:asc", "publishedAt:desc"]) {
    bulletins(pagination: { page: $page, pageSize: $pageSize }, sort: $sort, status: PUBLISHED) {
      documentId
      title
      subtitle
      background_type
      background_color
      text_color
      cta { display_text url }
      media { title image { url } }
      cohorts { createdAt description name segments { ${segmentFields} } }
    }
  }
`;

/** The home screen's messages, in the editors' order. */
export const getStrapiGraphqlBulletinBanners = contentFetcher(
  async () => {
    // Overrides the query's default of 25; only this one page is requested, so at most 100
    // bulletins arrive.
    const variables = { page: 1, pageSize: 100 };
    const data = await queryGraphQL<{ bulletins: BulletinRecord[] }>(getBulletinBanners, variables);
    // A missing list counts as a failure, while an empty one passes as a valid answer.
    if (!data?.bulletins) throw new Error('The answer holds no bulletins');
    return data.bulletins;
  },
  { failure: 'GraphQL query for bulletins failed: ', fallback: [] },
);
