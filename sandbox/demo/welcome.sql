-- What waits for everybody who signs up: a feed, a progress row with all its counters and the checklists.
CREATE OR REPLACE FUNCTION sandbox.welcome_student() RETURNS trigger LANGUAGE plpgsql SECURITY DEFINER SET search_path = public AS $$
BEGIN
  INSERT INTO user_global_progress (id, supabase_id, progress)
  SELECT gen_random_uuid(), NEW.id, jsonb_object_agg(counter, 0) FROM unnest(ARRAY[
    'prompts_swiped', 'recs_reactioned', 'lessons_opened', 'interests_viewed', 'account_settings_viewed',
    'saved_school_viewed', 'quiz_taken', 'referral_seen', 'highlights_clicked', 'list_customized', 'deadline_set',
    'schools_saved']) AS counter;

  INSERT INTO user_prompts (id, supabase_id, prompt_id, sort_order)
  SELECT gen_random_uuid(), NEW.id, prompt_id, row_number() OVER (ORDER BY prompt_id) FROM prompts_json
  WHERE status = 'PUBLISHED' AND prompt_type <> 'rec-prompt' ORDER BY prompt_id LIMIT 45;

  INSERT INTO user_checklists (id, supabase_id, checklist_id, task_status)
  SELECT gen_random_uuid(), NEW.id, checklist_id, coalesce(
    (SELECT jsonb_object_agg(task ->> 'task_id', jsonb_build_object('completed', false, 'completed_at', null, 'order', place))
     FROM jsonb_array_elements(tasks) WITH ORDINALITY AS t (task, place)), '{}')
  FROM checklists WHERE checklist_id !~ '-\d{4}$';
  PERFORM sandbox.sort_into_class(NEW.id::text);
  RETURN NULL;
END $$;

-- Checklists and deadlines fit the year in which a student graduates, as far as it is known. Each class after the first one
-- has checklists of its own, named after its year.
CREATE OR REPLACE FUNCTION sandbox.sort_into_class(student text) RETURNS void LANGUAGE sql SECURITY DEFINER SET search_path = public AS $$
  WITH known AS (SELECT min(enrollment_year) AS first, max(enrollment_year) AS last FROM application_requirements_json),
  answer AS (
    SELECT (answer_value ->> 'answer')::int AS year FROM user_onboarding_answers a JOIN onboarding_questions q ON q.id = a.question_id
    WHERE supabase_id = student AND question_key = 'graduation_year' AND answer_value ->> 'answer' ~ '^\d{4}$'
    ORDER BY answered_at DESC LIMIT 1)
  UPDATE users SET class_year = (SELECT least(last, greatest(first, (SELECT year FROM answer))) FROM known) WHERE id = student;

  UPDATE user_checklists SET checklist_id = own FROM (
    SELECT id AS row_id, regexp_replace(checklist_id, '-\d{4}$', '') || CASE
      WHEN (SELECT class_year FROM users WHERE users.id = student) > (SELECT min(enrollment_year) FROM application_requirements_json)
      THEN '-' || (SELECT class_year FROM users WHERE users.id = student) ELSE '' END AS own
    FROM user_checklists WHERE supabase_id = student) AS sorted
  WHERE id = row_id AND checklist_id <> own AND EXISTS (SELECT 1 FROM checklists WHERE checklist_id = own);
$$;

CREATE OR REPLACE FUNCTION sandbox.follow_answer() RETURNS trigger LANGUAGE plpgsql SECURITY DEFINER SET search_path = public AS $$
BEGIN
  IF EXISTS (SELECT 1 FROM onboarding_questions WHERE id = NEW.question_id AND question_key = 'graduation_year') THEN
    PERFORM sandbox.sort_into_class(NEW.supabase_id);
  END IF;
  RETURN NULL;
END $$;

CREATE OR REPLACE TRIGGER follow_answer AFTER INSERT OR UPDATE ON user_onboarding_answers
  FOR EACH ROW EXECUTE FUNCTION sandbox.follow_answer();

-- with the catalogue the years move on
SELECT sandbox.sort_into_class(id) FROM users;

CREATE OR REPLACE TRIGGER welcome_student AFTER INSERT ON auth.users
  FOR EACH ROW EXECUTE FUNCTION sandbox.welcome_student();
