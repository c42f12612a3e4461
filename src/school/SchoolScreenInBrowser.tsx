import { showsSchoolCards } from '@/core/settings/config';
import { SchoolCardScreen } from './SchoolCardScreen';
import { SchoolScreen } from './SchoolScreen';

/** A browser stands in for an Android phone, so it shows the phone's screen unless a setting asks for the cards. */
export const SchoolScreenInBrowser = showsSchoolCards ? SchoolCardScreen : SchoolScreen;
