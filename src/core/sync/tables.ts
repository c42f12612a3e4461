/** A column's type in the back end's Postgres; "!" after it: never null there. */
export type BackEndType =
  | 'bigint'
  | 'integer'
  | 'smallint'
  | 'numeric'
  | 'boolean'
  | 'text'
  | 'character varying'
  | 'uuid'
  | 'json'
  | 'jsonb'
  | 'date'
  | 'timestamp with time zone'
  | 'timestamp without time zone';
/**
 * Each of the thirteen types, with or without one "!" at the end, so a misspelled type doesn't
 * compile. `describe` in `columnDescriptors.ts` takes the two parts apart again: 'bigint!' becomes
 * the type 'bigint' with `is_nullable` 'NO', plain 'bigint' the same type with 'YES'. The mark
 * speaks of the back end only and isn't a promise about local rows: the tests insert into
 * `saved_schools` with just an id and notes, although `supabase_id` is declared 'uuid!'. For the
 * same reason a query with an outer join has to loosen it, as `savedSchoolsSchema` does for all
 * its columns.
 */
export type ColumnDeclaration = BackEndType | `${BackEndType}!`;

/**
 * The shape that each entry of `tables` is checked against. The check stops at the shape:
 * `indexes` and `merged` hold plain strings, so a column misspelled there still compiles and has
 * to be compared with `columns` by eye. An `id` among the columns would replace the one that
 * `describeTable` puts in front. `localOnly` also decides what a sign-out leaves: a note in
 * `local_essay_notes` never enters the upload queue, so it doesn't count as a waiting change, and
 * `System.empty` with `keepsOwn` spares it while the synced tables are cleared.
 */
type TableDeclaration = {
  /** In order; `id` is left out, every table has it as text. */
  columns: Record<string, ColumnDeclaration>;
  /** Name of an index → its columns. */
  indexes?: Record<string, string[]>;
  /** JSON columns with many entries, of which two devices may change different ones: an upload leaves the others alone. */
  merged?: string[];
  /** Stays on this device: never filled by the sync service, never uploaded. */
  localOnly?: boolean;
};

/**
 * Every table of the local database, written down once: the local schema and the lists that type its rows both
 * come from here. Names are the back end's own: a new column has to stand in `sandbox/database/tables.sql` too.
 *
 * The engine makes each of them a view, so an upsert fails, the count of changed rows is always 0, and rows of
 * `UPDATE … RETURNING` come from `db.execute(…).array`, not from `getOptional`.
 */
export const tables = {
  users: {
    columns: {
      legacy_rds_id: 'integer',
      email: 'text',
      phone: 'text',
      first_name: 'text',
      last_name: 'text',
      full_name: 'text',
      dob: 'date',
      information_consent: 'boolean',
      sms_verification: 'boolean',
      user_type: 'text',
      referral_code: 'text',
      counselor_code: 'text',
      last_seen: 'timestamp with time zone',
      created_at: 'timestamp with time zone',
      updated_at: 'timestamp with time zone',
      deleted_at: 'timestamp with time zone',
    },
  },
  schools_json: {
    columns: { INUN_ID: 'integer', payload: 'jsonb' },
    indexes: { by_inun: ['INUN_ID'] },
  },
  institution_providers_json: {
    columns: { provider_id: 'text', payload: 'jsonb' },
  },
  matched_schools: {
    columns: {
      supabase_id: 'uuid!',
      inun_id: 'bigint',
      revealed: 'boolean',
      created_at: 'timestamp with time zone',
      updated_at: 'timestamp with time zone',
      dismissed: 'boolean',
      saved: 'boolean',
      revealed_at: 'timestamp with time zone',
      react_reason: 'json',
      why_you_matched: 'json',
      provider_id: 'text',
    },
    indexes: {
      by_user: ['supabase_id'],
      by_user_active: ['supabase_id', 'saved', 'dismissed'],
      by_user_school: ['supabase_id', 'inun_id'],
    },
  },
  saved_schools: {
    columns: {
      supabase_id: 'uuid!',
      inun_id: 'bigint',
      deleted: 'boolean!',
      source: 'text!',
      notes: 'text',
      reasons: 'json',
      price_prediction_range: 'text',
      created_at: 'timestamp with time zone!',
      updated_at: 'timestamp with time zone!',
      score: 'smallint',
      application_status: 'jsonb',
      why_you_matched: 'json',
      provider_id: 'text',
    },
    merged: ['application_status'],
    indexes: {
      by_user: ['supabase_id'],
      by_user_active: ['supabase_id', 'deleted'],
      by_user_school: ['supabase_id', 'inun_id'],
    },
  },
  matching_queue: {
    columns: {
      supabase_id: 'uuid!',
      request_type: 'text!',
      status: 'text',
      parameters: 'jsonb',
      priority: 'integer',
      created_at: 'timestamp with time zone',
      updated_at: 'timestamp with time zone',
    },
  },
  prompts_json: {
    columns: {
      prompt_type: 'text!',
      prompt_id: 'integer!',
      prompt_key: 'text!',
      prompt_text: 'text',
      tiko_hint: 'text',
      lesson_strapi_document_id: 'text',
      sponsored: 'jsonb',
      domain: 'text',
      primary_category: 'text!',
      categories: 'jsonb',
      status: 'text!',
      legacy_category: 'text',
      prompt_strapi_document_id: 'text!',
      prompt_payload: 'jsonb',
      metadata: 'jsonb',
      created_at: 'timestamp with time zone!',
      updated_at: 'timestamp with time zone',
    },
    indexes: { by_prompt: ['prompt_id'], by_key: ['prompt_key'] },
  },
  user_prompts: {
    columns: {
      sort_order: 'smallint!',
      prompt_id: 'integer!',
      supabase_id: 'uuid!',
      user_response: 'jsonb',
      prompt_telemetry: 'jsonb',
      prompt_state: 'jsonb',
      viewed: 'boolean!',
      reacted: 'boolean!',
      user_deleted: 'boolean!',
      created_at: 'timestamp with time zone!',
      updated_at: 'timestamp without time zone',
    },
    indexes: { by_user: ['supabase_id'], by_prompt: ['prompt_id'] },
  },
  onboarding_questions: {
    columns: {
      question_key: 'character varying!',
      question_text: 'text!',
      question_type: 'character varying!',
      sort_order: 'integer!',
      is_active: 'boolean',
      created_at: 'timestamp with time zone',
      updated_at: 'timestamp with time zone',
      default_next_question_id: 'uuid',
      why_asking: 'text',
      group_code_json: 'jsonb!',
    },
  },
  onboarding_question_transitions: {
    columns: {
      from_question_id: 'uuid!',
      answer_value: 'text',
      to_question_id: 'uuid',
      created_at: 'timestamp with time zone',
      updated_at: 'timestamp with time zone',
    },
  },
  user_onboarding_answers: {
    columns: {
      supabase_id: 'uuid!',
      question_id: 'uuid',
      answer_value: 'jsonb!',
      answered_at: 'timestamp with time zone',
      created_at: 'timestamp with time zone',
      updated_at: 'timestamp with time zone',
    },
    indexes: { by_user: ['supabase_id'], by_question: ['question_id'] },
  },
  user_global_progress: {
    columns: {
      supabase_id: 'uuid!',
      progress: 'jsonb!',
      created_at: 'timestamp with time zone!',
      updated_at: 'timestamp with time zone!',
    },
    merged: ['progress'],
  },
  user_profile_share: {
    columns: {
      supabase_id: 'uuid!',
      status: 'text!',
      selected_options_json: 'jsonb!',
      url: 'text',
      created_at: 'timestamp with time zone!',
      updated_at: 'timestamp with time zone',
    },
  },
  checklists: {
    columns: {
      checklist_id: 'text!',
      strapi_document_id: 'text!',
      title: 'text!',
      description: 'text!',
      expiration_date: 'timestamp without time zone',
      status: 'text!',
      segment: 'jsonb',
      app_portal: 'jsonb',
      tasks: 'jsonb',
      payload: 'jsonb!',
      created_at: 'timestamp without time zone',
      updated_at: 'timestamp without time zone',
    },
  },
  user_checklists: {
    columns: {
      supabase_id: 'uuid!',
      checklist_id: 'text!',
      task_status: 'jsonb!',
      checklist_started_at: 'timestamp with time zone',
      checklist_completed_at: 'timestamp with time zone',
      created_at: 'timestamp with time zone',
      updated_at: 'timestamp with time zone',
    },
    merged: ['task_status'],
  },
  application_requirements_json: {
    columns: {
      created_at: 'timestamp with time zone!',
      updated_at: 'timestamp with time zone!',
      requirement_id: 'text!',
      strapi_document_id: 'text!',
      inun_id: 'integer!',
      forschool: 'text!',
      status: 'text!',
      payload: 'jsonb!',
      supplemental_essays: 'jsonb',
      nested_portal_essays: 'jsonb',
      enrollment_year: 'integer!',
      essay_type: 'text',
      supplemental_count: 'integer',
      app_fee_domestic: 'integer',
      app_fee_international: 'integer',
      counselor_rec: 'boolean',
      teacher_rec_count: 'integer',
      interview: 'text',
      essay_optional: 'boolean',
      rolling_deadline: 'boolean',
      ea_1: 'date',
      ea_2: 'date',
      ed_1: 'date',
      ed_2: 'date',
      priority: 'date',
      regular_deadline: 'date',
      ea_1_dt: 'date',
      ea_2_dt: 'date',
      ed_1_dt: 'date',
      ed_2_dt: 'date',
      rd_dt: 'date',
      rolling_dt: 'date',
      priority_dt: 'date',
    },
  },
  local_essay_notes: {
    columns: { essay_id: 'integer', essay_type: 'text', note: 'text', note_saved_at: 'timestamp without time zone' },
    localOnly: true,
  },
  user_checkin_answers: {
    columns: {
      supabase_id: 'uuid!',
      strapi_document_id: 'text!',
      answer_value: 'jsonb!',
      answered_at: 'timestamp with time zone',
      created_at: 'timestamp with time zone',
      updated_at: 'timestamp with time zone',
    },
  },
  games: {
    columns: {
      source_type: 'text',
      source_document_id: 'text',
      strapi_document_id: 'text',
      title: 'text',
      subtitle: 'text',
      display_description: 'text',
      start_game_cta_text: 'text',
      branding: 'jsonb',
      game_content: 'jsonb',
      status: 'text',
      created_at: 'text',
      updated_at: 'text',
      entity_id: 'text',
      game_sequence_key: 'integer',
      background_settings: 'jsonb',
    },
  },
  fast_track_submissions: {
    columns: {
      supabase_id: 'uuid!',
      inun_id: 'bigint!',
      first_name: 'text!',
      last_name: 'text!',
      dob: 'text',
      phone: 'text!',
      email: 'text',
      gpa_numerator: 'text!',
      gpa_denominator: 'text!',
      information_consent: 'boolean!',
      mailing_address: 'text',
      email_address: 'text',
      city: 'text',
      state: 'text',
      zipcode: 'text',
      high_school_ceeb: 'text',
      total_years_math: 'text',
      total_years_science: 'text',
      total_years_language: 'text',
      fast_tracked_program: 'text',
      scholarship: 'text',
      status: 'text!',
      parent_email: 'text',
      created_at: 'timestamp with time zone!',
      updated_at: 'timestamp with time zone!',
    },
  },
} as const satisfies Record<string, TableDeclaration>;

/**
 * The names come from the keys, so a new table belongs to the union as soon as it is declared.
 * This works because `tables` is checked with `satisfies`; annotated as a Record with string keys,
 * it would make this type plain `string`, and a misspelled name given to `describeTable` would
 * compile. SQL texts are outside this check: after renaming a key, queries such as `SELECT id FROM
 * users` in `System.findOwner` have to be changed by hand. The tests also put each key into a
 * query without quotes, so it has to be a plain SQL name.
 */
export type TableName = keyof typeof tables;

/** A table's declaration by a name that may not be one of ours. */
export function findTable(name: string): TableDeclaration | undefined {
  // Only own keys count: a bare lookup of 'toString' would find the function that every object
  // inherits, while this gives undefined. 'saved_schools' gives its declaration, with `merged`
  // holding 'application_status'; 'Saved_Schools' gives undefined, since case matters. The cast is
  // needed because `hasOwn` doesn't narrow `name` for the compiler, and it holds only behind that
  // check. Returned as the general `TableDeclaration`, the result lets a caller ask any table for
  // `merged` or `localOnly`, which are undefined where not declared. It is the shared object
  // itself, not a copy, so callers must not change it.
  return Object.hasOwn(tables, name) ? tables[name as TableName] : undefined;
}
