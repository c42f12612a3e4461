import { config } from '@/core/settings/config';

/** The one prompt to which the cards of all recommendations belong. */
export const recPromptTemplateKey = config.channel === 'production' ? 'rec_prompt' : 'dev_poc_rec_prompt';

export const findRecPromptTemplate = 'SELECT prompt_id FROM prompts_json WHERE prompt_key = ? LIMIT 1';

/**
 * Ids of the schools and providers that have a card in the feed. A card whose state is damaged names none, and is no
 * reason to keep back every further recommendation.
 */
export const recommendedEntities = `SELECT CAST(entity.value AS TEXT) AS entity_id
  FROM user_prompts, json_each(CASE WHEN json_valid(prompt_state) THEN prompt_state END, '$.entity_ids') AS entity
  WHERE prompt_id = (${findRecPromptTemplate})`;
