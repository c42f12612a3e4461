import { config } from '@/core/settings/config';

/*
 * Keys that begin with "#" outlive a sign-out; all others belong to the student who is signed in.
 * Several names look odd ("ref_erral"); they are stored on students' devices and stay as they are.
 */
export const REC_REACTION_FEEDBACK_DISABLED_KEY = '@novari_rec_reaction_feedback_disabled';
export const SCHOOL_REMOVAL_CONFIRMATION_DISABLED_KEY = '@novari_school_removal_confirmation_disabled';
export const DEEPLINK_KEY = '@novari_deeplink';
export const DEEPLINK_PATH_KEY = '@novari_deeplink_path';
export const BOLD_CODE_KEY = '@novari_bold_code';
export const REFERRAL_KEY = '@novari_ref_erral_code';

/** In the secure store; earlier versions kept it in the plain ones. */
export const USER_KEY = '@novari_user';
/** The authentication client's session, under the name that the client itself gave it in earlier versions. */
export const SESSION_KEY = `sb-${new URL(config.supabase.url).hostname.split('.')[0]}-auth-token`;
/** The student's id, from the press on "Log Out" until nothing of them is left: the next start can finish it. */
export const SIGN_OUT_KEY = '#sign-out-begun';
/** Set once everything from the store of earlier versions has been copied. */
export const BULK_MIGRATION_KEY = '#storage-bulk-migration-complete';
