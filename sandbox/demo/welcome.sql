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
  FROM checklists;
  RETURN NULL;
END $$;

CREATE OR REPLACE TRIGGER welcome_student AFTER INSERT ON auth.users
  FOR EACH ROW EXECUTE FUNCTION sandbox.welcome_student();
