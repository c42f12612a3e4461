import { create } from 'zustand';
import { resettableStores } from '@/core/storage/resettableStores';
import { type MenuGroup, menuGroups } from './menuGroups';

type BottomTabBarStore = {
  menuGroups: MenuGroup[];
  /** The key of the tab whose menu is open */
  openedMenu?: string;
  /** The open menu's own key closes it, as no key does. */
  setOpenedMenu: (key?: string) => void;
};

export const useBottomTabBarStore = create<BottomTabBarStore>()((set) => ({
  menuGroups,
  openedMenu: undefined,
  setOpenedMenu: (key) => set(({ openedMenu }) => ({ openedMenu: key === openedMenu ? undefined : key })),
}));

resettableStores.register(useBottomTabBarStore);
