/*
 * Keeps what Tiko says now, where the student is, and a map with the last message of each route.
 * Writers go through the actions, while components read through the small hooks below, which pick
 * out the part they need. The map is replaced and not changed in place, because zustand tells a
 * change by identity. The store is registered among the resettable ones, and `reset` brings the
 * first values back.
 */
import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { resettableStores } from '@/core/storage/resettableStores';
import type { CTikoMessage } from './CTikoMessage';

type State = {
  /** What Tiko says on the screen that the student is looking at. */
  currentMessage: CTikoMessage | null;
  activeRoute: string | null;
  goBackEnabled: boolean;
  /** The last message of each route: a tap on Tiko brings it back. */
  stickyMessages: ReadonlyMap<string, CTikoMessage>;
  showSticky: boolean;
};

/**
 * `reset` hands out this very object and its map again, so the map has to stay empty: `withSticky`
 * writes to a copy.
 */
const initialState: State = {
  currentMessage: null,
  activeRoute: null,
  goBackEnabled: false,
  stickyMessages: new Map(),
  showSticky: false,
};

type Actions = {
  setCurrentMessage: (message: CTikoMessage | null) => void;
  /** Another name for `setCurrentMessage`. */
  updateMessage: (message: CTikoMessage | null) => void;
  updateRoute: (path: string | null) => void;
  updateGoBack: (isEnabled: boolean) => void;
  setNavigationState: (path: string | null, isGoBackEnabled: boolean) => void;
  /** Without a message the route's last one is forgotten. */
  updateStickyMessage: (path: string, message: CTikoMessage | null) => void;
  setShowSticky: (isShown: boolean) => void;
  /** Takes the bubble away, and what this route would bring back. */
  clearMessage: () => void;
  reset: () => void;
};

export const useCTikoStore = create<State & Actions>()((set) => ({
  ...initialState,
  setCurrentMessage: (currentMessage) => set({ currentMessage }),
  updateMessage: (currentMessage) => set({ currentMessage }),
  updateRoute: (activeRoute) => set({ activeRoute }),
  updateGoBack: (goBackEnabled) => set({ goBackEnabled }),
  setNavigationState: (activeRoute, goBackEnabled) => set({ activeRoute, goBackEnabled }),
  updateStickyMessage: (path, message) =>
    set(({ stickyMessages }) => ({ stickyMessages: withSticky(stickyMessages, path, message) })),
  setShowSticky: (showSticky) => set({ showSticky }),
  clearMessage: () =>
    set((state) => {
      const { stickyMessages, activeRoute, currentMessage } = state;
      // Without an active route there is no key to look up. The messages of other routes stay in
      // either case.
      const hasSticky = activeRoute !== null && stickyMessages.has(activeRoute);
      // The same object back means no change to zustand, so no subscriber is called.
      if (!currentMessage && !hasSticky) return state; // each page of the feed asks for it
      return {
        currentMessage: null,
        stickyMessages: hasSticky ? withSticky(stickyMessages, activeRoute, null) : stickyMessages,
        showSticky: false,
      };
    }),
  // `set` merges, so the actions stay in place.
  reset: () => set(initialState),
}));

export const useCTikoMessage = () => useCTikoStore(({ currentMessage }) => currentMessage);
export const useCTikoHint = () => useCTikoStore(({ currentMessage }) => currentMessage?.text ?? null);
export const useCTikoActiveRoute = () => useCTikoStore(({ activeRoute }) => activeRoute);
export const useCTikoGoBack = () => useCTikoStore(({ goBackEnabled }) => goBackEnabled);
/**
 * The selector builds a new object at each call. `useShallow` compares its fields instead, without
 * which the component would see a change each time and render again.
 */
export const useCTikoStickyState = () =>
  useCTikoStore(useShallow(({ stickyMessages, showSticky }) => ({ stickyMessages, showSticky })));
export const useCTikoStoreActions = () =>
  useCTikoStore(useShallow(({ updateStickyMessage, setShowSticky }) => ({ updateStickyMessage, setShowSticky })));

resettableStores.register(useCTikoStore);

function withSticky(messages: State['stickyMessages'], path: string, message: CTikoMessage | null) {
  const changed = new Map(messages);
  if (message) changed.set(path, message);
  else changed.delete(path);
  return changed;
}
