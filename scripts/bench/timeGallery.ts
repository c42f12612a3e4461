/*
 * Compares how long a gallery of 5 and one of 300 media take to show their first picture. Both are
 * copies of one provider in the same open app, and the rounds take turns between them, so that a
 * slow moment does not fall on one size alone.
 */
import { median, ms, openApp, type Stage, timeOpening, times, waitForRows } from './measuring.ts';

const ROUNDS = 5;

export async function timeGallery(stage: Stage): Promise<string> {
  const sizes = [5, 300];
  const { context, page } = await openApp(stage, 'exploring', async (backend) => {
    for (const size of sizes) {
      await backend.sql(
        `INSERT INTO institution_providers_json (id, provider_id, payload)
         SELECT $2, $2, payload || jsonb_build_object('provider_id', $2::text, 'media_gallery', jsonb_build_object('media', (
           SELECT jsonb_agg(payload #> '{media_gallery,media,0}' || jsonb_build_object('id', item))
           FROM generate_series(1, $1::int) item)))
         FROM institution_providers_json WHERE id = 'loopcamp'`,
        size,
        `bench-${size}`,
      );
    }
  });
  await waitForRows(page, "SELECT 1 FROM institution_providers_json WHERE id LIKE 'bench-%'", sizes.length);
  const found: number[][] = sizes.map(() => []);
  let mounted = 0;
  for (let round = 0; round < ROUNDS; round++) {
    for (const [place, size] of sizes.entries()) {
      // Opens the provider in front of its gallery; this time is not kept.
      await timeOpening(page, `/institution/bench-${size}`, '[role=heading], h1, h2');
      found[place]?.push(await timeOpening(page, `/institution/bench-${size}/media/gallery`, '[alt="Meet the team"]'));
      await page.waitForTimeout(500);
      // The highest count over both sizes, which tells whether the gallery keeps all its pictures
      // in the document or just some.
      mounted = Math.max(mounted, await page.getByAltText('Meet the team').count());
      // Twice, for the provider and its gallery.
      await page.goBack();
      await page.goBack();
    }
  }
  await context.close();
  const [few, many] = found.map(median);
  return `A gallery from the press to its first picture
  with 5 media   ${ms(few ?? Number.NaN)}
  with 300       ${ms(many ?? Number.NaN)}   ${times(many ?? Number.NaN, few ?? Number.NaN)}, pages there at once: ${mounted}`;
}
