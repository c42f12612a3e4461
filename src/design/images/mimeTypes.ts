/** The kinds of files that a gallery can show, by file extension. */
export const mimeTypes = {
  image: {
    jpeg: 'image/jpeg',
    jpg: 'image/jpeg',
    png: 'image/png',
    gif: 'image/gif',
    webp: 'image/webp',
    svg: 'image/svg+xml',
    ico: 'image/x-icon',
    bmp: 'image/bmp',
    tiff: 'image/tiff',
    heic: 'image/heic',
  },
  video: {
    mp4: 'video/mp4',
    webm: 'video/webm',
    ogg: 'video/ogg',
    quicktime: 'video/quicktime',
    mpeg: 'video/mpeg',
    avi: 'video/x-msvideo',
    wmv: 'video/x-ms-wmv',
    flv: 'video/x-flv',
    mov: 'video/quicktime',
    '3gp': 'video/3gpp',
    mkv: 'video/x-matroska',
  },
} as const;

/**
 * Compares whole types, not extensions, and ignores case: "IMAGE/JPEG" matches, "jpeg" doesn't,
 * nor does a type with parameters after it. Null, undefined and '' give false.
 */
const isOneOf = (known: Record<string, string>, mime: string | null | undefined) =>
  !!mime && Object.values(known).includes(mime.toLowerCase());

/**
 * `normalizeMediaItem` makes a video page of each file that fails this check, so an image type
 * absent from the table would end up there.
 */
export const isImage = (mime: string | null | undefined) => isOneOf(mimeTypes.image, mime);
export const isVideo = (mime: string | null | undefined) => isOneOf(mimeTypes.video, mime);
