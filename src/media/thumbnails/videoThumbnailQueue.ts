import { getVideoThumbnail } from '@/platform/videoThumbnails';
import { useVideoThumbnailCacheStore } from './useVideoThumbnailCacheStore';

const QUALITY = 0.2;
/** Between two stills, so that a playing video has room (ms). */
const PAUSE = 50;
/** A video that gives no still in this time must not keep the others waiting (ms). */
const PATIENCE = 15_000;

type Job = { id: string; videoUrl: string; answer: (uri: string | null) => void };

/** Takes stills out of videos, one at a time: that is heavy work, and the gallery's own video is playing. */
class VideoThumbnailQueue {
  private processing = false;
  private readonly queue: Job[] = [];
  /** What is asked for already, by id: who asks again waits for the same still. */
  private readonly requested = new Map<string, Promise<string | null>>();

  /** The still's local address; null when the video gives none. `id` is the media item's id as text. */
  requestThumbnail(id: string, videoUrl: string): Promise<string | null> {
    const cached = useVideoThumbnailCacheStore.getState().getThumbnail(id);
    if (cached) return Promise.resolve(cached);

    const running = this.requested.get(id);
    if (running) return running;

    const request = new Promise<string | null>((answer) => this.queue.push({ id, videoUrl, answer }));
    this.requested.set(id, request);
    this.processNext();
    return request;
  }

  private async processNext(): Promise<void> {
    const job = this.processing ? undefined : this.queue.shift();
    if (!job) return;

    this.processing = true;
    const uri = await takeStill(job.videoUrl);
    if (uri) useVideoThumbnailCacheStore.getState().addThumbnail(job.id, uri);
    this.requested.delete(job.id);
    job.answer(uri);
    this.processing = false;
    setTimeout(() => this.processNext(), PAUSE);
  }
}

async function takeStill(videoUrl: string): Promise<string | null> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<null>((resolve) => {
    timer = setTimeout(resolve, PATIENCE, null);
  });
  try {
    return await Promise.race([getVideoThumbnail(videoUrl, undefined, QUALITY), patience]);
  } catch {
    return null;
  } finally {
    clearTimeout(timer);
  }
}

export const videoThumbnailQueue = new VideoThumbnailQueue();
