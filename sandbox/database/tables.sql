-- The tables that phones keep a copy of. A Supabase project takes this file as it is.
-- Ids are text: the app makes its own, and a row's id is the same text on the phone.

create table public.users (
  id text primary key,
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
  last_seen timestamptz,
  created_at timestamptz default now(),
  updated_at timestamptz default now(),
  deleted_at timestamptz
);

create table public.schools_json (
  id text primary key,
  inun_id integer not null unique,
  payload jsonb
);

create table public.institution_providers_json (
  id text primary key,
  provider_id text not null unique,
  payload jsonb
);

create table public.matched_schools (
  id text primary key default gen_random_uuid(),
  supabase_id text not null references public.users on delete cascade,
  inun_id bigint,
  provider_id text,
  revealed boolean default false,
  revealed_at timestamptz,
  saved boolean default false,
  dismissed boolean default false,
  react_reason json,
  why_you_matched json,
  created_at timestamptz default now(),
  updated_at timestamptz default now()
);

create table public.saved_schools (
  id text primary key default gen_random_uuid(),
  supabase_id text not null references public.users on delete cascade,
  inun_id bigint,
  provider_id text,
  deleted boolean not null default false,
  source text not null,
  notes text,
  reasons json,
  price_prediction_range text,
  score smallint,
  application_status jsonb,
  why_you_matched json,
  created_at timestamptz not null default now(),
  updated_at timestamptz not null default now()
);

create table public.matching_queue (
  id text primary key default gen_random_uuid(),
  supabase_id text not null references public.users on delete cascade,
  request_type text not null check (request_type in ('recs', 'prompts')),
  status text default 'pending',
  parameters jsonb,
  priority integer,
  created_at timestamptz default now(),
  updated_at timestamptz default now()
);

create table public.prompts_json (
  id text primary key,
  prompt_type text not null,
  prompt_id integer not null unique,
  prompt_key text not null unique,
  prompt_text text,
  tiko_hint text,
  lesson_strapi_document_id text,
  sponsored jsonb,
  domain text not null,
  primary_category text not null,
  categories jsonb,
  status text not null,
  legacy_category text,
  prompt_strapi_document_id text not null,
  prompt_payload jsonb,
  metadata jsonb,
  created_at timestamptz not null default now(),
  updated_at timestamptz
);

-- The schools and programmes that a prompt recommends, as one text: the same ones in another order are the same.
create function public.normalize_entity_ids(prompt_state jsonb) returns text
language sql immutable parallel safe
return (
  select coalesce(string_agg(id, ',' order by id collate "C"), '')
  from (
    select distinct jsonb_array_elements_text(
      case when jsonb_typeof(prompt_state -> 'entity_ids') = 'array' then prompt_state -> 'entity_ids' else '[]' end
    ) as id
  ) as entities
);

create table public.user_prompts (
  id text primary key default gen_random_uuid(),
  sort_order smallint not null,
  prompt_id integer not null,
  supabase_id text not null references public.users on delete cascade,
  user_response jsonb,
  prompt_telemetry jsonb,
  prompt_state jsonb,
  viewed boolean not null default false,
  reacted boolean not null default false,
  user_deleted boolean not null default false,
  created_at timestamptz not null default now(),
  updated_at timestamp default now(),
  normalized_entity_ids text not null generated always as (public.normalize_entity_ids(prompt_state)) stored,
  -- two devices may put the same prompt into the feed: the first one stays
  unique (prompt_id, supabase_id, normalized_entity_ids)
);

create table public.onboarding_questions (
  id text primary key,
  question_key varchar not null unique,
  question_text text not null,
  question_type varchar not null,
  sort_order integer not null,
  is_active boolean,
  default_next_question_id text,
  why_asking text,
  group_code_json jsonb not null,
  created_at timestamptz default now(),
  updated_at timestamptz default now()
);

create table public.onboarding_question_transitions (
  id text primary key,
  from_question_id text not null,
  answer_value text,
  to_question_id text,
  created_at timestamptz default now(),
  updated_at timestamptz default now()
);

create table public.user_onboarding_answers (
  id text primary key default gen_random_uuid(),
  supabase_id text not null references public.users on delete cascade,
  question_id text,
  answer_value jsonb not null,
  answered_at timestamptz default now(),
  created_at timestamptz default now(),
  updated_at timestamptz default now()
);

create table public.user_global_progress (
  id text primary key default gen_random_uuid(),
  -- a phone that has waited too long for its first sync makes a second row: this one stays
  supabase_id text not null unique references public.users on delete cascade,
  progress jsonb not null default '{}',
  created_at timestamptz not null default now(),
  updated_at timestamptz not null default now()
);

create table public.user_profile_share (
  id text primary key default gen_random_uuid(),
  supabase_id text not null references public.users on delete cascade,
  status text not null default 'pending',
  selected_options_json jsonb not null,
  url text,
  created_at timestamptz not null default now(),
  updated_at timestamptz default now()
);

create table public.checklists (
  id text primary key,
  checklist_id text not null unique,
  strapi_document_id text not null,
  title text not null,
  description text not null,
  expiration_date timestamp,
  status text not null,
  segment jsonb,
  app_portal jsonb,
  tasks jsonb,
  payload jsonb not null,
  created_at timestamp default now(),
  updated_at timestamp default now()
);

create table public.user_checklists (
  id text primary key default gen_random_uuid(),
  supabase_id text not null references public.users on delete cascade,
  checklist_id text not null,
  task_status jsonb not null,
  checklist_started_at timestamptz,
  checklist_completed_at timestamptz,
  created_at timestamptz default now(),
  updated_at timestamptz default now()
);

create table public.application_requirements_json (
  id text primary key,
  requirement_id text not null,
  strapi_document_id text not null,
  inun_id integer not null,
  forschool text not null,
  status text not null,
  payload jsonb not null,
  supplemental_essays jsonb,
  nested_portal_essays jsonb,
  enrollment_year integer not null,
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
  created_at timestamptz not null default now(),
  updated_at timestamptz not null default now()
);

create table public.user_checkin_answers (
  id text primary key default gen_random_uuid(),
  supabase_id text not null references public.users on delete cascade,
  strapi_document_id text not null,
  answer_value jsonb not null,
  answered_at timestamptz,
  created_at timestamptz default now(),
  updated_at timestamptz default now()
);

create table public.games (
  id text primary key,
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

create table public.fast_track_submissions (
  id text primary key default gen_random_uuid(),
  supabase_id text not null references public.users on delete cascade,
  inun_id bigint not null,
  first_name text not null,
  last_name text not null,
  dob text,
  phone text not null,
  email text,
  gpa_numerator text not null,
  gpa_denominator text not null,
  information_consent boolean not null,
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
  status text not null,
  parent_email text,
  created_at timestamptz not null default now(),
  updated_at timestamptz not null default now()
);

create index on public.matched_schools (supabase_id);
create index on public.saved_schools (supabase_id);
create index on public.matching_queue (supabase_id);
create index on public.user_prompts (supabase_id);
create index on public.user_onboarding_answers (supabase_id);
create index on public.user_profile_share (supabase_id);
create index on public.user_checklists (supabase_id);
create index on public.user_checkin_answers (supabase_id);
create index on public.fast_track_submissions (supabase_id);
create index on public.application_requirements_json (inun_id);

-- Everybody who signs up has a profile from the first moment on; it goes with the account.
create function public.follow_account() returns trigger
language plpgsql security definer set search_path = ''
as $$
begin
  if tg_op = 'DELETE' then
    delete from public.users where id = old.id::text;
  else
    insert into public.users (id, email, phone)
    values (new.id::text, nullif(new.email, ''), '+' || nullif(new.phone, ''))
    on conflict do nothing;
  end if;
  return null;
end
$$;
create trigger follow_account after insert or delete on auth.users
  for each row execute function public.follow_account();

-- Sign-in asks for the questions before the phone has its copy, and under this name.
create schema novari;
create view novari.onboarding_questions with (security_invoker = true) as select * from public.onboarding_questions;
