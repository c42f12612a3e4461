import { create } from 'zustand';
import { resettableStores } from '@/core/storage/resettableStores';

/** A place on the screen, in window coordinates. */
export type ScreenArea = { x: number; y: number; width: number; height: number };

export type SchoolDetailsModal = 'sorting' | 'notes' | 'rate';

type SchoolDetailsStore = {
  /** What lies over a school's cards. */
  openedModal: SchoolDetailsModal | null;
  /** The button that it belongs to. */
  modalLocation: ScreenArea | null;
  openModal: (name: SchoolDetailsModal, location?: ScreenArea) => void;
  closeModal: () => void;
};

export const useSchoolDetailsStore = create<SchoolDetailsStore>()((set) => ({
  openedModal: null,
  modalLocation: null,
  openModal: (openedModal, modalLocation = undefined) => set({ openedModal, modalLocation: modalLocation ?? null }),
  closeModal: () => set({ openedModal: null }),
}));
resettableStores.register(useSchoolDetailsStore);
