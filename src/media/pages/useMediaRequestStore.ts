/*
 * Remembers across launches which schools the student has asked about. Ids are kept as text, so a
 * school marked as 42 is also found as '42'.
 */
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { persistedStoreStorage } from '@/core/storage/persistedStoreStorage';
import { resettableStores } from '@/core/storage/resettableStores';

type SchoolId = string | number;

type MediaRequestStore = {
  /** Schools of which the student has asked for more pictures. */
  requestedSchools: string[];
  markRequested: (id: SchoolId) => void;
  isRequested: (id: SchoolId) => boolean;
};

export const useMediaRequestStore = create<MediaRequestStore>()(
  persist(
    (set, get) => ({
      requestedSchools: [],
      markRequested: (id) => {
        // Keeps the list free of duplicates, whoever calls.
        if (get().isRequested(id)) return;
        set(({ requestedSchools }) => ({ requestedSchools: [...requestedSchools, String(id)] }));
      },
      isRequested: (id) => get().requestedSchools.includes(String(id)),
    }),
    {
      name: 'media-request-store',
      storage: createJSONStorage(() => persistedStoreStorage),
      // Stores the list alone: the functions can't be written as JSON and come from the code at
      // each start.
      partialize: ({ requestedSchools }) => ({ requestedSchools }),
    },
  ),
);
resettableStores.register(useMediaRequestStore);
