import { PlaceholderScreen } from '@/shell/PlaceholderScreen';

/** A school as a carousel of cards. Android shows `SchoolScreen` instead. */
export function SchoolCardScreen() {
  return <PlaceholderScreen name="School, as cards" />;
}
