import { create } from 'zustand';
import { resettableStores } from '@/core/storage/resettableStores';
import type { ContentCard } from '@/platform/marketing.types';

type BrazeStore = {
  contentCards: ContentCard[];
  /** The service has told of them since the app started: only then an empty list means that there are none. */
  areKnown: boolean;
  setContentCards: (contentCards: ContentCard[]) => void;
};

/** The messages of colleges and programmes that wait for the student, as the marketing service last reported them. */
export const useBrazeStore = create<BrazeStore>()((set) => ({
  contentCards: [],
  areKnown: false,
  setContentCards: (contentCards) => set({ contentCards, areKnown: true }),
}));

resettableStores.register(useBrazeStore);
