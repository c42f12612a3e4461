-- The tables that phones keep a copy of. A Supabase project takes this file as it is.
-- Ids are text: the app makes its own, and a row's id is the same text on the phone.

CREATE TABLE public.users (
  id text PRIMARY KEY,
  legacy_rds_id integer,
  email text,
  phone text,
  first_name text,
  last_name text,
  full_name text,
  dob date,
  information_consent boolean,
  sms_verification boolean,
  user_type text,
  referral_code text,
  counselor_code text,
  -- whose deadlines a student gets; the back end reads it from her answers
  class_year integer,
  last_seen timestamptz,
  created_at timestamptz DEFAULT now(),
  updated_at timestamptz DEFAULT now(),
  deleted_at timestamptz
);

CREATE TABLE public.schools_json (
  id text PRIMARY KEY,
  inun_id integer NOT NULL UNIQUE,
  payload jsonb
);

CREATE TABLE public.institution_providers_json (
  id text PRIMARY KEY,
  provider_id text NOT NULL UNIQUE,
  payload jsonb
);

CREATE TABLE public.matched_schools (
  id text PRIMARY KEY DEFAULT gen_random_uuid(),
  supabase_id text NOT NULL REFERENCES public.users ON DELETE CASCADE,
  inun_id bigint,
  provider_id text,
  revealed boolean DEFAULT false,
  revealed_at timestamptz,
  saved boolean DEFAULT false,
  dismissed boolean DEFAULT false,
  react_reason json,
  why_you_matched json,
  created_at timestamptz DEFAULT now(),
  updated_at timestamptz DEFAULT now()
);

CREATE TABLE public.saved_schools (
  id text PRIMARY KEY DEFAULT gen_random_uuid(),
  supabase_id text NOT NULL REFERENCES public.users ON DELETE CASCADE,
  inun_id bigint,
  provider_id text,
  deleted boolean NOT NULL DEFAULT false,
  source text NOT NULL,
  notes text,
  reasons json,
  price_prediction_range text,
  score smallint,
  application_status jsonb,
  why_you_matched json,
  created_at timestamptz NOT NULL DEFAULT now(),
  updated_at timestamptz NOT NULL DEFAULT now()
);

CREATE TABLE public.matching_queue (
  id text PRIMARY KEY DEFAULT gen_random_uuid(),
  supabase_id text NOT NULL REFERENCES public.users ON DELETE CASCADE,
  request_type text NOT NULL CHECK (request_type IN ('recs', 'prompts')),
  status text DEFAULT 'pending',
  parameters jsonb,
  priority integer,
  created_at timestamptz DEFAULT now(),
  updated_at timestamptz DEFAULT now()
);

CREATE TABLE public.prompts_json (
  id text PRIMARY KEY,
  prompt_type text NOT NULL,
  prompt_id integer NOT NULL UNIQUE,
  prompt_key text NOT NULL UNIQUE,
  prompt_text text,
  tiko_hint text,
  lesson_strapi_document_id text,
  sponsored jsonb,
  domain text,
  primary_category text NOT NULL,
  categories jsonb,
  status text NOT NULL,
  legacy_category text,
  prompt_strapi_document_id text NOT NULL,
  prompt_payload jsonb,
  metadata jsonb,
  created_at timestamptz NOT NULL DEFAULT now(),
  updated_at timestamptz
);

-- The schools and programmes that a prompt recommends, as one text: the same ones in another order are the same.
CREATE FUNCTION public.normalize_entity_ids(prompt_state jsonb) RETURNS text
LANGUAGE sql IMMUTABLE PARALLEL SAFE
RETURN (
  SELECT coalesce(string_agg(id, ',' ORDER BY id COLLATE "C"), '')
  FROM (
    SELECT DISTINCT jsonb_array_elements_text(
      CASE WHEN jsonb_typeof(prompt_state -> 'entity_ids') = 'array' THEN prompt_state -> 'entity_ids' ELSE '[]' END
    ) AS id
  ) AS entities
);

CREATE TABLE public.user_prompts (
  id text PRIMARY KEY DEFAULT gen_random_uuid(),
  sort_order smallint NOT NULL,
  prompt_id integer NOT NULL,
  supabase_id text NOT NULL REFERENCES public.users ON DELETE CASCADE,
  user_response jsonb,
  prompt_telemetry jsonb,
  prompt_state jsonb,
  viewed boolean NOT NULL DEFAULT false,
  reacted boolean NOT NULL DEFAULT false,
  user_deleted boolean NOT NULL DEFAULT false,
  created_at timestamptz NOT NULL DEFAULT now(),
  updated_at timestamp DEFAULT now(),
  normalized_entity_ids text NOT NULL GENERATED ALWAYS AS (public.normalize_entity_ids(prompt_state)) STORED,
  -- two devices may put the same prompt into the feed: the first one stays
  UNIQUE (prompt_id, supabase_id, normalized_entity_ids)
);

CREATE TABLE public.onboarding_questions (
  id text PRIMARY KEY,
  question_key varchar NOT NULL UNIQUE,
  question_text text NOT NULL,
  question_type varchar NOT NULL,
  sort_order integer NOT NULL,
  is_active boolean,
  default_next_question_id text,
  why_asking text,
  group_code_json jsonb NOT NULL,
  created_at timestamptz DEFAULT now(),
  updated_at timestamptz DEFAULT now()
);

CREATE TABLE public.onboarding_question_transitions (
  id text PRIMARY KEY,
  from_question_id text NOT NULL,
  answer_value text,
  to_question_id text,
  created_at timestamptz DEFAULT now(),
  updated_at timestamptz DEFAULT now()
);

CREATE TABLE public.user_onboarding_answers (
  id text PRIMARY KEY DEFAULT gen_random_uuid(),
  supabase_id text NOT NULL REFERENCES public.users ON DELETE CASCADE,
  question_id text,
  answer_value jsonb NOT NULL,
  answered_at timestamptz DEFAULT now(),
  created_at timestamptz DEFAULT now(),
  updated_at timestamptz DEFAULT now()
);

CREATE TABLE public.user_global_progress (
  id text PRIMARY KEY DEFAULT gen_random_uuid(),
  -- a phone that has waited too long for its first sync makes a second row: this one stays
  supabase_id text NOT NULL UNIQUE REFERENCES public.users ON DELETE CASCADE,
  progress jsonb NOT NULL DEFAULT '{}',
  created_at timestamptz NOT NULL DEFAULT now(),
  updated_at timestamptz NOT NULL DEFAULT now()
);

CREATE TABLE public.user_profile_share (
  id text PRIMARY KEY DEFAULT gen_random_uuid(),
  supabase_id text NOT NULL REFERENCES public.users ON DELETE CASCADE,
  status text NOT NULL DEFAULT 'pending',
  selected_options_json jsonb NOT NULL,
  url text,
  created_at timestamptz NOT NULL DEFAULT now(),
  updated_at timestamptz DEFAULT now()
);

CREATE TABLE public.checklists (
  id text PRIMARY KEY,
  checklist_id text NOT NULL UNIQUE,
  strapi_document_id text NOT NULL,
  title text NOT NULL,
  description text NOT NULL,
  expiration_date timestamp,
  status text NOT NULL,
  segment jsonb,
  app_portal jsonb,
  tasks jsonb,
  payload jsonb NOT NULL,
  created_at timestamp DEFAULT now(),
  updated_at timestamp DEFAULT now()
);

CREATE TABLE public.user_checklists (
  id text PRIMARY KEY DEFAULT gen_random_uuid(),
  supabase_id text NOT NULL REFERENCES public.users ON DELETE CASCADE,
  checklist_id text NOT NULL,
  task_status jsonb NOT NULL,
  checklist_started_at timestamptz,
  checklist_completed_at timestamptz,
  created_at timestamptz DEFAULT now(),
  updated_at timestamptz DEFAULT now()
);

CREATE TABLE public.application_requirements_json (
  id text PRIMARY KEY,
  requirement_id text NOT NULL,
  strapi_document_id text NOT NULL,
  inun_id integer NOT NULL,
  forschool text NOT NULL,
  status text NOT NULL,
  payload jsonb NOT NULL,
  supplemental_essays jsonb,
  nested_portal_essays jsonb,
  enrollment_year integer NOT NULL,
  essay_type text,
  supplemental_count integer,
  app_fee_domestic integer,
  app_fee_international integer,
  counselor_rec boolean,
  teacher_rec_count integer,
  interview text,
  essay_optional boolean,
  rolling_deadline boolean,
  ea_1 date,
  ea_2 date,
  ed_1 date,
  ed_2 date,
  priority date,
  regular_deadline date,
  ea_1_dt date,
  ea_2_dt date,
  ed_1_dt date,
  ed_2_dt date,
  rd_dt date,
  rolling_dt date,
  priority_dt date,
  created_at timestamptz NOT NULL DEFAULT now(),
  updated_at timestamptz NOT NULL DEFAULT now()
);

CREATE TABLE public.user_checkin_answers (
  id text PRIMARY KEY DEFAULT gen_random_uuid(),
  supabase_id text NOT NULL REFERENCES public.users ON DELETE CASCADE,
  strapi_document_id text NOT NULL,
  answer_value jsonb NOT NULL,
  answered_at timestamptz,
  created_at timestamptz DEFAULT now(),
  updated_at timestamptz DEFAULT now()
);

CREATE TABLE public.games (
  id text PRIMARY KEY,
  source_type text,
  source_document_id text,
  strapi_document_id text,
  title text,
  subtitle text,
  display_description text,
  start_game_cta_text text,
  branding jsonb,
  game_content jsonb,
  status text,
  entity_id text,
  game_sequence_key integer,
  background_settings jsonb,
  created_at text,
  updated_at text
);

CREATE TABLE public.fast_track_submissions (
  id text PRIMARY KEY DEFAULT gen_random_uuid(),
  supabase_id text NOT NULL REFERENCES public.users ON DELETE CASCADE,
  inun_id bigint NOT NULL,
  first_name text NOT NULL,
  last_name text NOT NULL,
  dob text,
  phone text NOT NULL,
  email text,
  gpa_numerator text NOT NULL,
  gpa_denominator text NOT NULL,
  information_consent boolean NOT NULL,
  mailing_address text,
  email_address text,
  city text,
  state text,
  zipcode text,
  high_school_ceeb text,
  total_years_math text,
  total_years_science text,
  total_years_language text,
  fast_tracked_program text,
  scholarship text,
  status text NOT NULL,
  parent_email text,
  created_at timestamptz NOT NULL DEFAULT now(),
  updated_at timestamptz NOT NULL DEFAULT now()
);

CREATE INDEX ON public.matched_schools (supabase_id);
CREATE INDEX ON public.saved_schools (supabase_id);
CREATE INDEX ON public.matching_queue (supabase_id);
CREATE INDEX ON public.user_prompts (supabase_id);
CREATE INDEX ON public.user_onboarding_answers (supabase_id);
CREATE INDEX ON public.user_profile_share (supabase_id);
CREATE INDEX ON public.user_checklists (supabase_id);
CREATE INDEX ON public.user_checkin_answers (supabase_id);
CREATE INDEX ON public.fast_track_submissions (supabase_id);
CREATE INDEX ON public.application_requirements_json (inun_id);

-- Everybody who signs up has a profile from the first moment on; it goes with the account.
CREATE FUNCTION public.follow_account() RETURNS trigger
LANGUAGE plpgsql SECURITY DEFINER SET search_path = ''
AS $$
BEGIN
  IF TG_OP = 'DELETE' THEN
    DELETE FROM public.users WHERE id = OLD.id::text;
  ELSE
    INSERT INTO public.users (id, email, phone)
    VALUES (NEW.id::text, nullif(NEW.email, ''), '+' || nullif(NEW.phone, ''))
    ON CONFLICT DO NOTHING;
  END IF;
  RETURN NULL;
END
$$;
CREATE TRIGGER follow_account AFTER INSERT OR DELETE ON auth.users
  FOR EACH ROW EXECUTE FUNCTION public.follow_account();

-- How somebody signed up, the account knows: whatever she says of it herself is overwritten.
CREATE FUNCTION public.fill_user_type() RETURNS trigger
LANGUAGE plpgsql SECURITY DEFINER SET search_path = ''
AS $$
BEGIN
  NEW.user_type := (
    SELECT CASE WHEN account.phone <> '' THEN 'phone' ELSE 'email' END
    FROM auth.users AS account WHERE account.id::text = NEW.id
  );
  RETURN NEW;
END
$$;
CREATE TRIGGER fill_user_type BEFORE INSERT OR UPDATE OF user_type ON public.users
  FOR EACH ROW EXECUTE FUNCTION public.fill_user_type();

-- When an answer was stored, only the back end can tell for all of a student's devices: the newer one counts.
CREATE FUNCTION public.note_answer_time() RETURNS trigger
LANGUAGE plpgsql SET search_path = ''
AS $$
BEGIN
  NEW.updated_at := now();
  RETURN NEW;
END
$$;
CREATE TRIGGER note_answer_time BEFORE UPDATE ON public.user_onboarding_answers
  FOR EACH ROW EXECUTE FUNCTION public.note_answer_time();

-- Sign-in asks for the questions before the phone has its copy, and under this name.
CREATE SCHEMA novari;
CREATE VIEW novari.onboarding_questions WITH (security_invoker = true) AS SELECT * FROM public.onboarding_questions;

-- Through it a PowerSync service follows the tables. The sandbox has triggers instead.
CREATE PUBLICATION powersync FOR ALL TABLES;
