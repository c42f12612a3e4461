/*
 * Gives the pages of the explore tab one shared way to move to a destination. The provider holds a
 * ref to which a tab strip can attach itself; navigating first tells that strip to move, then
 * pushes the route.
 */
import { type Href, router } from 'expo-router';
import { createContext, type ReactNode, type RefObject, useContext, useMemo, useRef } from 'react';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';

type Destination = { label: string; route: Extract<Href, string>; icon: Icon };

const { Hand, MagicWand, MessageHeartSquare } = IconIndex.v2;

/**
 * The order counts: a route's place here is the index sent to the strip, so '/explore/games' moves
 * it to 1.
 */
export const exploreLayoutTabs: readonly Destination[] = [
  { label: 'Swipes', route: '/explore/swipes', icon: Hand },
  { label: 'Games', route: '/explore/games', icon: MagicWand },
  { label: 'Highlights', route: '/explore/highlights', icon: MessageHeartSquare },
];

type TabStrip = { animateToTabIndex: (index: number) => void };

type ExploreLayout = {
  navigate: (route: Extract<Href, string>) => void;
  /** A strip of the destinations above attaches itself here, to move along. */
  tabsRef: RefObject<TabStrip | null>;
};

/** Outside its provider the context is an empty record. */
const ExploreLayoutContext = createContext<Partial<ExploreLayout>>({});

export const useExploreLayoutContext = () => useContext(ExploreLayoutContext);

export function ExploreLayoutProvider({ children }: { children: ReactNode }) {
  const tabsRef = useRef<TabStrip>(null);
  // The ref stays the same and the router is imported, so one value can serve for the provider's
  // whole life without redrawing its readers.
  const layout = useMemo(
    (): ExploreLayout => ({
      navigate: (route) => {
        // With no strip attached this call is skipped, and the route is still pushed.
        tabsRef.current?.animateToTabIndex(exploreLayoutTabs.findIndex((tab) => tab.route === route));
        router.push(route);
      },
      tabsRef,
    }),
    [],
  );
  return <ExploreLayoutContext value={layout}>{children}</ExploreLayoutContext>;
}
