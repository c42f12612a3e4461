/** Where the demo data says that its pictures and videos are; whoever answers puts the sandbox's own address in. */
export const mediaAddress = 'https://media.novari.test';

const formats = { large: [1000, 667], medium: [750, 500], small: [500, 333], thumbnail: [234, 156] } as const;

/** An illustration is named by the code points of its emoji. */
const codeOf = (emoji: string) =>
  [...emoji].map((sign) => (sign.codePointAt(0) as number).toString(16).padStart(4, '0')).join('-');

/**
 * The address of a picture that is drawn when somebody asks for it: an emoji's illustration over two colours. The name
 * says all there is to know, so no list of pictures is kept.
 */
export function picture(emoji: string, from: string, to: string): string {
  return `${mediaAddress}/cmsmedia/${codeOf(emoji)}_${from.slice(1)}_${to.slice(1)}.jpeg`;
}

/** The same illustration without a background, for icons and logos. */
export function icon(emoji: string): string {
  return `${mediaAddress}/cmsmedia/${codeOf(emoji)}.webp`;
}

export function video(name: string): string {
  return `${mediaAddress}/videos/${name}.webm`;
}

/** Somebody's own website: the sandbox has a small page for each address below it. */
export function website(name: string): string {
  return `${mediaAddress}/sites/${encodeURIComponent(name)}`;
}

export function schoolPhoto(inunId: number, number: number): string {
  return `${mediaAddress}/schoolphotos/${inunId}_${number}.jpeg`;
}

/** A file as the content service describes it. */
export function pictureFile(url: string, id = fileId(url)) {
  const name = url.slice(url.lastIndexOf('/') + 1);
  const mime = name.endsWith('.webp') ? 'image/webp' : 'image/jpeg';
  const ext = name.slice(name.lastIndexOf('.'));
  return {
    id,
    documentId: `file-${id}`,
    name,
    alternativeText: null,
    caption: null,
    ext,
    mime,
    width: 1200,
    height: 800,
    size: 86.4,
    url,
    previewUrl: null,
    formats: Object.fromEntries(
      Object.entries(formats).map(([format, [width, height]]) => [
        format,
        {
          name: `${format}_${name}`,
          ext,
          mime,
          width,
          height,
          size: 24.1,
          url: url.replace(name, `${format}_${name}`),
        },
      ]),
    ),
  };
}

export function videoFile(name: string) {
  const url = video(name);
  const id = fileId(url);
  return {
    id,
    documentId: `file-${id}`,
    name: `${name}.webm`,
    alternativeText: null,
    caption: null,
    ext: '.webm',
    mime: 'video/webm',
    width: 540,
    height: 960,
    size: 120.5,
    url,
    previewUrl: null,
    formats: null,
  };
}

/** Files need a number of their own that stays the same from one start to the next. */
function fileId(text: string): number {
  let id = 7;
  for (const letter of text) id = (id * 31 + letter.charCodeAt(0)) % 1_000_003;
  return id;
}
