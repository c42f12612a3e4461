import { create } from 'zustand';
import { resettableStores } from '@/core/storage/resettableStores';

type BackpackStore = {
  /** The sheet behind the tab bar is open, or on its way up. */
  isExpanded: boolean;
  setExpanded: (isExpanded: boolean) => void;
  toggleExpanded: () => void;
};

/** Opens and closes the backpack, from wherever. */
export const useBackpackStore = create<BackpackStore>()((set) => ({
  isExpanded: false,
  setExpanded: (isExpanded) => set({ isExpanded }),
  toggleExpanded: () => set(({ isExpanded }) => ({ isExpanded: !isExpanded })),
}));
resettableStores.register(useBackpackStore);
