import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { persistedStoreStorage } from '@/core/storage/persistedStoreStorage';
import { resettableStores } from '@/core/storage/resettableStores';

type CompletedGamesStore = {
  /** Ids of the games that the student has finished on this device, each once, the first one first. */
  games: string[];
  addGame: (id: string) => void;
  isCompleted: (id: string) => boolean;
};

export const useCompletedGamesStore = create<CompletedGamesStore>()(
  persist(
    (set, get) => ({
      games: [],
      addGame: (id) => {
        if (!get().isCompleted(id)) set(({ games }) => ({ games: [...games, id] }));
      },
      isCompleted: (id) => get().games.includes(id),
    }),
    {
      name: 'completed-games-store',
      storage: createJSONStorage(() => persistedStoreStorage),
      partialize: ({ games }) => ({ games }),
    },
  ),
);
resettableStores.register(useCompletedGamesStore);
