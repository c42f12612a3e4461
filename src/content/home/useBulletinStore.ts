import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { persistedStoreStorage } from '@/core/storage/persistedStoreStorage';
import { resettableStores } from '@/core/storage/resettableStores';

type BulletinStore = {
  /** Document ids of the news that the student has put away. */
  dismissedBanners: string[];
  dismissBanner: (documentId: string) => void;
};

export const useBulletinStore = create<BulletinStore>()(
  persist(
    (set) => ({
      dismissedBanners: [],
      dismissBanner: (documentId) =>
        set(({ dismissedBanners }) => ({ dismissedBanners: [...new Set(dismissedBanners).add(documentId)] })),
    }),
    { name: 'bulletin-store', storage: createJSONStorage(() => persistedStoreStorage) },
  ),
);
resettableStores.register(useBulletinStore);
