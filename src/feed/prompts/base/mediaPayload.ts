import type { UserPrompt } from '@/services/prompts/UserPrompt';

/** What a picture, a film and a career have in common. Editors may leave out any of it. */
export type MediaPayload = {
  /** Wins over the file. */
  remote_media_url?: string | null;
  media?: {
    media_file?: { url?: string | null } | null;
    sub_title?: string | null;
    cta?: { display_text?: string | null; url?: string | null } | null;
  } | null;
  prompt_markdown?: string | null;
};

export const readMediaPayload = ({ prompt_payload }: Pick<UserPrompt, 'prompt_payload'>) =>
  (prompt_payload ?? {}) as MediaPayload;

export function getMediaAddress(prompt: Pick<UserPrompt, 'prompt_payload'>): string | null {
  const { remote_media_url, media } = readMediaPayload(prompt);
  return remote_media_url || media?.media_file?.url || null;
}
