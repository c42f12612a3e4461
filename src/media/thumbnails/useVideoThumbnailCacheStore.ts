import { create } from 'zustand';

/** The most stills that stay when a gallery closes. */
const LIMIT = 100;

type VideoThumbnailCache = {
  /** Local addresses of stills by their page's id, the oldest first. */
  thumbnails: ReadonlyMap<string, string>;
  addThumbnail: (id: string, uri: string) => void;
  getThumbnail: (id: string) => string | undefined;
  trim: () => void;
};

export const useVideoThumbnailCacheStore = create<VideoThumbnailCache>()((set, get) => ({
  thumbnails: new Map(),
  addThumbnail: (id, uri) => set(({ thumbnails }) => ({ thumbnails: new Map(thumbnails).set(id, uri) })),
  getThumbnail: (id) => get().thumbnails.get(id),
  trim: () => {
    const { thumbnails } = get();
    if (thumbnails.size > LIMIT) set({ thumbnails: new Map([...thumbnails].slice(-LIMIT)) });
  },
}));
