/*
 * Checks where picture addresses are routed and how the address of a video's still is built. A
 * hoisted block fills the environment first, then the module under test is imported, so that its
 * settings hold the test hosts. Two helpers build most of the expected addresses, and each routing
 * case runs twice to prove that a routed address stays as it is.
 */
import { expect, test, vi } from 'vitest';

// the settings are read once, when their module loads
vi.hoisted(() => {
  // Environment values are strings, hence the JSON. The order of the stores counts: the first one
  // whose marker occurs in the address is taken, wherever in the address it stands.
  Object.assign(process.env, {
    EXPO_PUBLIC_IMAGE_HANDLER_URL: 'https://img.test',
    EXPO_PUBLIC_IMAGE_SERVICE_URL: 'https://res.test',
    EXPO_PUBLIC_STOCK_PHOTO_URL: 'https://photos.test',
    EXPO_PUBLIC_CLOUDINARY_KEY: 'acct',
    EXPO_PUBLIC_IMAGE_BUCKETS: JSON.stringify([
      { marker: 'dprod1', bucket: 'novari-images' },
      { marker: 'cms-dev', bucket: 'cms-dev' },
    ]),
  });
});

const { toImage, generateThumbnail } = (await import('./cloudinaryUtils')).cloudinaryUtils;

/**
 * The order of `bucket` and `key` matters, since their JSON text is what gets encoded. `Buffer`
 * takes the text as UTF-8, which the case with "☀" relies on: `btoa` alone throws on such a
 * character.
 */
const handled = (bucket: string, key: string) =>
  `https://img.test/${Buffer.from(JSON.stringify({ bucket, key })).toString('base64')}`;
/**
 * The whole address is encoded, its query included, so "?w=1" stays part of the picture's address.
 */
const fetched = (address: string) => `https://res.test/acct/image/fetch/f_auto/${encodeURIComponent(address)}`;

test.each([
  {
    is: 'a school photo',
    address: 'https://dprod1.cdn.test/160755_1.jpeg',
    leadsTo: 'https://img.test/eyJidWNrZXQiOiJub3ZhcmktaW1hZ2VzIiwia2V5IjoiMTYwNzU1XzEuanBlZyJ9',
  },
  {
    is: 'a drawing in our store',
    address: 'https://dprod1.cdn.test/logo.svg',
    leadsTo: 'https://res.test/acct/image/fetch/f_auto/https%3A%2F%2Fdprod1.cdn.test%2Flogo.svg',
  },
  {
    is: 'an address with the marks of two stores',
    address: 'https://cms-dev.test/dprod1/a.png',
    leadsTo: handled('novari-images', 'a.png'),
  },
  {
    is: 'a name beyond ASCII',
    address: 'https://dprod1.cdn.test/Cañón–☀.png',
    leadsTo: handled('novari-images', 'Cañón–☀.png'),
  },
  {
    is: 'a picture of someone else',
    address: 'https://a.test/b c.png?w=1',
    leadsTo: fetched('https://a.test/b c.png?w=1'),
  },
  {
    is: 'a host that only begins like the service',
    address: 'https://res.test.evil/x',
    leadsTo: fetched('https://res.test.evil/x'),
  },
  { is: 'the image service over plain http', address: 'http://res.test/x.png', leadsTo: 'http://res.test/x.png' },
  { is: 'a stock photo', address: 'https://photos.test/x.png', leadsTo: 'https://photos.test/x.png' },
  { is: 'no address', address: '', leadsTo: '' },
])('$is is loaded from the right place, however often it is routed', ({ address, leadsTo }) => {
  expect(toImage(address)).toBe(leadsTo);
  // Without the early returns in `toImage`, the second pass would wrap the service's address in
  // another one.
  expect(toImage(toImage(address))).toBe(leadsTo);
});

// The ".jpg" joins the video's address before encoding and so ends the result.
test("a video's still names its size and the video", () => {
  expect(generateThumbnail('https://a.test/v.mp4', 40, 30)).toBe(
    'https://res.test/acct/video/fetch/c_thumb,w_40,h_30,q_auto,so_0/https%3A%2F%2Fa.test%2Fv.mp4.jpg',
  );
  expect(() => generateThumbnail(undefined)).toThrow("The uri can't be undefined.");
});
