import { router } from 'expo-router';
import type { AuthUser } from '@/core/session/AuthContext';
import { crashReporting } from '@/platform/crashReporting';
import { useUserActivityStore } from '../activity/useUserActivityStore';
import { FEED, getStartRoute } from './startRoute';

const notes: Record<string, string> = {
  '/login/base-welcome': 'Routing: unauthenticated',
  [FEED]: 'Routing: authenticated user',
  '/onboarding': 'Routing: onboarding not completed',
};

/** Leads to where this student starts, in place of the current page. */
export function openStart(situation: { forceUpdateRequired: boolean; user?: AuthUser; path: string }): void {
  const route = getStartRoute(situation);
  if (notes[route]) crashReporting.logger.info(notes[route]);
  if (route === FEED) useUserActivityStore.getState().trackVisit();
  // the questionnaire opens the feed itself, with a tutorial that the bare address would take away
  const isThere = route === FEED && situation.path === '/explore/swipes';
  // "replace" would open the main pages a second time over those that are open already
  if (!isThere) router.dismissTo(route);
}
