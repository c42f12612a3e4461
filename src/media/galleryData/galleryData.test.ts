/*
 * Follows gallery data from its source to pages, tabs, links and the small thumbnail strip, using
 * the real functions without mocks. The builders at the top make just the fields these functions
 * read and cast them to the full types. The school cases run the choice of source and the building
 * of pages together, so a wrong result can come from either step.
 */
import { describe, expect, test } from 'vitest';
import type { CmsFile } from '@/core/cms/CmsFile';
import type { CmsMediaItem } from '@/core/cms/CmsMediaItem';
import type { EmergingPathwayPayload } from '@/services/entities/EmergingPathwayPayload';
import type { AnyGame } from '@/services/games/AnyGame';
import { NOVARI_COLORS, readableColors } from '../readableColors';
import { chooseGalleryData } from './chooseGalleryData';
import { buildGalleryPages, findPage, keyOfPage, pagesOfTab, tabsOf } from './galleryPages';
import { buildMarqueeThumbnailUrls } from './marqueeThumbnails';

/**
 * Each size gets an address with its name in front, so "small" of b.MP4 is small_b.MP4. An empty
 * list of sizes gives null formats, a file without any smaller picture.
 */
const file = (name: string, formats: string[] = ['small']) =>
  ({
    url: name,
    mime: name.toLowerCase().endsWith('.mp4') ? 'video/mp4' : 'image/jpeg',
    formats: formats.length ? Object.fromEntries(formats.map((size) => [size, { url: `${size}_${name}` }])) : null,
  }) as unknown as CmsFile;
const photo = (id: string, name = `${id}.jpg`) => ({ id, title: id, media_file: file(name) }) as CmsMediaItem;
const video = (id: string, formats: string[] = []) =>
  ({ id, title: id, media_file: file(`${id}.MP4`, formats) }) as CmsMediaItem;
/**
 * Has slides in place of a media_file, which is what sets it apart from photos and videos here.
 */
const story = (id: string) =>
  ({ id, title: id, slides: [{ subtitle: '', media: file(`${id}.jpg`) }] }) as unknown as CmsMediaItem;
const game = { id: 'g1', title: 'Guess' } as AnyGame;

type School = NonNullable<Parameters<typeof chooseGalleryData>[0]>;
/**
 * Undefined media means that there is no gallery at all; null means a gallery that holds no list.
 * The two lead to different sources.
 */
const school = (media: CmsMediaItem[] | null | undefined, IMAGE_URLS?: string) =>
  ({
    schoolData: { IMAGE_URLS, INUN_ID: 42 },
    schoolColors: { lighter: '#eeeeee', darker: '#111111' },
    gamesData: [game],
    schoolCMSData: media === undefined ? { media_gallery: null } : { media_gallery: { media } },
  }) as unknown as School;

describe('where the pictures come from', () => {
  test.each([
    { is: 'editors chose some', of: school([photo('1')], 'a.jpg'), source: 'school', ids: ['game-g1', '1'] },
    { is: 'editors left the gallery empty', of: school(null, 'a.jpg'), source: 'school', ids: ['game-g1'] },
    { is: 'there is only its own photo', of: school(undefined, ' a.jpg ,b.jpg'), source: 'faux', ids: ['faux-0'] },
    { is: 'its list of photos begins empty', of: school(undefined, ',b.jpg'), source: 'faux', ids: [] },
    { is: 'there is nothing', of: school(undefined), source: null, ids: [] },
  ])('a school of which $is', ({ of, source, ids }) => {
    const data = chooseGalleryData(of, undefined);
    expect(data.source).toBe(source);
    expect(buildGalleryPages(data).map(({ id }) => id)).toEqual(ids);
  });

  test('a school’s own photo loses the blanks around its address', () => {
    const { fauxItem, marqueeThumbnailUrls } = chooseGalleryData(school(undefined, ' a.jpg ,b.jpg'), undefined);
    expect(fauxItem?.imageUrl).toBe('a.jpg');
    // One picture is repeated up to four entries.
    expect(marqueeThumbnailUrls).toEqual(['a.jpg', 'a.jpg', 'a.jpg', 'a.jpg']);
  });

  test('a provider without colours', () => {
    const provider = { media_gallery: { media: [photo('1')] } } as EmergingPathwayPayload;
    const data = chooseGalleryData(undefined, provider);
    expect(data).toMatchObject({
      source: 'provider',
      isLoading: false,
      primaryColor: null,
      schoolColors: { lighter: '#ffffff', darker: '#ffffff' },
    });
    // Compares identity: two equal colours cannot be told apart, so the fallback object itself is
    // expected.
    expect(readableColors(data.schoolColors), 'white on white').toBe(NOVARI_COLORS);
  });
});

describe('pages', () => {
  // Given out of order on purpose, and with a photo and a story that share the id 7.
  const pages = buildGalleryPages({
    mediaItems: [photo('7'), video('2'), story('7'), photo('3')],
    gamesData: [game],
    fauxItem: null,
  });

  test('stories come first, then videos, games and photos; each tab has its own', () => {
    // The game's page id is already "game-g1", hence the doubled word in its key.
    expect(pages.map(keyOfPage)).toEqual(['story-7', 'video-2', 'game-game-g1', 'photo-7', 'photo-3']);
    expect(tabsOf(pages).map(({ label }) => label)).toEqual(['All', 'Stories', 'Videos', 'Photos', 'Games']);
    // Without videos the tabs are All, Stories, Photos and Games, so index 2 is Photos. That tab
    // is then applied to the full list.
    const tabs = tabsOf(pages.filter(({ normalized_type }) => normalized_type !== 'video'));
    expect(pagesOfTab(pages, tabs[2]).map(({ id }) => id)).toEqual(['7', '3']);
  });

  test.each([
    { link: 'a photo that shares its id with a story', mediaId: '7', mediaType: 'photo', index: 3 },
    { link: 'an id alone', mediaId: '7', mediaType: undefined, index: 0 },
    { link: 'what isn’t there', mediaId: '99', mediaType: undefined, index: -1 },
    { link: 'two ids', mediaId: ['7', '3'], mediaType: undefined, index: -1 },
  ])('a link to $link', ({ mediaId, mediaType, index }) => {
    // The id 7 alone finds the story at 0, as stories come first; naming the kind leads to the
    // photo at 3. An array is no string and finds nothing.
    expect(findPage(pages, mediaId, mediaType)).toBe(index);
  });
});

describe('the strip of small pictures', () => {
  const photos = (count: number) => Array.from({ length: count }, (_, index) => photo(String(index)));

  test.each([
    { candidates: 0, entries: 0 },
    { candidates: 1, entries: 4 },
    { candidates: 3, entries: 6 },
    { candidates: 9, entries: 7 },
  ])('$candidates pictures give $entries entries', ({ candidates, entries }) => {
    // Short lists are repeated and long ones cut: one picture appears four times, three appear
    // twice, and of nine the strip keeps seven.
    const urls = buildMarqueeThumbnailUrls(photos(candidates));
    expect(urls).toHaveLength(entries);
    expect(new Set(urls).size).toBe(Math.min(candidates, 7));
  });

  test('a video counts only with a still of its own', () => {
    // Compared as sets, because the single still is repeated to fill the strip. The video without
    // formats adds nothing.
    expect(new Set(buildMarqueeThumbnailUrls([video('a'), video('b', ['small'])]))).toEqual(new Set(['small_b.MP4']));
  });
});
