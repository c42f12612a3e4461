import { create } from 'zustand';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { resettableStores } from '@/core/storage/resettableStores';

export type TutorialStatus = 'idle' | 'active' | 'completed' | 'skipped';
export type RecAction = 'save' | 'dismiss';

type ExploreTutorialStore = {
  status: TutorialStatus;
  currentStepIndex: number;
  /** Completed or skipped: it doesn't come back before the app's next start. */
  hasCompletedTutorial: boolean;
  /** The overlay stands aside, so that the student can answer the practice card below it. */
  awaitingUserReaction: boolean;
  /** What the student did with the practice recommendation. */
  lastRecAction: RecAction | null;

  startTutorial: () => void;
  setStepIndex: (index: number) => void;
  completeTutorial: () => void;
  skipTutorial: () => void;
  setAwaitingUserReaction: (awaitingUserReaction: boolean) => void;
  setLastRecAction: (lastRecAction: RecAction | null) => void;
};

/** How far the student has come in the guided first visit to the feed. It is kept nowhere: a new start begins anew. */
export const useExploreTutorialStore = create<ExploreTutorialStore>()((set, get) => {
  // two presses on the last button end it once
  const end = (status: 'completed' | 'skipped', tell: () => void) => {
    if (get().status !== 'active') return;
    tell();
    set({ status, hasCompletedTutorial: true, currentStepIndex: 0, awaitingUserReaction: false });
  };
  return {
    status: 'idle',
    currentStepIndex: 0,
    hasCompletedTutorial: false,
    awaitingUserReaction: false,
    lastRecAction: null,

    startTutorial: () => set({ status: 'active', currentStepIndex: 0 }),
    setStepIndex: (currentStepIndex) => {
      set({ currentStepIndex, awaitingUserReaction: false });
      console.debug('[TutorialStore] setStepIndex', { index: currentStepIndex, awaitingUserReaction: false });
    },
    completeTutorial: () => end('completed', BrazeCustomEvents.tutorialCompleted),
    skipTutorial: () => end('skipped', BrazeCustomEvents.tutorialSkipped),
    setAwaitingUserReaction: (awaitingUserReaction) => set({ awaitingUserReaction }),
    setLastRecAction: (lastRecAction) => set({ lastRecAction }),
  };
});
resettableStores.register(useExploreTutorialStore);
