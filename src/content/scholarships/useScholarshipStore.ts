/*
 * Keeps the ids of the saved scholarships in a store that is persisted on the device. Each change
 * puts a new array in place of the old one, which is how subscribers notice it.
 */
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { persistedStoreStorage } from '@/core/storage/persistedStoreStorage';
import { resettableStores } from '@/core/storage/resettableStores';

type ScholarshipStore = {
  /** Document ids of the saved scholarships, the first one first. They stay on this device. */
  savedList: string[];
  addSaved: (documentId: string) => void;
  removeSaved: (documentId: string) => void;
  toggleSave: (documentId: string) => void;
  isSaved: (documentId: string) => boolean;
  getSavedCount: () => number;
};

export const useScholarshipStore = create<ScholarshipStore>()(
  persist(
    (set, get) => ({
      savedList: [],
      // The set drops duplicates and keeps the order: adding "a" to ["a", "b"] changes nothing,
      // adding "c" puts it last.
      addSaved: (documentId) => set(({ savedList }) => ({ savedList: [...new Set(savedList).add(documentId)] })),
      removeSaved: (documentId) => set(({ savedList }) => ({ savedList: savedList.filter((id) => id !== documentId) })),
      toggleSave: (documentId) => {
        // `get()` reads the state at the moment of the call, so two quick toggles cancel each
        // other out.
        const { isSaved, removeSaved, addSaved } = get();
        if (isSaved(documentId)) removeSaved(documentId);
        else addSaved(documentId);
      },
      isSaved: (documentId) => get().savedList.includes(documentId),
      getSavedCount: () => get().savedList.length,
    }),
    {
      name: 'scholarship-store',
      storage: createJSONStorage(() => persistedStoreStorage),
      // Just the list is stored, since functions don't survive JSON.
      partialize: ({ savedList }) => ({ savedList }),
    },
  ),
);
resettableStores.register(useScholarshipStore);
