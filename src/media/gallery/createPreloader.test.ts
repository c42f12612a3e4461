/*
 * Checks which addresses the preloader hands to a mocked prefetch, and in how many calls. Every
 * test creates its own preloader, because one remembers what it has asked for.
 */
import { expect, test, vi } from 'vitest';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import type { GalleryPage } from '../galleryData/galleryPages';
import { createPreloader } from './createPreloader';

const page = (index: number, url = `https://photos.test/${index}.jpg`) =>
  ({ id: String(index), normalized_type: 'photo', media_file: { url } }) as GalleryPage;
const pages = Array.from({ length: 30 }, (_, index) => page(index));
/**
 * Both ends are included, unlike with slice, and the addresses take the same conversion as in the
 * preloader.
 */
const addresses = (from: number, to: number) =>
  pages
    .slice(from, to + 1)
    .map((item) => cloudinaryUtils.toImage((item as { media_file: { url: string } }).media_file.url));

test('scrolling the thumbnails asks only for what is new', () => {
  const prefetch = vi.fn();
  const { prefetchThumbnails } = createPreloader(prefetch);
  prefetchThumbnails(pages, 10, 14);
  // This window covers 7 to 21, of which 5 to 19 are already requested, so 20 and 21 remain.
  prefetchThumbnails(pages, 12, 16);
  expect(prefetch.mock.calls).toEqual([[addresses(5, 19)], [addresses(20, 21)]]);
});

test('seven pages ahead are loaded, none of them a video, and none at the end', () => {
  const prefetch = vi.fn();
  const { prefetchCarouselImages } = createPreloader(prefetch);
  const withFilm = [...pages.slice(0, 3), page(3, 'https://photos.test/3.MP4'), ...pages.slice(4)];
  // Covers pages 2 to 8 without the film at 3.
  prefetchCarouselImages(withFilm, 1);
  prefetchCarouselImages(withFilm, 29);
  expect(prefetch.mock.calls).toEqual([[[...addresses(2, 2), ...addresses(4, 8)]]]);
});
