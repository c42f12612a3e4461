-- What only the sandbox needs: notes of its services, and triggers that tell it of changes.

CREATE SCHEMA sandbox;

-- With it the session tokens are signed: they outlive a restart.
CREATE TABLE sandbox.signing_key (secret text NOT NULL);

-- The ends of phone numbers that nobody has, for the students of tests.
CREATE SEQUENCE sandbox.free_numbers MINVALUE 1000 MAXVALUE 9999 CYCLE;

CREATE TABLE sandbox.deadline_reminders (
  supabase_id uuid REFERENCES auth.users ON DELETE CASCADE,
  inun_id bigint,
  kind text,
  PRIMARY KEY (supabase_id, inun_id, kind)
);

CREATE TABLE sandbox.contact_requests (
  id bigserial PRIMARY KEY,
  supabase_id uuid REFERENCES auth.users ON DELETE CASCADE,
  subject text,
  message jsonb,
  created_at timestamptz DEFAULT now()
);

-- Each change of a synced row, until the sync service has read it. The tables' own rules say who may write them; the
-- note about it is the database's business.
CREATE UNLOGGED TABLE sandbox.changes (id bigserial PRIMARY KEY, table_name text, before jsonb, after jsonb);

CREATE FUNCTION sandbox.note_change() RETURNS trigger
LANGUAGE plpgsql SECURITY DEFINER SET search_path = ''
AS $$
BEGIN
  INSERT INTO sandbox.changes (table_name, before, after) VALUES (
    TG_TABLE_NAME,
    CASE WHEN TG_OP <> 'INSERT' THEN to_jsonb(OLD) END,
    CASE WHEN TG_OP <> 'DELETE' THEN to_jsonb(NEW) END
  );
  PERFORM pg_notify('changes', '');
  RETURN NULL;
END
$$;

-- Students ask for new matches and prompts, and for a document of their profile, by adding a row.
CREATE FUNCTION sandbox.tell_of_request() RETURNS trigger
LANGUAGE plpgsql
AS $$
BEGIN
  PERFORM pg_notify('requests', '');
  RETURN NULL;
END
$$;
CREATE TRIGGER tell_of_request AFTER INSERT ON public.matching_queue
  FOR EACH STATEMENT EXECUTE FUNCTION sandbox.tell_of_request();
CREATE TRIGGER tell_of_request AFTER INSERT ON public.user_profile_share
  FOR EACH STATEMENT EXECUTE FUNCTION sandbox.tell_of_request();
