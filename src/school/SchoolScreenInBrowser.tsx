import { useLocalSearchParams } from 'expo-router';
import { showsSchoolCards } from '@/core/settings/config';
import { SchoolDetailWithStickyHeader } from './android/SchoolDetailWithStickyHeader';
import { SchoolDetailsWithCards } from './cards/SchoolDetailsWithCards';

const CHOICE = 'school-view';

/**
 * A browser stands in for an Android phone, so it shows the phone's screen unless a setting asks for the cards.
 * "/school/6573?view=cards" shows the cards there and for the rest of the session, "?view=page" the other screen again.
 */
export function SchoolScreenInBrowser() {
  const { view } = useLocalSearchParams<{ view?: string }>();
  if (view) sessionStorage.setItem(CHOICE, view);
  const choice = view ?? sessionStorage.getItem(CHOICE) ?? (showsSchoolCards ? 'cards' : 'page');
  return choice === 'cards' ? <SchoolDetailsWithCards /> : <SchoolDetailWithStickyHeader />;
}
