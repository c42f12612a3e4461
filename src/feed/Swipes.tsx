/*
 * Chooses which cards the explore feed gets and lets the tutorial start once they are shown. Route
 * parameters and the tutorial store decide between practice cards and the student's own; until
 * there are cards a spinner stands in.
 */
import { useLocalSearchParams, useNavigation } from 'expo-router';
import { useEffect } from 'react';
import { LateSpinner } from '@/design/surfaces/LateSpinner';
import { TUTORIAL_MOCK_PROMPTS } from '@/explore/tutorial/TUTORIAL_MOCK_PROMPTS';
import { useExploreTutorialStore } from '@/explore/tutorial/useExploreTutorialStore';
import { useInjectRecommendations } from './injection/useInjectRecommendations';
import { SwipeScreen } from './screen/SwipeScreen';
import { useFeedPrompts } from './useFeedPrompts';

type Params = { start_tutorial?: string; tutorial_debug?: string };

/** The explore feed with the student's cards, or with the tutorial's. */
export function Swipes() {
  const { start_tutorial, tutorial_debug } = useLocalSearchParams<Params>();
  const isDebug = tutorial_debug === 'true';
  const { hasCompletedTutorial, status, startTutorial } = useExploreTutorialStore();
  const navigation = useNavigation<{ setParams: (params: Params) => void }>();
  useEffect(() => {
    // a reload would begin it again
    if (start_tutorial && hasCompletedTutorial) navigation.setParams({ start_tutorial: undefined });
  }, [start_tutorial, hasCompletedTutorial, navigation]);
  const isRequested = start_tutorial === 'true' && !hasCompletedTutorial;
  const feed = useFeedPrompts(!isDebug);
  // Needs an idle store, so a tutorial that is already running isn't started twice.
  const isDue = isRequested && status === 'idle' && feed !== undefined;

  useInjectRecommendations();

  // The status keeps the practice cards in place when the request no longer holds but the tutorial
  // still runs.
  const isPractice = isRequested || status === 'active';
  // A requested tutorial waits for the feed although it shows practice cards; debug mode doesn't.
  const prompts = isDebug || (feed && isPractice) ? TUTORIAL_MOCK_PROMPTS : feed?.prompts;
  if (!prompts) return <LateSpinner after={500} />;
  return (
    <SwipeScreen
      rawPromptData={prompts}
      userHasPrompts={feed?.userHasPrompts ?? true}
      // not before there is a card for it to explain
      onCardsShown={isDue ? startTutorial : undefined}
    />
  );
}
