import { config } from '@/core/settings/config';

/** The one prompt to which the cards of all recommendations belong. */
export const recPromptTemplateKey = config.channel === 'production' ? 'rec_prompt' : 'dev_poc_rec_prompt';

export const findRecPromptTemplate = 'SELECT prompt_id FROM prompts_json WHERE prompt_key = ? LIMIT 1';
