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

/** Gives the parts that morph by themselves their delays. */
export const sectionDelays =
  <Part extends string>({ expandDelay, collapseDelay }: SectionTiming<Part>, isExpanded: boolean) =>
  (part: Part) => ({ isExpanded, expandDelay: expandDelay[part], collapseDelay: collapseDelay[part] });
