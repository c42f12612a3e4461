/*
 * Serves pictures, video clips and small pages under the many address forms the app uses. The
 * picture routes boil an address down to its last piece, which alone decides what is drawn. Clips
 * are read from disk and can be sent in parts.
 */
import { readFile } from 'node:fs/promises';
import sharp from 'sharp';
import type { School } from '../demo/schools.ts';
import { Answer, HttpError } from '../http/Answer.ts';
import type { Router } from '../http/Router.ts';
import { clips } from '../media/clips.ts';
import { page, sitePage } from './pages.ts';
import { drawPicture, type Picture } from './pictures/drawPicture.ts';
import { weatherEmoji } from './weather.ts';

const keep = { 'cache-control': 'public, max-age=86400' };

/**
 * Pictures and videos, at their own address and through the services that an app asks for other sizes and forms.
 * Whatever address these are given, only the sandbox's own pictures come back: nothing is fetched from elsewhere.
 */
export function registerMedia(router: Router, schools: School[]): void {
  // Holds promises, not finished pictures, so requests that arrive while a picture is being drawn
  // wait for the same drawing. A null result is kept as well, and later requests for that name get
  // the 404 without another try.
  const drawn = new Map<string, Promise<Picture | null>>();
  const draw = async (address: string): Promise<Picture> => {
    const name = lastPiece(address);
    const weather = weatherEmoji(name.replace('.png', ''));
    const drawing = drawn.get(name) ?? drawPicture(weather ? `${weather}.webp` : name, schools);
    drawn.set(name, drawing);
    const picture = await drawing;
    if (!picture) throw new HttpError(404, { error: `There is no picture "${name}"` });
    return picture;
  };
  const send = async (address: string) => toAnswer(await draw(address));

  router.get('/media/videos/:name', async ({ params, headers }) => {
    const name = params.name?.replace('.webm', '') ?? '';
    // The name must be a known clip before it becomes part of a file path.
    if (!clips[name]) throw new HttpError(404, { error: `There is no video "${name}"` });
    return part(await readFile(new URL(`../media/${name}.webm`, import.meta.url)), headers.range);
  });
  router.get('/media/documents/:name', ({ params }) =>
    page(`Worksheet ${Number.parseInt(params.name ?? '', 10)}`, 'Print it, fill it in, feel better.'),
  );
  router.get('/media/sites/:name/*', ({ params }) => sitePage(params.name ?? '', params['*'] ?? ''));
  router.get('/media/*', ({ params }) => send(params['*'] ?? ''));
  router.get('/stock-photos/*', ({ params }) => send(params['*'] ?? ''));
  router.get('/weather/icons/:name', ({ params }) => send(params.name ?? ''));

  // pictures in the app's own stores are asked for by store and key, packed into one text
  router.get('/image-handler/*', ({ params }) => {
    const request = Buffer.from(params['*'] ?? '', 'base64').toString();
    return send(/"key":"([^"]*)"/.exec(request)?.[1] ?? '');
  });

  router.get('/image-service/:account/image/fetch/:how/*', async ({ params }) => {
    const picture = await draw(params['*'] ?? '');
    // Drawings in SVG leave this route as PNG. At density 200 instead of the usual 72, a logo 120
    // wide comes out about 333 pixels wide.
    if (picture.type !== 'image/svg+xml') return toAnswer(picture);
    const body = await sharp(picture.body, { density: 200 }).png().toBuffer();
    return toAnswer({ type: 'image/png', body });
  });
  // Asks for a clip's still picture: "name.webm" and "name.webm.jpg" both shorten to "name", whose
  // entry in clips is the address to draw.
  router.get('/image-service/:account/video/fetch/:how/*', ({ params }) =>
    send(clips[lastPiece(params['*'] ?? '').replace(/\.webm(\.jpg)?$/, '')] ?? ''),
  );
}

/**
 * The query is cut off first, so a slash inside it can't pass for the end of the path.
 */
const lastPiece = (address: string) => address.split('?')[0]?.split('/').at(-1) ?? '';

const toAnswer = ({ type, body }: Picture) => new Answer(200, body, { 'content-type': type, ...keep });

/** Players ask for a video piece by piece. */
function part(video: Buffer, range = ''): Answer {
  const headers = { 'content-type': 'video/webm', 'accept-ranges': 'bytes', ...keep };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  if (from === undefined) return new Answer(200, video, headers);
  // The end is inclusive, hence the + 1 below. For 1000 bytes, "bytes=900-" gives 900-999/1000,
  // and an end past the video is pulled back to 999. Other range forms, such as "bytes=-500", get
  // the whole video.
  const end = Math.min(Number(to || video.length - 1), video.length - 1);
  return new Answer(206, video.subarray(Number(from), end + 1), {
    ...headers,
    'content-range': `bytes ${from}-${end}/${video.length}`,
  });
}
