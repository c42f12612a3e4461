import { usePathname } from 'expo-router';
import { useExploreTutorial } from './ExploreTutorialProvider';
import { TutorialOverlay } from './TutorialOverlay';
import { TutorialStepRenderer } from './TutorialStepRenderer';

const FEED = '/explore/swipes';

/** Where the parts stand on most phones, until they have reported. */
const fallbacks = {
  promptCard: { x: 16, y: 300, width: 369, height: 380 },
  reactionButtons: { x: 335, y: 520, width: 50, height: 160 },
  backpackTab: { x: 0, y: 770, width: 393, height: 40 },
};

/** Lies over the tabs while the tutorial runs and the student isn't busy with a practice card. */
export function TutorialOverlayContainer() {
  const { isActive, awaitingUserReaction, currentStep, measurements, dismissOverlayForReaction } = useExploreTutorial();
  const isOverFeed = usePathname() === FEED;
  const target = currentStep?.highlightTarget ?? 'none';
  const isReady = target !== 'rec-card' || measurements.recCard !== undefined;

  return (
    <TutorialOverlay
      visible={isActive && isOverFeed && !awaitingUserReaction && isReady}
      highlightTarget={target}
      measurements={{ ...fallbacks, ...measurements }}
      onCutoutPress={currentStep?.requiresUserAction ? dismissOverlayForReaction : undefined}
      isCutoutOpen={currentStep?.id === 'congratulations'}
    >
      <TutorialStepRenderer />
    </TutorialOverlay>
  );
}
