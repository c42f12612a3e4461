/**
 * A still picture out of a video: the address of the picture on this device. `quality` goes from 0 to 1 (the best, when
 * absent). Fails when the video can't be read.
 */
export type GetVideoThumbnail = (address: string, timeMs?: number, quality?: number) => Promise<string>;
