/*
 * Builds the ordered list of gallery pages from media, games or a school's own photo, and derives
 * tabs, keys and link targets from it. Page indexes refer to the list they were found in, so an
 * index from the full list does not fit a tab's filtered one.
 */
import type { NormalizedMediaItem } from '@/design/images/NormalizedMediaItem';
import { normalizeGameItem } from '@/design/images/normalizeGameItem';
import { normalizeMediaItem } from '@/design/images/normalizeMediaItem';
import type { AnyGame } from '@/services/games/AnyGame';
import type { MediaGalleryData } from './MediaGalleryData';

export type GalleryPage = NormalizedMediaItem<AnyGame>;
type Kind = GalleryPage['normalized_type'];

/** Pages stand in this order. */
const kinds: readonly Kind[] = ['story', 'video', 'game', 'photo'];

/**
 * "All" has no kind, and the functions below recognise it by that absence. GalleryTab is derived
 * from this list, so a new entry extends the type too.
 */
const allTabs = [
  { label: 'All', type: 'all' },
  { label: 'Stories', type: 'stories', kind: 'story' },
  { label: 'Videos', type: 'videos', kind: 'video' },
  { label: 'Photos', type: 'photos', kind: 'photo' },
  { label: 'Games', type: 'games', kind: 'game' },
] as const;

export type GalleryTab = (typeof allTabs)[number];

type Source = Pick<MediaGalleryData, 'mediaItems' | 'gamesData' | 'fauxItem'>;

export function buildGalleryPages({ mediaItems, gamesData, fauxItem }: Source): GalleryPage[] {
  // The school's own photo stands alone; media and games are ignored beside it.
  if (fauxItem) return [fauxItem];
  // Items that cannot be normalised come back as null and get no page.
  const media = mediaItems.map(normalizeMediaItem).filter((page) => page !== null) as GalleryPage[];
  const pages = [...media, ...gamesData.map(normalizeGameItem)];
  // Keeps the given order within a kind. A kind missing from the list above would drop its pages
  // silently.
  return kinds.flatMap((kind) => pages.filter((page) => page.normalized_type === kind));
}

/** "All", and a tab for each kind of page that there is. */
export const tabsOf = (pages: readonly GalleryPage[]): GalleryTab[] =>
  allTabs.filter((tab) => !('kind' in tab) || pages.some((page) => page.normalized_type === tab.kind));

/**
 * Without a tab, or with "All", the same array comes back, not a copy.
 */
export const pagesOfTab = (pages: readonly GalleryPage[], tab: GalleryTab | undefined): readonly GalleryPage[] =>
  tab && 'kind' in tab ? pages.filter((page) => page.normalized_type === tab.kind) : pages;

/** Stories and files count their ids separately. */
export const keyOfPage = ({ normalized_type, id }: GalleryPage): string => `${normalized_type}-${id}`;

/** The page that a link names; -1 for none. Without a kind the first one with this id counts. */
export const findPage = (pages: readonly GalleryPage[], mediaId: unknown, mediaType?: unknown): number =>
  typeof mediaId === 'string'
    ? pages.findIndex(
        (page) => String(page.id) === mediaId && (mediaType === undefined || page.normalized_type === mediaType),
      )
    : -1;
