import type { UserPrompt } from '@/services/prompts/UserPrompt';

type QuizSchool = { inun_id?: number | string | null; name?: string | null };

/** Whose quiz a card is about. */
export const readQuizSchool = ({ prompt_payload }: Pick<UserPrompt, 'prompt_payload'>) =>
  (prompt_payload as { school?: QuizSchool | null } | null)?.school;

/** The school's first quiz. */
export const getQuizParams = (inunId: number | string) =>
  ({ entityId: Number(inunId), game_sequence_key: 0, source_type: 'zadezud' }) as const;
