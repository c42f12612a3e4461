import { create } from 'zustand';
import { resettableStores } from '@/core/storage/resettableStores';

type VideoStateStore = {
  /** A video of the feed is in front: Tiko's band makes room for it. */
  isVideoFocused: boolean;
  setVideoFocused: (isVideoFocused: boolean) => void;
};

export const useVideoStateStore = create<VideoStateStore>()((set) => ({
  isVideoFocused: false,
  setVideoFocused: (isVideoFocused) => set({ isVideoFocused }),
}));
resettableStores.register(useVideoStateStore);
