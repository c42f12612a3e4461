/*
 * Turns the CMS entries for banners into cards, grouped by their place on a screen. One pass over
 * the entries fills a single result: the screen's name comes from the first entry that has one, a
 * place from the last entry that names it. Entries without a placement or a banner list are passed
 * over and add neither.
 */
import type { BannerEntry, CmsBanner } from '@/core/cms/BannerEntry';
import { openEditorLink } from '@/core/utils/openEditorLink';
import { type BannerCardItem, type BannerScreenData, PLACEMENTS } from './BannerScreenData';
import { selectLargestImageFormat } from './selectLargestImageFormat';

function toBannerCard(banner: CmsBanner): BannerCardItem {
  const { title, subtitle, link, tags, background, background_image, sponsored } = banner;
  const image = selectLargestImageFormat(background_image?.data?.attributes.formats)?.url;
  return {
    id: String(banner.id),
    title: title ?? '',
    subtitle: subtitle ?? '',
    bg: background,
    sponsored,
    link: link ?? '',
    // `||` rather than `??`, so that an empty link leads home as well.
    onPress: () => openEditorLink(link || '/home'),
    ...(image && { image }),
    ...(tags && { tags: tags.split(';') }),
  };
}

/** Sorts the banners of a screen by their place on it. Of two entries for the same place the later one counts. */
export function normalizeStrapiDataForBannerComponent(entries: BannerEntry[]): BannerScreenData {
  const data: BannerScreenData = { screen: '' };
  for (const { placement, banner } of entries.map(({ attributes }) => attributes)) {
    if (!placement || !banner) continue;
    data.screen ||= placement.screen ?? '';
    const place = PLACEMENTS.find((name) => name === placement.screen_placement);
    // The place is replaced, not added to, so a later empty list removes the banners of an earlier
    // entry.
    if (place) data[place] = banner.length > 0 ? { banners: banner.map(toBannerCard) } : {};
  }
  return data;
}
