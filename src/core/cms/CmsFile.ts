/** One stored size of a picture. */
export type CmsFileFormat = {
  url: string;
  mime: string;
  width?: number;
  height?: number;
  size?: number;
  name?: string;
};

export type CmsFileFormats = { [size in 'large' | 'medium' | 'small' | 'thumbnail']?: CmsFileFormat | null };

/** A picture or video of the content service. A video has no formats. */
export type CmsFile = {
  url: string;
  mime: string | null;
  width: number | null;
  height: number | null;
  /** in kilobytes */
  size: number | null;
  previewUrl: string | null;
  formats: CmsFileFormats | null;
};

export type CmsNamedFile = CmsFile & {
  name: string | null;
  alternativeText: string | null;
  caption: string | null;
  ext: string | null;
};
