/*
 * Checks which gallery page a CMS item turns into and which picture it shows, then which address
 * is taken from a school's list. The cases share a few files built at the top, which differ in
 * type and stored sizes. A case without `shows` expects no page at all.
 */
import { expect, test } from 'vitest';
import type { CmsFile } from '@/core/cms/CmsFile';
import type { CmsMediaItem } from '@/core/cms/CmsMediaItem';
import { createFauxItemFromImageUrls } from './createFauxItemFromImageUrls';
import { normalizeMediaItem } from './normalizeMediaItem';

const picture = (name: string) => ({ url: `https://a.test/${name}.png`, mime: 'image/png' });
const medium = picture('medium');
/**
 * Without a large size and with `small` null, the medium picture is the largest one left.
 */
const formats = { thumbnail: picture('thumbnail'), medium, small: null };
/**
 * The cast lets a case name just the fields that matter to it.
 */
const file = (fields: Partial<CmsFile>) =>
  ({ url: 'https://a.test/file', mime: null, formats: null, ...fields }) as CmsFile;

/**
 * Upper case on purpose: the type is lowered before it is looked up.
 */
const photo = file({ mime: 'IMAGE/JPEG', formats });
const video = file({ mime: 'video/mp4' });
/**
 * It has no type, so it isn't known to be an image and becomes a video page.
 */
const unknown = file({});

test.each([
  { is: 'a photo', item: { media_file: photo }, type: 'photo', shows: medium },
  { is: 'a photo without stored sizes', item: { media_file: file({ mime: 'image/png' }) }, type: undefined },
  { is: 'a video', item: { media_file: video }, type: 'video', shows: video },
  { is: 'a file of unknown kind', item: { media_file: unknown }, type: 'video', shows: unknown },
  { is: 'an item that lost its file', item: { media_file: null }, type: undefined },
  { is: 'a story', item: { name: 'Dorms', slides: [{ media: photo }] }, type: 'story', shows: medium },
  { is: 'a story without slides', item: { name: 'Dorms', slides: [] }, type: undefined },
  { is: 'a story that lost its picture', item: { name: 'Dorms', slides: [{ media: null }] }, type: undefined },
])('$is shows as $type in a gallery', ({ item, type, shows }) => {
  const page = normalizeMediaItem({ id: '1', ...item } as CmsMediaItem);
  // For an item without a page both sides are undefined, as `page` is null then.
  expect(page?.normalized_type).toBe(type);
  if (page && 'media_file' in page) expect(page.media_file).toEqual(shows);
  // A story has its name as the subtitle.
  if (type === 'story') expect(page).toMatchObject({ id: '1', sub_title: 'Dorms' });
});

// Only the first entry of the list counts: when it is empty there is no picture, even if a second
// address follows.
test.each([
  { imageUrls: ' https://a.test/1.png ,https://a.test/2.png', shows: 'https://a.test/1.png' },
  { imageUrls: ',https://a.test/2.png', shows: undefined },
  { imageUrls: '', shows: undefined },
])('the school photos "$imageUrls" give the picture $shows', ({ imageUrls, shows }) => {
  expect(createFauxItemFromImageUrls(imageUrls)?.imageUrl).toBe(shows);
});
