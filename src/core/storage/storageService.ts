/*
 * Keeps small entries of the signed-in student and takes them away again. The user, who comes with
 * tokens, goes to the secure store; the other values become JSON text in the plain one. Entries
 * leave in two ways: the resets go by lists of keys and prefixes, while the sign-out deletes
 * whatever doesn't begin with "#". Failures stay inside, logged or turned into `undefined`, except
 * in `clear`, which passes them on to its caller.
 */
import type { AuthUser } from '@/core/session/AuthContext';
import { secureStore } from '@/platform/secureStore';
import { authSessionStorage } from './authSessionStorage';
import { kvStore } from './kvStore';
import {
  DEEPLINK_KEY,
  REC_REACTION_FEEDBACK_DISABLED_KEY,
  REFERRAL_KEY,
  SCHOOL_REMOVAL_CONFIRMATION_DISABLED_KEY,
  USER_KEY,
} from './storageKeys';

const PHONE_NUMBER_KEY = '@novari_phone_number';
const EMAIL_KEY = '@novari_email';
const NAME_KEY = '@novari_user_name';
const SAVED_SCHOOLS_BADGE_KEY = '@novari_saved_schools_badge';
const MATCHES_BADGE_PREFIX = '@matches_badge_';

/** What a reset of the matches takes away. Most of these were written by earlier versions of the app. */
const partialResetList = {
  keys: [
    '@novari_saved_schools',
    '@novari_prompt_list',
    '@novari_prompt_list_current_index',
    '@novari_cards_till_next_match',
  ],
  prefixes: ['@novari_school_prepare_', MATCHES_BADGE_PREFIX],
};

/**
 * Contains the partial list, so a key added there goes with both resets. The two prefixes with "#"
 * name entries that `clear` leaves in place.
 */
const fullResetList = {
  keys: [
    ...partialResetList.keys,
    '@novari_library_tutorial_shown',
    '@novari_pricing_tutorial_shown',
    '@novari_first_save_done',
    '@novari_view_school_deadlines_tutorial_shown',
    '@novari_prepare_school_tutorial_shown',
    '@novari_school_notes_tutorial_shown',
    '@novari_definitions_list_current_index',
    REC_REACTION_FEEDBACK_DISABLED_KEY,
    DEEPLINK_KEY,
    REFERRAL_KEY,
    '@novari_tutorial_viewed_quizzes',
    '@novari_tutorial_viewed_swipes',
    '@novari_tutorial_viewed_myinterests',
    '@novari_tutorial_viewed_recs',
    '@novari_tutorial_viewed_mylist',
    '@novari_tutorial_viewed_collections',
    '@novari_tutorial_viewed_highlights',
    SCHOOL_REMOVAL_CONFIRMATION_DISABLED_KEY,
  ],
  prefixes: [
    ...partialResetList.prefixes,
    '#novari_saved_schools_export_notification_shown_',
    '#novari_profile_complete_notification_shown_',
  ],
};

async function reset({ keys, prefixes }: typeof partialResetList): Promise<void> {
  try {
    for (const key of kvStore.getAllKeys()) {
      if (keys.includes(key) || prefixes.some((prefix) => key.startsWith(prefix))) kvStore.delete(key);
    }
  } catch (error) {
    console.error({ error });
  }
}

/** For small conveniences: when one can't be kept, its reader finds nothing and the student goes on. */
async function attempt<Result>(action: () => Result): Promise<Result | undefined> {
  // The action has to do its work at once: the rejection of a promise it returned would not be
  // caught here.
  try {
    return action();
  } catch {
    return undefined;
  }
}

const write = (key: string, value: unknown) => attempt(() => kvStore.set(key, JSON.stringify(value)));
const remove = (key: string) => attempt(() => kvStore.delete(key));

export const storageService = {
  async setUser(user: AuthUser): Promise<void> {
    try {
      await secureStore.setItem(USER_KEY, JSON.stringify(user));
    } catch (error) {
      console.error('Error with setUser', error);
    }
  },
  async getUser(): Promise<AuthUser | undefined> {
    try {
      // Not read from the secure store directly: this way a user whom an earlier version left in a
      // plain store is found too, and moved.
      const text = await authSessionStorage.getItem(USER_KEY);
      return text ? JSON.parse(text) : undefined;
    } catch (error) {
      console.error('Error with getUser', error);
      return undefined;
    }
  },

  /** `supabase_id` may be missing while the student's id isn't known yet. */
  setBadgesMatches: ({ supabase_id, value }: { supabase_id?: string; value: number }) =>
    write(`${MATCHES_BADGE_PREFIX}${supabase_id ?? ''}`, value),
  setBadgesSavedSchool: ({ value }: { value: boolean }) => write(SAVED_SCHOOLS_BADGE_KEY, value),
  getBadgesSavedSchool: () =>
    attempt((): boolean | undefined => {
      // The stored text is "true" or "false". Both count as present, so a stored `false` comes
      // back as `false`, and `undefined` means that nothing was kept.
      const text = kvStore.getString(SAVED_SCHOOLS_BADGE_KEY);
      return text ? JSON.parse(text) : undefined;
    }),

  setPhoneNumber: (record: { phone: { fullPhoneNumber: string }; verified: boolean }) =>
    write(PHONE_NUMBER_KEY, record),
  deletePhoneNumber: () => remove(PHONE_NUMBER_KEY),
  setEmail: (record: { email: { email: string }; verified: boolean }) => write(EMAIL_KEY, record),
  deleteEmail: () => remove(EMAIL_KEY),
  // Stores the inner names alone, whereas phone number and email are kept as whole records with
  // their `verified`.
  setName: ({ name }: { name: { first: string; last?: string; full: string } }) => write(NAME_KEY, name),

  /** At sign-out: everything of the student goes. Stores in memory must be back at their defaults by now. */
  async clear(): Promise<void> {
    try {
      try {
        for (const key of kvStore.getAllKeys()) {
          // The flag of the finished copy is among those that stay. Without it, persisted stores
          // could take the last student's texts from the old store again.
          if (!key.startsWith('#')) kvStore.delete(key);
        }
      } finally {
        // In `finally`, so that it is tried even when the plain store fails halfway.
        await authSessionStorage.removeItem(USER_KEY); // it holds tokens
      }
    } catch (error) {
      console.error('Error trying to clean the storage.', error);
      // The caller has to learn that something of the student may still be here.
      throw error;
    }
  },
  partialAccountReset: () => reset(partialResetList),
  fullAccountReset: () => reset(fullResetList),
};
