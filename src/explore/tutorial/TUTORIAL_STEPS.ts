/**
 * Sets out the tutorial as an ordered list of steps, each naming the practice card to show, the
 * part to highlight and whether an answer or a timer ends it. The store keeps just an index into
 * this list, and the provider, the overlay and the step texts look up the rest through it.
 */
export type HighlightTarget = 'none' | 'prompt-card' | 'reaction-buttons' | 'rec-card' | 'backpack-tab';

/**
 * A new id also needs its text in the step renderer, whose record the compiler checks for
 * completeness.
 */
export type TutorialStepId =
  | 'welcome'
  | 'prompt-intro'
  | 'try-reaction'
  | 'nice-feedback'
  | 'different-forms'
  | 'congratulations'
  | 'backpack-intro'
  | 'ready-to-explore';

export type TutorialStep = {
  id: TutorialStepId;
  /** Which of `TUTORIAL_MOCK_PROMPTS` is on screen. */
  promptIndex: number;
  highlightTarget: HighlightTarget;
  /** It ends with an answer in the feed, not with a button. */
  requiresUserAction: boolean;
  /** It passes on by itself (ms). */
  autoAdvanceDelay?: number;
};

/**
 * The order is the order of play. The card index goes 0, 0, 0, 0, 1, 2, 2, 2, so the feed never
 * has to go back.
 */
export const TUTORIAL_STEPS: readonly TutorialStep[] = [
  { id: 'welcome', promptIndex: 0, highlightTarget: 'none', requiresUserAction: false },
  { id: 'prompt-intro', promptIndex: 0, highlightTarget: 'none', requiresUserAction: false },
  { id: 'try-reaction', promptIndex: 0, highlightTarget: 'reaction-buttons', requiresUserAction: true },
  { id: 'nice-feedback', promptIndex: 0, highlightTarget: 'none', requiresUserAction: false, autoAdvanceDelay: 2000 },
  { id: 'different-forms', promptIndex: 1, highlightTarget: 'prompt-card', requiresUserAction: true },
  { id: 'congratulations', promptIndex: 2, highlightTarget: 'rec-card', requiresUserAction: false },
  { id: 'backpack-intro', promptIndex: 2, highlightTarget: 'backpack-tab', requiresUserAction: false },
  { id: 'ready-to-explore', promptIndex: 2, highlightTarget: 'none', requiresUserAction: false },
];

/**
 * An index past the end, such as 8 when the last step is 7, gives undefined; callers have to allow
 * for that.
 */
export const getStepByIndex = (index: number): TutorialStep | undefined => TUTORIAL_STEPS[index];
export const getStepById = (id: string): TutorialStep | undefined => TUTORIAL_STEPS.find((step) => step.id === id);
