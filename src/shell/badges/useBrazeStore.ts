import { create } from 'zustand';
import { resettableStores } from '@/core/storage/resettableStores';
import type { ContentCard } from '@/platform/marketing.types';

type BrazeStore = {
  contentCards: ContentCard[];
  setContentCards: (contentCards: ContentCard[]) => void;
};

/** The messages of colleges and programmes that wait for the student, as the marketing service last reported them. */
export const useBrazeStore = create<BrazeStore>()((set) => ({
  contentCards: [],
  setContentCards: (contentCards) => set({ contentCards }),
}));

resettableStores.register(useBrazeStore);
