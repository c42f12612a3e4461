-- Who may do what. A Supabase project takes this file as it is.
-- A student reads and writes her own rows and reads the catalogue. Without a session there is nothing to see.

revoke all on all tables in schema public from anon, authenticated;
grant usage on schema novari to anon, authenticated;
grant select on all tables in schema public, novari to authenticated;

alter table public.schools_json enable row level security;
alter table public.institution_providers_json enable row level security;
alter table public.prompts_json enable row level security;
alter table public.onboarding_questions enable row level security;
alter table public.onboarding_question_transitions enable row level security;
alter table public.checklists enable row level security;
alter table public.application_requirements_json enable row level security;
alter table public.games enable row level security;

create policy catalogue on public.schools_json for select to authenticated using (true);
create policy catalogue on public.institution_providers_json for select to authenticated using (true);
create policy catalogue on public.prompts_json for select to authenticated using (true);
create policy catalogue on public.onboarding_questions for select to authenticated using (true);
create policy catalogue on public.onboarding_question_transitions for select to authenticated using (true);
create policy catalogue on public.checklists for select to authenticated using (true);
create policy catalogue on public.application_requirements_json for select to authenticated using (true);
create policy catalogue on public.games for select to authenticated using (true);

alter table public.users enable row level security;
alter table public.matched_schools enable row level security;
alter table public.saved_schools enable row level security;
alter table public.matching_queue enable row level security;
alter table public.user_prompts enable row level security;
alter table public.user_onboarding_answers enable row level security;
alter table public.user_global_progress enable row level security;
alter table public.user_profile_share enable row level security;
alter table public.user_checklists enable row level security;
alter table public.user_checkin_answers enable row level security;
alter table public.fast_track_submissions enable row level security;

-- The profile row comes and goes with the account; an upsert counts as an insert, too.
grant insert, update on public.users to authenticated;
grant insert, update, delete on
  public.matched_schools, public.saved_schools, public.matching_queue, public.user_prompts,
  public.user_onboarding_answers, public.user_global_progress, public.user_profile_share, public.user_checklists,
  public.user_checkin_answers, public.fast_track_submissions
to authenticated;

create policy own on public.users to authenticated using (id = (select auth.uid())::text);
create policy own on public.matched_schools to authenticated using (supabase_id = (select auth.uid())::text);
create policy own on public.saved_schools to authenticated using (supabase_id = (select auth.uid())::text);
create policy own on public.matching_queue to authenticated using (supabase_id = (select auth.uid())::text);
create policy own on public.user_prompts to authenticated using (supabase_id = (select auth.uid())::text);
create policy own on public.user_onboarding_answers to authenticated using (supabase_id = (select auth.uid())::text);
create policy own on public.user_global_progress to authenticated using (supabase_id = (select auth.uid())::text);
create policy own on public.user_profile_share to authenticated using (supabase_id = (select auth.uid())::text);
create policy own on public.user_checklists to authenticated using (supabase_id = (select auth.uid())::text);
create policy own on public.user_checkin_answers to authenticated using (supabase_id = (select auth.uid())::text);
create policy own on public.fast_track_submissions to authenticated using (supabase_id = (select auth.uid())::text);
