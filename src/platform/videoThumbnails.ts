/*
 * Has `expo-video-thumbnails` take the picture and keeps only the address of its file.
 */
import { getThumbnailAsync } from 'expo-video-thumbnails';
import type { GetVideoThumbnail } from './videoThumbnails.types';

export const getVideoThumbnail: GetVideoThumbnail = async (address, timeMs = 0, quality = 1) =>
  (await getThumbnailAsync(address, { time: timeMs, quality })).uri;
