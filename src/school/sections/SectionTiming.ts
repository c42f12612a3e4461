/** When each part of a card's body begins to change, in milliseconds by the part's name. */
export type SectionTiming<Part extends string> = {
  /** Of one part's change. */
  duration: 600;
  timing: 'linear';
  /** Rise from top to bottom: the body unfolds downwards … */
  expandDelay: Record<Part, number>;
  /** … and folds up again. */
  collapseDelay: Record<Part, number>;
};
