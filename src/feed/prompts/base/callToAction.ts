/*
 * Decides whether a card has a button, what it says and what a press does. getCallToAction works
 * out words and link without side effects; getCallToActionProps turns them into props whose press
 * handler opens the link, reports the event and then tells the caller.
 */
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { openEditorLink } from '@/core/utils/openEditorLink';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import { readMediaPayload } from './mediaPayload';

type Prompt = Pick<UserPrompt, 'prompt_type' | 'prompt_payload' | 'sponsored' | 'lesson_strapi_document_id'>;

/** What the button under the reactions says and opens; null when there is nothing to open. */
export function getCallToAction(prompt: Prompt): { text: string; link: string } | null {
  const { sponsored, prompt_type } = prompt;
  const { display_text, url } = readMediaPayload(prompt).media?.cta ?? {};
  // A sponsor shuts out the lesson: if it yields no link there is no button, even when the prompt
  // has a lesson.
  const link = sponsored ? getSponsorLink(sponsored, url) : getLessonLink(prompt);
  if (!link) return null;

  const texts: Record<string, string | undefined> = { school: 'View school', institution: 'View program' };
  // The sponsor's kind goes before the prompt's: a career sponsored by a school says "View
  // school", one without a sponsor "What's this?".
  const usual = texts[sponsored?.entity_type ?? ''] ?? (prompt_type === 'career' ? "What's this?" : 'See more');
  // An editor's words win except on videos; null or empty words give way to the usual ones.
  return { text: (prompt_type !== 'video' && display_text) || usual, link };
}

function getLessonLink({ lesson_strapi_document_id: id }: Prompt): string | null {
  return id ? `/lesson/${encodeURIComponent(id)}` : null;
}

function getSponsorLink({ entity_type, entity_id }: NonNullable<Prompt['sponsored']>, url?: string | null) {
  const id = encodeURIComponent(entity_id);
  // An empty id is returned as it is, and the caller takes that for no link.
  if (entity_type === 'school') return id && `/school/${id}`;
  if (entity_type === 'institution') return id && `/institution/${id}`;
  return url ? `${url}${url.includes('?') ? '&' : '?'}schoolName=${id}` : null;
}

/** For the button; nothing when there is no button. */
export function getCallToActionProps(prompt: UserPrompt, onOpened?: () => void) {
  const action = getCallToAction(prompt);
  // An empty object leaves both props undefined, so text and handler come together or not at all.
  if (!action) return {};
  const { prompt_id, prompt_text, prompt_type, sponsored } = prompt;
  return {
    ctaText: action.text,
    ctaPress: () => {
      openEditorLink(action.link);
      // campaigns don't count the lessons behind careers
      if (sponsored || prompt_type !== 'career') {
        BrazeCustomEvents.lessonOpened({
          promptID: prompt_id,
          promptTitle: prompt_text ?? '',
          source: 'prompt',
          type: prompt_type,
          cta: action.text,
        });
      }
      onOpened?.();
    },
  };
}
