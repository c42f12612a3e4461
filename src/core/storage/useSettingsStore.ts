import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { persistedStoreStorage } from './persistedStoreStorage';

type SettingsStore = {
  /** Whether videos play without sound. */
  audioMuted: boolean;
  /** The student's order of the movable sections of a school's page; null: the built-in one. */
  sectionOrder: string[] | null;
  toggleAudioMuted: () => void;
  setSectionOrder: (order: string[]) => void;
  resetSectionOrder: () => void;
};

/** Preferences of this device: they stay in memory when a student signs out. */
export const useSettingsStore = create<SettingsStore>()(
  persist(
    (set) => ({
      audioMuted: false,
      sectionOrder: null,
      toggleAudioMuted: () => set(({ audioMuted }) => ({ audioMuted: !audioMuted })),
      setSectionOrder: (sectionOrder) => set({ sectionOrder }),
      resetSectionOrder: () => set({ sectionOrder: null }),
    }),
    { name: 'settings-store', storage: createJSONStorage(() => persistedStoreStorage) },
  ),
);
