import { supabase } from '@/core/session/supabase';
import { crashReporting } from '@/platform/crashReporting';

/** What sign-in reads and writes of a person's row. */
export type UserRow = {
  id: string;
  first_name: string | null;
  last_name: string | null;
  email: string | null;
  phone: string | null;
  /** The birth date, a calendar day; none until the profile step is done. */
  dob: string | null;
  information_consent: boolean | null;
  referral_code: string | null;
  user_type: string | null;
  sms_verification: boolean | number | null;
};

/** The back end answered, and has nothing about this person. */
export class UserNotFoundError extends Error {}

async function reportFailures<Result>(name: string, action: () => Promise<Result>): Promise<Result> {
  try {
    return await action();
  } catch (error) {
    crashReporting.captureException(error, { tags: { function: `anonymouseService.${name}` } });
    throw error;
  }
}

/** Asks the back end's tables directly: before sign-in there is no local database yet. */
export const anonymouseService = {
  getUserFromSupabase: (id: string): Promise<UserRow> =>
    reportFailures('getUserFromSupabase', async () => {
      const { data, error } = await supabase.from('users').select('*').eq('id', id).maybeSingle();
      if (error) throw new Error(error.details || error.message);
      if (!data) throw new UserNotFoundError(`User not found in database for id: ${id}`);
      return data;
    }),

  registerUserInSupabase: (row: UserRow): Promise<UserRow> =>
    reportFailures('registerUserInSupabase', async () => {
      const { data, error } = await supabase.from('users').upsert(row, { onConflict: 'id' }).select().single();
      if (!error) return data;
      console.error('Error registering user in Supabase:', error.code, error.message);
      throw new Error(error.message);
    }),

  /** Whoever has answered this question has been through the questionnaire. */
  async getIsOnboardingCompletedFromSupabase(id: string): Promise<boolean> {
    try {
      return await reportFailures('getIsOnboardingCompletedFromSupabase', async () => {
        const question = await supabase
          .schema('novari')
          .from('onboarding_questions')
          .select('id')
          .eq('question_key', 'how_do_you_identify')
          .single();
        if (question.error || !question.data.id) return false;

        const answers = await supabase
          .schema('public')
          .from('user_onboarding_answers')
          .select('id', { count: 'exact', head: true })
          .eq('question_id', question.data.id)
          .eq('supabase_id', id)
          .limit(1);
        return !answers.error && (answers.count ?? 0) > 0;
      });
    } catch {
      return false;
    }
  },
};
