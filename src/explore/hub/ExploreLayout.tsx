import { usePathname } from 'expo-router';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { shouldShowHeader } from '@/assistant/CTIKO_ROUTE_REGISTRY';
import { TikoBand } from '@/assistant/TikoBand';
import { useVideoStateStore } from '@/explore/useVideoStateStore';
import { TabStack } from '@/shell/layouts/TabStack';
import { ExploreLayoutProvider } from './ExploreLayoutContext';

/** The scholarship pages are white up to the top: a blur would only grey them. */
const CLEAR_PAGES = /^\/explore\/(scholarships|scholarship-collection\/[^/]+)$/;

/** The pages of the explore tab, with Tiko's band over their upper edge. */
export function ExploreLayout() {
  return (
    <ExploreLayoutProvider>
      <View style={fill}>
        <TabStack pages={['index', 'swipes', 'games', 'highlights', 'scholarships']} />
        <ExploreBand />
      </View>
    </ExploreLayoutProvider>
  );
}

function ExploreBand() {
  const path = usePathname();
  const isHidden = useIsVideoInFront();
  if (isHidden || !path.startsWith('/explore') || !shouldShowHeader(path)) return null;
  return <TikoBand tint="systemUltraThinMaterialLight" intensity={CLEAR_PAGES.test(path) ? 0 : 30} />;
}

/** A video that leaves the front for another one, or for a moment, doesn't make the band flicker. */
function useIsVideoInFront(): boolean {
  const isVideoFocused = useVideoStateStore((store) => store.isVideoFocused);
  const [isInFront, setInFront] = useState(isVideoFocused);
  useEffect(() => {
    if (isVideoFocused) {
      setInFront(true);
      return;
    }
    const timer = setTimeout(() => setInFront(false), 150);
    return () => clearTimeout(timer);
  }, [isVideoFocused]);
  return isInFront;
}

const fill = { flex: 1 } as const;
