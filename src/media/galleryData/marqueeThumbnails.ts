/*
 * Turns media items into a short list of still picture addresses. The addresses pass through
 * collecting, removal of duplicates, a random draw of up to seven, and repetition until at least
 * four are there. A file whose one address ends like a video's is left out, and no candidates give
 * an empty list.
 */
import type { CmsFile } from '@/core/cms/CmsFile';
import type { CmsMediaItem } from '@/core/cms/CmsMediaItem';
import { debug } from '@/core/debug/debug';

const SAMPLE_SIZE = 7;
/** So many pictures cover the width of the strip as it runs. */
const LOOP_LENGTH = 4;

export const isVideoUrl = (address: string): boolean => /\.(mp4|mov|avi|webm|m4v|mkv)$/i.test(address);

/** Addresses for the strip of small pictures on a school's page: a few at random, repeated until they fill it. */
export function buildMarqueeThumbnailUrls(mediaItems: readonly CmsMediaItem[], random = Math.random): string[] {
  const candidates = collectCandidateThumbnailUrls(mediaItems);
  const sample = drawSample([...new Set(candidates)], random);
  const urls = padForLoopCoverage(sample);
  debug.ui(
    `[Marquee:build] 📊 mediaItems: ${mediaItems.length}, candidates: ${candidates.length}, sampled: ${sample.length}, final: ${urls.length}`,
  );
  return urls;
}

function collectCandidateThumbnailUrls(mediaItems: readonly CmsMediaItem[]): string[] {
  const files = mediaItems.flatMap((item) => [
    'media_file' in item ? item.media_file : null,
    ...(('slides' in item && item.slides) || []).map(({ media }) => media),
  ]);
  return files.map(thumbnailOf).filter((url) => !!url) as string[];
}

function thumbnailOf(file: CmsFile | null | undefined): string | null | undefined {
  const small = file?.formats?.thumbnail?.url || file?.formats?.small?.url;
  if (small) return small;
  return file?.url && !isVideoUrl(file.url) ? file.url : null;
}

function drawSample(urls: string[], random: () => number): string[] {
  const rest = [...urls];
  const sample: string[] = [];
  while (rest.length > 0 && sample.length < SAMPLE_SIZE) {
    // Taking the address out of the copy keeps it from being drawn twice. `random` has to stay
    // below 1, as Math.random does: at 1 the index lies past the end and nothing is removed.
    sample.push(...rest.splice(Math.floor(random() * rest.length), 1));
  }
  return sample;
}

export function padForLoopCoverage(sample: readonly string[]): string[] {
  // Rounds are whole: three addresses give ceil(4 / 3) = 2 rounds, so six entries. Zero is kept
  // out of the division, which would give Infinity.
  const rounds = sample.length > 0 ? Math.ceil(LOOP_LENGTH / sample.length) : 0;
  return Array.from({ length: rounds }, () => sample).flat();
}
