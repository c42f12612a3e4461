-- Who may do what. A Supabase project takes this file as it is.
-- A student reads and writes her own rows and reads the catalogue. Without a session there is nothing to see.

REVOKE ALL ON ALL TABLES IN SCHEMA public FROM anon, authenticated;
GRANT USAGE ON SCHEMA novari TO anon, authenticated;
GRANT SELECT ON ALL TABLES IN SCHEMA public, novari TO authenticated;

ALTER TABLE public.schools_json ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.institution_providers_json ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.prompts_json ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.onboarding_questions ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.onboarding_question_transitions ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.checklists ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.application_requirements_json ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.games ENABLE ROW LEVEL SECURITY;

CREATE POLICY catalogue ON public.schools_json FOR SELECT TO authenticated USING (true);
CREATE POLICY catalogue ON public.institution_providers_json FOR SELECT TO authenticated USING (true);
CREATE POLICY catalogue ON public.prompts_json FOR SELECT TO authenticated USING (true);
CREATE POLICY catalogue ON public.onboarding_questions FOR SELECT TO authenticated USING (true);
CREATE POLICY catalogue ON public.onboarding_question_transitions FOR SELECT TO authenticated USING (true);
CREATE POLICY catalogue ON public.checklists FOR SELECT TO authenticated USING (true);
CREATE POLICY catalogue ON public.application_requirements_json FOR SELECT TO authenticated USING (true);
CREATE POLICY catalogue ON public.games FOR SELECT TO authenticated USING (true);

ALTER TABLE public.users ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.matched_schools ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.saved_schools ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.matching_queue ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.user_prompts ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.user_onboarding_answers ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.user_global_progress ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.user_profile_share ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.user_checklists ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.user_checkin_answers ENABLE ROW LEVEL SECURITY;
ALTER TABLE public.fast_track_submissions ENABLE ROW LEVEL SECURITY;

-- The profile row comes and goes with the account; an upsert counts as an insert, too. What the back end knows of a student
-- (legacy_rds_id, the dates of the row) isn't hers to write; a trigger sees to user_type.
GRANT
  INSERT (id, email, phone, first_name, last_name, dob, information_consent, sms_verification, referral_code,
    user_type, counselor_code, last_seen, deleted_at),
  UPDATE (id, email, phone, first_name, last_name, dob, information_consent, sms_verification, referral_code,
    user_type, counselor_code, last_seen, deleted_at)
ON public.users TO authenticated;
GRANT INSERT, UPDATE, DELETE ON
  public.matched_schools, public.saved_schools, public.matching_queue, public.user_prompts,
  public.user_onboarding_answers, public.user_global_progress, public.user_profile_share, public.user_checklists,
  public.user_checkin_answers, public.fast_track_submissions
TO authenticated;

CREATE POLICY own ON public.users TO authenticated USING (id = (SELECT auth.uid())::text);
CREATE POLICY own ON public.matched_schools TO authenticated USING (supabase_id = (SELECT auth.uid())::text);
CREATE POLICY own ON public.saved_schools TO authenticated USING (supabase_id = (SELECT auth.uid())::text);
CREATE POLICY own ON public.matching_queue TO authenticated USING (supabase_id = (SELECT auth.uid())::text);
CREATE POLICY own ON public.user_prompts TO authenticated USING (supabase_id = (SELECT auth.uid())::text);
CREATE POLICY own ON public.user_onboarding_answers TO authenticated USING (supabase_id = (SELECT auth.uid())::text);
CREATE POLICY own ON public.user_global_progress TO authenticated USING (supabase_id = (SELECT auth.uid())::text);
CREATE POLICY own ON public.user_profile_share TO authenticated USING (supabase_id = (SELECT auth.uid())::text);
CREATE POLICY own ON public.user_checklists TO authenticated USING (supabase_id = (SELECT auth.uid())::text);
CREATE POLICY own ON public.user_checkin_answers TO authenticated USING (supabase_id = (SELECT auth.uid())::text);
CREATE POLICY own ON public.fast_track_submissions TO authenticated USING (supabase_id = (SELECT auth.uid())::text);
