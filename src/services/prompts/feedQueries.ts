// CROSS JOIN: SQLite would start with every prompt that there is, and the student has met few of them
const published = `FROM user_prompts CROSS JOIN prompts_json AS definition ON definition.prompt_id = user_prompts.prompt_id
  WHERE definition.status = 'PUBLISHED'`;
const fromFeed = `${published} ORDER BY user_prompts.sort_order, user_prompts.created_at, user_prompts.prompt_id`;

const own = [
  'id',
  'sort_order',
  'prompt_id',
  'user_response',
  'prompt_telemetry',
  'viewed',
  'reacted',
  'user_deleted',
  'prompt_state',
  'created_at',
  'updated_at',
];
const defined = [
  'prompt_key',
  'prompt_text',
  'prompt_type',
  'sponsored',
  'tiko_hint',
  'lesson_strapi_document_id',
  'domain',
  'primary_category',
  'categories',
  'status',
  'prompt_payload',
  'metadata',
  'prompt_strapi_document_id',
];
const columns = [...own.map((name) => `user_prompts.${name}`), ...defined.map((name) => `definition.${name}`)];

/** Every card of the student's feed, answered ones too. */
export const feed = `SELECT ${columns.join(', ')} ${fromFeed}`;

/** Single cards of the feed, by a JSON list of their ids. */
export const feedCards = `SELECT ${columns.join(', ')} ${published} AND user_prompts.id IN (SELECT value FROM json_each(?))`;

/** Only which cards there are and in what order: a fraction of the work. */
export const feedOrder = `SELECT user_prompts.id ${fromFeed}`;

const listed = [
  'user_prompts.id',
  'user_prompts.prompt_id',
  'user_prompts.user_response',
  'user_prompts.viewed',
  'user_prompts.created_at',
  'definition.prompt_text',
  'definition.prompt_type',
  'definition.lesson_strapi_document_id',
  'definition.domain',
  'definition.primary_category',
];

/** The same cards, with no more of their content than their picture: thousands are read in a moment. */
export const feedList = `SELECT ${listed.join(', ')},
  iif(json_valid(definition.prompt_payload), json_object('remote_media_url', coalesce(
    definition.prompt_payload ->> '$.remote_media_url', definition.prompt_payload ->> '$.media.media_file.url'
  )), NULL) AS prompt_payload ${fromFeed}`;
