/** What the back end can be asked to match anew. */
export const TriggerTypeEnum = { RECS: 'recs', PROMPTS: 'prompts' } as const;
export type TriggerTypeEnum = (typeof TriggerTypeEnum)[keyof typeof TriggerTypeEnum];
