/*
 * Checks how CMS entries become the banners of one screen, and where a press on a banner leads.
 * The router and the in-app browser are replaced by spies, so a press is recorded instead of
 * leaving the test. The link helper between them and the banners is the real one.
 */
import { expect, test, vi } from 'vitest';
import type { CmsBanner } from '@/core/cms/BannerEntry';

/**
 * `vi.mock` is moved above the other code of the module, so the spies its factories use have to be
 * hoisted as well.
 */
const { navigate, openInAppBrowser } = vi.hoisted(() => ({
  navigate: vi.fn(),
  openInAppBrowser: vi.fn(),
}));
vi.mock('expo-router', () => ({ router: { navigate } }));
vi.mock('@/platform/openAddress', () => ({ openInAppBrowser }));

const { normalizeStrapiDataForBannerComponent } = await import('./normalizeStrapiDataForBannerComponent');

const entry = (screen: string | null, screen_placement: string, banner: CmsBanner[]) => ({
  id: 1,
  attributes: { placement: { screen, screen_placement }, banner },
});

test('a screen gets its banners by place, the later entry for a place winning', () => {
  const data = normalizeStrapiDataForBannerComponent([
    { id: 9, attributes: { placement: null, banner: [{ id: 9 }] } },
    entry(null, 'top', [{ id: 1 }]),
    entry('explore', 'sidebar', [{ id: 2 }]),
    entry('schools', 'top', [{ id: 3 }, { id: 4 }]),
    entry('explore', 'bottom', []),
  ]);
  // The null screen of an earlier entry leaves the name open, "explore" fills it, and "schools"
  // comes too late to replace it.
  expect(data.screen).toBe('explore');
  // The banners of "schools" count all the same: entries are sorted by place, not by screen.
  expect(data.top?.banners?.map(({ id }) => id)).toEqual(['3', '4']);
  expect(data).not.toHaveProperty('middle');
  // An empty list still marks its place, unlike "middle", which no entry names.
  expect(data.bottom).toEqual({});
});

test('a banner shows what it has and leads to its link, else home', () => {
  const formats = { thumbnail: { url: 'https://a.test/t.png', mime: 'image/png' } };
  const { top } = normalizeStrapiDataForBannerComponent([
    entry('explore', 'top', [
      {
        id: 1,
        tags: 'New; Free;',
        link: '/games',
        background_image: { data: { id: 1, attributes: { formats } as never } },
      },
      { id: 2, tags: '', link: null },
      { id: 3, link: 'https://a.test/fair' },
      { id: 4, link: '' },
    ]),
  ]);
  const [full, bare, outside, emptied] = top?.banners ?? [];
  // Tags are split at each ";" and not trimmed, so a space stays and a closing ";" leaves an empty
  // tag.
  expect(full).toMatchObject({ tags: ['New', ' Free', ''], image: 'https://a.test/t.png', link: '/games' });
  expect(bare).toMatchObject({ title: '', subtitle: '', link: '' });
  expect(bare).not.toHaveProperty('tags');
  expect(bare).not.toHaveProperty('image');

  full?.onPress();
  bare?.onPress();
  outside?.onPress();
  emptied?.onPress();
  // A null link and an empty one both lead home, though the card's own `link` stays ''.
  expect(navigate.mock.calls).toEqual([['/games'], ['/home'], ['/home']]);
  expect(openInAppBrowser).toHaveBeenCalledExactlyOnceWith('https://a.test/fair');
});
