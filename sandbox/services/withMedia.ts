import { mediaAddress } from '../demo/media.ts';

/** The same data with its pictures and videos where the caller reaches this sandbox. */
export function withMedia<Data>(data: Data, { origin }: { origin: string }): Data {
  return JSON.parse(JSON.stringify(data).replaceAll(mediaAddress, `${origin}/media`));
}
