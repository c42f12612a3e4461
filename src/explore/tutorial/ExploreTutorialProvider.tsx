import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { getStepByIndex, TUTORIAL_STEPS, type TutorialStep, type TutorialStepId } from './TUTORIAL_STEPS';
import { type RecAction, type TutorialStatus, useExploreTutorialStore } from './useExploreTutorialStore';

/** In window coordinates. */
export type TutorialRect = { x: number; y: number; width: number; height: number };

type MeasurementKey = 'promptCard' | 'reactionButtons' | 'backpackTab' | 'recCard';
export type TutorialMeasurements = Partial<Record<MeasurementKey, TutorialRect>>;

export type ExploreTutorial = {
  state: {
    status: TutorialStatus;
    currentStepId?: TutorialStepId;
    currentStepIndex: number;
    /** The feed stays where it is. */
    scrollLocked: boolean;
  };
  currentStep?: TutorialStep;
  measurements: TutorialMeasurements;
  isActive: boolean;
  awaitingUserReaction: boolean;
  lastRecAction: RecAction | null;
  nextStep: () => void;
  skipTutorial: () => void;
  completeTutorial: () => void;
  /** Lets the student answer the card below, at the steps that ask for it. */
  dismissOverlayForReaction: () => void;
  /** The feed and the tab bar tell here where their parts stand. */
  setMeasurement: (key: MeasurementKey, rect: TutorialRect) => void;
  setLastRecAction: (action: RecAction) => void;
  /**
   * Save or Dismiss on the practice recommendation. True when it counted: only while its step is shown, so that a second
   * press can't skip the next one.
   */
  answerRecommendation: (action: RecAction) => boolean;
};

const ExploreTutorialContext = createContext<ExploreTutorial | undefined>(undefined);

/** Offers the tutorial to the pages of the tabs, and passes its timed step on. */
export function ExploreTutorialProvider({ children }: { children: ReactNode }) {
  const store = useExploreTutorialStore();
  const { measurements, setMeasurement } = useTutorialMeasurements();
  const { status, currentStepIndex } = store;
  const isActive = status === 'active';
  const delay = isActive ? getStepByIndex(currentStepIndex)?.autoAdvanceDelay : undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each step has a timer of its own
  useEffect(() => {
    if (delay === undefined) return;
    const timer = setTimeout(nextStep, delay);
    return () => clearTimeout(timer);
  }, [delay, currentStepIndex]);

  const tutorial = useMemo((): ExploreTutorial => {
    const currentStep = getStepByIndex(currentStepIndex);
    return {
      state: { status, currentStepId: currentStep?.id, currentStepIndex, scrollLocked: isActive },
      currentStep,
      measurements,
      isActive,
      awaitingUserReaction: store.awaitingUserReaction,
      lastRecAction: store.lastRecAction,
      nextStep,
      skipTutorial: store.skipTutorial,
      completeTutorial: store.completeTutorial,
      dismissOverlayForReaction,
      setMeasurement,
      setLastRecAction: store.setLastRecAction,
      answerRecommendation,
    };
  }, [store, status, currentStepIndex, isActive, measurements, setMeasurement]);

  return <ExploreTutorialContext value={tutorial}>{children}</ExploreTutorialContext>;
}

/** The tutorial, or nothing outside its provider: what also stands elsewhere asks in this way. */
export const useExploreTutorialOptional = (): ExploreTutorial | undefined => useContext(ExploreTutorialContext);

export function useExploreTutorial(): ExploreTutorial {
  const tutorial = useExploreTutorialOptional();
  if (!tutorial) throw new Error('useExploreTutorial must be used within ExploreTutorialProvider');
  return tutorial;
}

function nextStep(): void {
  const { currentStepIndex: currentIndex, completeTutorial, setStepIndex } = useExploreTutorialStore.getState();
  const nextIndex = currentIndex + 1;
  const totalSteps = TUTORIAL_STEPS.length;
  const nextStepId = getStepByIndex(nextIndex)?.id;
  console.debug('[Tutorial] nextStep called', { currentIndex, nextIndex, totalSteps, nextStepId });
  if (nextIndex >= totalSteps) completeTutorial();
  else setStepIndex(nextIndex);
}

const readCurrentStep = () => {
  const { status, currentStepIndex } = useExploreTutorialStore.getState();
  return status === 'active' ? getStepByIndex(currentStepIndex) : undefined;
};

function dismissOverlayForReaction(): void {
  if (readCurrentStep()?.requiresUserAction) useExploreTutorialStore.getState().setAwaitingUserReaction(true);
}

function answerRecommendation(action: RecAction): boolean {
  if (readCurrentStep()?.id !== 'congratulations') return false;
  useExploreTutorialStore.getState().setLastRecAction(action);
  nextStep();
  return true;
}

/** A part that reports the place it had already causes no redraw: it would be laid out and report again, for ever. */
export function useTutorialMeasurements() {
  const [measurements, setMeasurements] = useState<TutorialMeasurements>({});
  const setMeasurement = useCallback((key: MeasurementKey, rect: TutorialRect) => {
    setMeasurements((known) => (isSame(known[key], rect) ? known : { ...known, [key]: rect }));
  }, []);
  return { measurements, setMeasurement };
}

function isSame(one: TutorialRect | undefined, other: TutorialRect): boolean {
  return one?.x === other.x && one.y === other.y && one.width === other.width && one.height === other.height;
}
