/*
 * Loads the video into an element that is never put into the page, seeks, draws the frame on a
 * canvas and returns it as a JPEG data URL.
 */
import type { GetVideoThumbnail } from './videoThumbnails.types';

const event = (video: HTMLVideoElement, name: string) =>
  new Promise<void>((resolve, reject) => {
    video.addEventListener(name, () => resolve(), { once: true });
    video.addEventListener('error', () => reject(new Error('The video can’t be read.')), { once: true });
  });

export const getVideoThumbnail: GetVideoThumbnail = async (address, timeMs = 0, quality = 1) => {
  const video = document.createElement('video');
  // without this the browser doesn't let a video of another server be read
  video.crossOrigin = 'anonymous';
  video.muted = true;
  video.preload = 'auto';
  try {
    // Listening starts before `src` is set, so that no event is missed.
    const loaded = event(video, 'loadeddata');
    video.src = address;
    await loaded;
    // A `timeMs` of 0 seeks to 0.05 s, one of 2500 to 2.5 s.
    const found = event(video, 'seeked');
    // many videos begin with an empty frame
    video.currentTime = Math.max(timeMs / 1000, 0.05);
    await found;

    const canvas = document.createElement('canvas');
    canvas.width = video.videoWidth;
    canvas.height = video.videoHeight;
    canvas.getContext('2d')?.drawImage(video, 0, 0);
    return canvas.toDataURL('image/jpeg', quality);
  } finally {
    // Makes the element let go of the video, after a failure too.
    video.removeAttribute('src');
    video.load();
  }
};
