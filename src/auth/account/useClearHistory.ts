/*
 * Clears the chosen parts in the service first, then what the app itself holds of them: queries,
 * cards, badges and storage. The steps run one after another, and one that fails ends the run and
 * rejects to the caller. A profile reset ends at the questionnaire, any other choice at the
 * swipes.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useNavigation, useRouter } from 'expo-router';
import { useContext } from 'react';
import { AuthContext } from '@/core/session/AuthContext';
import { storageService } from '@/core/storage/storageService';
import { useGetUserPromptsQuery } from '@/services/prompts/useGetUserPromptsQuery';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useGetMatchesQuery } from '@/services/schools/useGetMatchesQuery';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';
import { NotificationContext } from '@/shell/badges/NotificationContext';
import { EventHandler } from '@/shell/events/EventHandler';
import { NOVARI_EVENTS } from '@/shell/events/NOVARI_EVENTS';
import type { HistoryPart } from './historyParts';

/**
 * The little of React Navigation's state and methods that is needed here; a route carries the
 * state of the stack within it.
 */
type StackState = { index: number; routes: { state?: StackState }[] };
type Stack = { getState(): StackState; reset(state: StackState): void; getParent(): Stack | undefined };

/** Clears the chosen parts everywhere and leads to where the student starts again. */
export function useClearHistory() {
  const router = useRouter();
  const navigation = useNavigation<Stack>();
  const queryClient = useQueryClient();
  const { tikoOnboardingService, promptService } = useNovariPowerSync();
  const { user, setUserWithoutProfile } = useContext(AuthContext);
  const { reset: resetBadges } = useContext(NotificationContext);

  return async (parts: Record<HistoryPart, boolean>): Promise<void> => {
    // Has to come first: resetting a query fetches it again if it is in use, and before this step
    // that would bring the old data back.
    await tikoOnboardingService.resetAccount(parts);
    if (parts.resetRecsAndSaved) {
      await queryClient.resetQueries({ queryKey: useGetMatchesQuery.getKey() });
      await queryClient.resetQueries({ queryKey: useGetSavedSchoolsQuery.getKey() });
    }
    if (parts.resetInterests) {
      await queryClient.resetQueries({ queryKey: useGetUserPromptsQuery.getKey() });
      await promptService.refreshCards();
    }
    if (parts.resetProfile) await resetBadges();
    // Sent for each choice of parts, once the queries above have been reset.
    EventHandler.emit(NOVARI_EVENTS.ON_PROFILE_CHANGED);

    if (parts.resetProfile) {
      await storageService.fullAccountReset();
      // nobody leaves the questionnaire backwards, into settings and feed
      forgetPagesBehind(navigation);
      // the app's start sees that the questionnaire is open again, and leads there
      if (user) await setUserWithoutProfile({ ...user, onboarding_completed: false });
    } else {
      await storageService.partialAccountReset();
      router.dismissTo('/explore/swipes');
    }
  };
}

/** In one step from the outside in: each stack's state holds those of the stacks within it. */
function forgetPagesBehind(stack: Stack): void {
  // The outermost stack has no parent, which ends the climb. Only that one is reset, as its state
  // contains the others.
  const parent = stack.getParent();
  if (parent) forgetPagesBehind(parent);
  else stack.reset(currentPageOnly(stack.getState()));
}

/**
 * Keeps the current page at each level: routes [A, B, C] with index 2 become [C], and the index
 * must then be 0. The state within C shrinks the same way, and a page without one stays without.
 * An index that matches no route gives an empty list.
 */
function currentPageOnly({ index, routes, ...rest }: StackState): StackState {
  const page = routes[index];
  return { ...rest, index: 0, routes: page ? [{ ...page, state: page.state && currentPageOnly(page.state) }] : [] };
}
