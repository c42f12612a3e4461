/*
 * Remembers for each school, in persisted storage, whether the student has gone on from the match
 * reasons to the cards.
 */
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { persistedStoreStorage } from '@/core/storage/persistedStoreStorage';
import { resettableStores } from '@/core/storage/resettableStores';

/** "why_you_match": the student hasn't seen yet why the school matches. */
type ViewState = 'why_you_match' | 'carousel';

type SchoolProfileViewStore = {
  /** By INUN id; the time is in milliseconds. */
  viewedSchools: Record<string, { viewedAt: number; state: ViewState }>;
  getViewState: (schoolId: string) => ViewState;
  markSchoolExplored: (schoolId: string) => void;
};

export const useSchoolProfileViewStore = create<SchoolProfileViewStore>()(
  persist(
    (set, get) => ({
      viewedSchools: {},
      // A school without an entry counts as 'why_you_match', so a new school needs no write
      // beforehand.
      getViewState: (schoolId) => get().viewedSchools[schoolId]?.state ?? 'why_you_match',
      // Copies the record, which keeps the other schools' entries and gives subscribers a new
      // object. Calling it again merely renews viewedAt.
      markSchoolExplored: (schoolId) =>
        set(({ viewedSchools }) => ({
          viewedSchools: { ...viewedSchools, [schoolId]: { viewedAt: Date.now(), state: 'carousel' } },
        })),
    }),
    { name: 'school-profile-view-store', storage: createJSONStorage(() => persistedStoreStorage) },
  ),
);
resettableStores.register(useSchoolProfileViewStore);
