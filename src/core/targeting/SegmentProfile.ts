/** What content can be aimed at, taken from the student's onboarding answers. */
export type SegmentProfile = {
  academicInterests?: string[];
  financialNeed?: unknown;
  regionalPreferences: string[];
  searchCriteria: string[];
  settingPreference: string[];
  /** two letters; empty when unknown, like the texts below */
  homeState: string;
  gender: string;
  race: string;
  ethnicity: string;
  graduationYear?: unknown;
};
