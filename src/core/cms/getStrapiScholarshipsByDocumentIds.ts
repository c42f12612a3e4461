/*
 * Loads scholarships by document id over REST, splitting a long list of ids into several requests.
 * The partial answers are merged into one that has the same form as a single page, so callers
 * needn't know how many requests were made.
 */
import type { CmsListAnswer } from './CmsEntry';
import { contentFetcher } from './contentFetcher';
import type { Scholarship } from './Scholarship';
import { strapiClient } from './strapiClient';
import { toBracketQuery } from './toBracketQuery';

/** The service gives no more entries at a time, and says nothing of the others. */
const GROUP_SIZE = 25;

async function getGroup(documentIds: string[]) {
  const query = toBracketQuery({ populate: '*', filters: { documentId: { $in: documentIds } } });
  const { data } = await strapiClient.get<CmsListAnswer<Scholarship>>(`/scholarships?${query}`);
  console.debug('response data?', data);
  return data;
}

/** The scholarships with these ids. Fails when the service does. */
export const getStrapiScholarshipsByDocumentIds = contentFetcher(
  async (documentIds: string[]): Promise<CmsListAnswer<Scholarship>> => {
    if (documentIds.length <= GROUP_SIZE) return getGroup(documentIds);

    // 60 ids become groups of 25, 25 and 10.
    const groups: string[][] = [];
    for (let start = 0; start < documentIds.length; start += GROUP_SIZE) {
      groups.push(documentIds.slice(start, start + GROUP_SIZE));
    }
    // The groups are requested at the same time but joined in their original order. One failed
    // group fails the whole call, so a partial list is never returned.
    const data = (await Promise.all(groups.map(getGroup))).flatMap((answer) => answer.data);
    // The page details are made up from what was found: 58 scholarships for 60 ids give a total
    // and a page size of 58.
    return { data, meta: { pagination: { page: 1, pageSize: data.length, pageCount: 1, total: data.length } } };
  },
  { failure: 'Call to Strapi scholarships by document ids failed', fallback: null, isReported: true },
).orThrow;
