/*
 * Checks the words and the link that getCallToAction gives for a table of prompts. Each row states
 * only the fields it is about, and null stands for a card without a button.
 */
import { expect, test, vi } from 'vitest';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import { getCallToAction } from './callToAction';

// callToAction.ts imports this module on loading, though getCallToAction doesn't call it. Vitest
// hoists the mock above the imports, so the real one isn't loaded.
vi.mock('@/core/utils/openEditorLink', () => ({ openEditorLink: vi.fn() }));

/**
 * The slash in the id is there to be escaped: 12/x has to come out as 12%2Fx, or it would split
 * the path.
 */
const sponsor = (entity_type: string) => ({ sponsored: true, entity_id: '12/x', entity_type });
const payload = (cta: object) => ({ media: { cta } });

test.each<{ is: string; prompt: Partial<UserPrompt>; opens: [string, string] | null }>([
  { is: 'a picture with a lesson', prompt: { lesson_strapi_document_id: 'abc' }, opens: ['See more', '/lesson/abc'] },
  { is: 'a picture with nothing behind it', prompt: {}, opens: null },
  {
    is: 'a school with words of its own',
    prompt: { sponsored: sponsor('school'), prompt_payload: payload({ display_text: 'Come by' }) },
    opens: ['Come by', '/school/12%2Fx'],
  },
  {
    is: 'a film of a provider, whose words are for pictures',
    prompt: {
      prompt_type: 'video',
      sponsored: sponsor('institution'),
      prompt_payload: payload({ display_text: 'Come by' }),
    },
    opens: ['View program', '/institution/12%2Fx'],
  },
  {
    is: 'a career with a lesson',
    prompt: { prompt_type: 'career', lesson_strapi_document_id: 'abc' },
    opens: ["What's this?", '/lesson/abc'],
  },
  {
    is: 'another sponsor, whose address asks something already',
    prompt: { sponsored: sponsor('club'), prompt_payload: payload({ url: 'https://club.test/?from=app' }) },
    opens: ['See more', 'https://club.test/?from=app&schoolName=12%2Fx'],
  },
  { is: 'another sponsor without an address', prompt: { sponsored: sponsor('club') }, opens: null },
])('the button on $is', ({ prompt, opens }) => {
  // The row is spread last, so its fields win; one that names no prompt_type is tested as a
  // picture.
  const action = getCallToAction({
    prompt_type: 'image',
    prompt_payload: null,
    sponsored: null,
    lesson_strapi_document_id: null,
    ...prompt,
  });
  // A null action passes through && unchanged and is compared with null itself.
  expect(action && [action.text, action.link]).toEqual(opens);
});
