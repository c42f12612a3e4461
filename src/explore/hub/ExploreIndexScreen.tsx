/*
 * Shows the landing page of the explore tab by handing a fixed set of cards, a greeting and a way
 * to navigate to the shared hub screen. It keeps no state: the name comes from the user query, and
 * the function that opens a page comes from the explore layout's context.
 */
import { type HubCard, HubScreen } from '@/content/banners/HubScreen';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { useExploreLayoutContext } from './ExploreLayoutContext';
import { GamesIllustration, HighlightsIllustration, SwipeIllustration } from './illustrations';

/**
 * Outside the component, so that each render passes the same array. The inner arrays are the rows,
 * in order.
 */
const rows: HubCard[][] = [
  [
    {
      title: 'Swipe on interests',
      subtitle: 'Discover and define your fit',
      Image: SwipeIllustration,
      page: '/explore/swipes',
    },
  ],
  [
    {
      title: 'Games',
      subtitle: 'Play and learn about colleges',
      Image: GamesIllustration,
      page: '/explore/games',
    },
    {
      title: 'Highlights',
      subtitle: 'View DMs from colleges',
      Image: HighlightsIllustration,
      page: '/explore/highlights',
    },
  ],
];

/** The hub of the explore tab. */
export function ExploreIndexScreen() {
  // Without a user or a first name the greeting simply ends after "program ".
  const { data: user } = useGetUserQuery();
  const { navigate } = useExploreLayoutContext();
  return (
    <HubScreen
      title="Explore Mode"
      greeting={`Discover your best fit, program ${user?.first_name ?? ''}`}
      screen="explore"
      gradient="cloud"
      rows={rows}
      open={navigate}
    />
  );
}
