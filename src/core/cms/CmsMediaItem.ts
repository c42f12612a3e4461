import type { CmsFile } from './CmsFile';

/** A story: pictures with a line of text each, and where it leads. */
export type CmsFeaturedContent = {
  id: string;
  name: string | null;
  title: string | null;
  category: string | null;
  featured: boolean | null;
  cta: { display_text: string | null; url: string | null } | null;
  slides: { subtitle: string | null; media: CmsFile | null }[] | null;
};

/** A photo or a video. */
export type CmsRawMedia = {
  id: string;
  featured: boolean | null;
  title: string | null;
  sub_title: string | null;
  media_file: CmsFile | null;
};

/** An element of a media gallery; it comes without a type name, so `slides` tells a story from a single file. */
export type CmsMediaItem = CmsFeaturedContent | CmsRawMedia;
