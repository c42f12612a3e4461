/*
 * Compares the share of late frames while lists of 50 and of 1000 scholarship collections scroll
 * on a slowed processor. The collections are made up here and answered page by page, so neither
 * the server nor its data plays a part.
 */
import type { Page } from '@playwright/test';
import {
  openApp,
  percent,
  type Stage,
  scrollToEnd,
  shareLate,
  slowDown,
  timeOpening,
  watchFrames,
} from './measuring.ts';

const PAGE_SIZE = 25;

export async function timeScholarships(stage: Stage): Promise<string> {
  const lines = ['Late frames while a slow phone scrolls through scholarship collections'];
  for (const collections of [50, 1000]) {
    const { context, page } = await openApp(stage, 'exploring');
    // Before the page is opened, so that its first request is answered from here too.
    await serveCollections(page, collections);
    await timeOpening(page, '/explore/scholarships', '[role=tab]');
    await page.getByText('A collection 0').waitFor();
    await page.waitForTimeout(2000);
    await slowDown(page);
    const frames = await watchFrames(page, () => scrollToEnd(page));
    await context.close();
    lines.push(`  ${collections} of them   ${percent(shareLate(frames))}`);
  }
  return lines.join('\n');
}

async function serveCollections(page: Page, count: number): Promise<void> {
  await page.route('**/entity-collections?*', async (route) => {
    const query = new URL(route.request().url()).searchParams;
    const number = Number(query.get('pagination[page]'));
    const isFeatured = query.has('filters[featured][$eq]');
    const data = Array.from({ length: isFeatured ? 0 : PAGE_SIZE }, (_, index) => {
      // Page 1 starts at id 0, page 3 at id 50.
      const id = (number - 1) * PAGE_SIZE + index;
      // Of 50 collections, id 0 gets A, id 25 gets N and id 49 gets Z.
      const letter = String.fromCharCode(65 + Math.floor((26 * id) / count));
      return {
        id,
        documentId: `bench-${id}`,
        attributes: { name: `${letter} collection ${id}`, category: 'Scholarships' },
      };
    });
    // 1000 collections make 40 pages, which tells the app where to stop asking.
    const pageCount = isFeatured ? 1 : Math.ceil(count / PAGE_SIZE);
    const pagination = { page: number, pageSize: PAGE_SIZE, pageCount, total: count };
    await route.fulfill({ json: { data, meta: { pagination } } });
  });
}
