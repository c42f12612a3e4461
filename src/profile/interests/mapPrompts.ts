import type { ReactionType } from '@/services/prompts/ReactionType';
import type { ListedPrompt } from '@/services/prompts/UserPrompt';

/** A picture, video or career of the student's feed, as a row of "My interests". */
export type InterestRow = {
  promptId: number;
  title: string;
  isVideo: boolean;
  /** Address of the picture or video. */
  media?: string;
  category: string;
  reaction?: ReactionType;
  domain: string;
  /** When the card entered the feed. */
  date: string | null;
  user_prompt_uuid: string;
  lesson_strapi_document_id: string;
  prompt_type: InterestType;
  viewed: boolean;
};

const interestTypes = ['image', 'video', 'career'] as const;
type InterestType = (typeof interestTypes)[number];

type Payload = { remote_media_url?: string; media?: { media_file?: { url?: string } | null } | null } | null;

/** The cards that show an interest: questions, quizzes, games and recommendations are none. */
export function mapPrompts(prompts: readonly ListedPrompt[] = []): InterestRow[] {
  return prompts.flatMap((prompt) => {
    const type = interestTypes.find((name) => name === prompt.prompt_type);
    if (!type) return [];
    const payload = prompt.prompt_payload as Payload;
    const response = prompt.user_response;
    return {
      promptId: prompt.prompt_id,
      title: prompt.prompt_text ?? '',
      isVideo: type === 'video',
      media: payload?.remote_media_url ?? payload?.media?.media_file?.url,
      category: prompt.primary_category,
      reaction: (response && 'reaction' in response && response.reaction) || undefined,
      domain: prompt.domain ?? '',
      date: prompt.created_at,
      user_prompt_uuid: prompt.user_prompt_uuid,
      lesson_strapi_document_id: prompt.lesson_strapi_document_id ?? '',
      prompt_type: type,
      viewed: prompt.viewed ?? false,
    };
  });
}
