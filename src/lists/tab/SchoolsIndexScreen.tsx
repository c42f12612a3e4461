/*
 * Fills the shared hub screen with the cards of the schools tab and greets the student by first
 * name. The cards are fixed data, each with the page it leads to, and HubScreen hands that page
 * back to open, which navigates there.
 */
import { useRouter } from 'expo-router';
import { type HubCard, HubScreen } from '@/content/banners/HubScreen';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { ApplicationsIllustration, RecsIllustration, SavedIllustration, SearchIllustration } from './illustrations';

/**
 * Each inner array is one row: the first two hold a single card, the last one holds two.
 */
const rows: HubCard[][] = [
  [
    {
      title: 'College recs',
      subtitle: 'See curated schools based on your interests',
      Image: RecsIllustration,
      page: '/schools/recs',
    },
  ],
  [
    {
      title: 'Saved schools',
      subtitle: 'View the schools you saved to your Novari list',
      Image: SavedIllustration,
      page: '/schools/saved-schools',
    },
  ],
  [
    {
      title: '(NEW) App center',
      subtitle: 'App details for schools',
      Image: ApplicationsIllustration,
      page: '/schools/my-apps/all-applications',
    },
    { title: 'Search schools', subtitle: 'Find a college and add it', Image: SearchIllustration, page: '/search' },
  ],
];

/** The hub of the schools tab. */
export function SchoolsIndexScreen() {
  const router = useRouter();
  // The hub doesn't wait for the user: until the name is there, the greeting ends after the comma.
  const { data: user } = useGetUserQuery();
  return (
    <HubScreen
      title="Schools Mode"
      greeting={`Research the right schools for you, ${user?.first_name ?? ''}`}
      screen="schools"
      gradient="brand"
      rows={rows}
      open={(page) => router.navigate(page)}
    />
  );
}
