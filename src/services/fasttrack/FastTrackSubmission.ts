import type { LocalRow } from '@/core/sync/AppSchema';

/** The school's decision, and whether a student who has to wait wants to hear from it. */
export const FastTrackStatus = {
  Accepted: 'accepted',
  DeferredFollowUp: 'deferred - follow up',
  DeferredDoNotFollowUp: 'deferred - do not follow up',
} as const;
export type FastTrackStatus = (typeof FastTrackStatus)[keyof typeof FastTrackStatus];

/** What the student sent to a partner school, as the database holds it: consent is 0 or 1. */
export type FastTrackSubmission = Omit<LocalRow<'fast_track_submissions'>, 'status'> & { status: FastTrackStatus };

/** The filled form with the school's decision. */
export type FastTrackFormData = {
  first_name: string;
  last_name: string;
  dob?: string | null;
  phone: string;
  email?: string | null;
  gpa_numerator: number | string;
  /** The grading scale. */
  gpa_denominator: number | string;
  information_consent: boolean;
  /** The high school's code. */
  high_school_ceeb?: string | null;
  total_years_math?: string | null;
  total_years_science?: string | null;
  total_years_language?: string | null;
  fast_tracked_program?: string | null;
  /** Dollars. */
  scholarship?: number | string | null;
  status: FastTrackStatus;
};

/** What later steps add; null clears. */
export type FastTrackPatch = {
  mailing_address?: string | null;
  city?: string | null;
  state?: string | null;
  zipcode?: string | null;
  parent_email?: string | null;
  status?: FastTrackStatus;
};
