/** The stages of an application, in the order in which a student chooses from them. */
export const applicationProgresses = [
  'In Progress',
  'Applied',
  'Accepted',
  'Waitlisted',
  'Rejected',
  'Attending',
] as const;
export type ApplicationProgress = (typeof applicationProgresses)[number];

/** How likely the student thinks it is to get in. */
export const applicationChances = ['Wild Card', 'Reach', 'Target', 'Safety'] as const;
export type ApplicationChance = (typeof applicationChances)[number];

/** What the student noted about the application to a saved school. */
export type SavedSchoolApplicationStatus = {
  /** Null once the student has taken the stage back. */
  progress?: ApplicationProgress | null;
  chance?: ApplicationChance;
};
