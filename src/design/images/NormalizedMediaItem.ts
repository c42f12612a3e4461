/*
 * Gives the pages of a media gallery one common shape, a union told apart by `normalized_type`. A
 * check of that field narrows a page to its own members, such as `gameData` for a game.
 */
import type { CmsFile, CmsFileFormat } from '@/core/cms/CmsFile';
import type { CmsFeaturedContent, CmsRawMedia } from '@/core/cms/CmsMediaItem';

export type NormalizedStory = CmsFeaturedContent & {
  normalized_type: 'story';
  media_file: CmsFileFormat;
  sub_title: string | null;
};
/**
 * The raw `media_file` is omitted first, since an intersection would otherwise demand both types
 * at once. A photo carries one chosen size, a video the whole file.
 */
export type NormalizedPhoto = Omit<CmsRawMedia, 'media_file'> & { normalized_type: 'photo'; media_file: CmsFileFormat };
export type NormalizedVideo = Omit<CmsRawMedia, 'media_file'> & { normalized_type: 'video'; media_file: CmsFile };

export type NormalizedGame<Game = unknown> = {
  normalized_type: 'game';
  id: string;
  title: string;
  sub_title: string | null;
  name: string;
  gameData: Game;
};

/** A school's own photo, for a gallery that has nothing else. */
export type NormalizedFauxImage = {
  normalized_type: 'faux_image';
  id: 'faux-0';
  title: '';
  sub_title: null;
  imageUrl: string;
  isFauxMedia: true;
};

/** One page of a media gallery. */
export type NormalizedMediaItem<Game = unknown> =
  NormalizedStory | NormalizedPhoto | NormalizedVideo | NormalizedGame<Game> | NormalizedFauxImage;
