import type { LocalRow } from '@/core/sync/AppSchema';

/** A request for a document with the student's profile: "pending" until the back end has made it and set its `url`. */
export type ProfileShare = LocalRow<'user_profile_share'>;
