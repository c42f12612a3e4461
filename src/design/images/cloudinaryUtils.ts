import { config, imageBuckets, imageHandlerUrl, imageServiceUrl, stockPhotoUrl } from '@/core/settings/config';

const withoutScheme = (address: string) => address.replace(/^https?:\/\//, '');

/** Both web schemes count: older records hold plain "http" addresses of the same host. */
const isServedBy = (base: string, address: string) =>
  /^https?:\/\//.test(address) && withoutScheme(address).startsWith(`${withoutScheme(base)}/`);

/** Standard Base64 of the text's UTF-8 bytes. */
function toBase64(text: string) {
  return btoa(String.fromCharCode(...new TextEncoder().encode(text)));
}

/** The image handler reads straight from the app's own picture stores; undefined for any other picture. */
function toImageHandler(address: string) {
  const key = address.slice(address.lastIndexOf('/') + 1);
  // the handler can't turn a drawing into a picture, the image service can
  if (key.endsWith('svg')) return undefined;
  const store = imageBuckets.find(({ marker }) => address.includes(marker));
  return store && `${imageHandlerUrl}/${toBase64(JSON.stringify({ bucket: store.bucket, key }))}`;
}

function toImageService(kind: 'image' | 'video', transformations: string[], address: string) {
  return `${imageServiceUrl}/${config.cloudinaryKey}/${kind}/fetch/${transformations.join(',')}/${encodeURIComponent(address)}`;
}

/** The address under which the app loads a remote picture. Routing an address again changes nothing. */
function toImage<T extends string | null | undefined>(address: T): T | string {
  if (!address) return address;
  if (isServedBy(imageServiceUrl, address) || isServedBy(stockPhotoUrl, address)) return address;
  if (address.startsWith(imageHandlerUrl)) return address;
  return toImageHandler(address) ?? toImageService('image', ['f_auto'], address);
}

/** A still of a video's first frame, cropped to the given size in pixels. */
function generateThumbnail(videoAddress: string | null | undefined, width = 300, height = 200) {
  if (!videoAddress) throw new Error("The uri can't be undefined.");
  return toImageService('video', [`c_thumb,w_${width},h_${height}`, 'q_auto', 'so_0'], `${videoAddress}.jpg`);
}

export const cloudinaryUtils = { toImage, generateThumbnail };
