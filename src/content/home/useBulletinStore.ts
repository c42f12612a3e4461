import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import type { BulletinRecord } from '@/core/cms/BulletinRecord';
import { persistedStoreStorage } from '@/core/storage/persistedStoreStorage';
import { resettableStores } from '@/core/storage/resettableStores';

type BulletinStore = {
  /** Document ids of the news that the student has put away. */
  dismissedBanners: string[];
  dismissBanner: (documentId: string) => void;
  /** The news as it was last known. It stands until the next one is there. */
  lastNews: BulletinRecord[] | null;
  keepNews: (news: BulletinRecord[]) => void;
};

export const useBulletinStore = create<BulletinStore>()(
  persist(
    (set) => ({
      dismissedBanners: [],
      dismissBanner: (documentId) =>
        set(({ dismissedBanners }) => ({ dismissedBanners: [...new Set(dismissedBanners).add(documentId)] })),
      lastNews: null,
      keepNews: (lastNews) => set({ lastNews }),
    }),
    { name: 'bulletin-store', storage: createJSONStorage(() => persistedStoreStorage) },
  ),
);
resettableStores.register(useBulletinStore);
