import { PlaceholderScreen } from '@/shell/PlaceholderScreen';

/** A school as Android shows it. */
export function SchoolScreen() {
  return <PlaceholderScreen name="School" />;
}
