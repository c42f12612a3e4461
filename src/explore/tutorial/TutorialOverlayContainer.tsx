import { usePathname } from 'expo-router';
import { useEffect, useState } from 'react';
import { useExploreTutorial } from './ExploreTutorialProvider';
import { TutorialOverlay } from './TutorialOverlay';
import { TutorialStepRenderer } from './TutorialStepRenderer';

const FEED = '/explore/swipes';

/** A part that hasn't reported so long after its step began (ms) is looked for where it stands on most phones. */
const PATIENCE = 1500;
const fallbacks = {
  promptCard: { x: 16, y: 300, width: 369, height: 380 },
  reactionButtons: { x: 335, y: 520, width: 50, height: 160 },
  backpackTab: { x: 0, y: 770, width: 393, height: 40 },
};

/** Lies over the tabs while the tutorial runs and the student isn't busy with a practice card. */
export function TutorialOverlayContainer() {
  const { state, isActive, awaitingUserReaction, currentStep, measurements, dismissOverlayForReaction } =
    useExploreTutorial();
  const isOverFeed = usePathname() === FEED;
  const target = currentStep?.highlightTarget ?? 'none';
  const isLate = useIsStepLate(isActive ? state.currentStepIndex : undefined);
  const isReady = target !== 'rec-card' || measurements.recCard !== undefined;

  return (
    <TutorialOverlay
      visible={isActive && isOverFeed && !awaitingUserReaction && isReady}
      highlightTarget={target}
      // all is dim while the card is still on its way
      measurements={isLate ? { ...fallbacks, ...measurements } : measurements}
      onCutoutPress={currentStep?.requiresUserAction ? dismissOverlayForReaction : undefined}
      isCutoutOpen={currentStep?.id === 'congratulations'}
    >
      <TutorialStepRenderer />
    </TutorialOverlay>
  );
}

function useIsStepLate(stepIndex: number | undefined): boolean {
  const [lateStep, setLateStep] = useState<number>();
  useEffect(() => {
    if (stepIndex === undefined) return;
    const timer = setTimeout(() => setLateStep(stepIndex), PATIENCE);
    return () => clearTimeout(timer);
  }, [stepIndex]);
  return stepIndex !== undefined && lateStep === stepIndex;
}
