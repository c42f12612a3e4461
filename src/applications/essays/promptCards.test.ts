/*
 * Checks how an essay's condition is worded and how a portal's prompts are found by name.
 */
import { expect, test } from 'vitest';
import type { ApplicationRequirementsResult } from '@/services/applications/ApplicationRequirementsResult';
import { getPortalPrompts, toCondition } from './promptCards';

// The second case needs both steps of the split: first between "d" and "F", then at "_" and "-".
test.each([
  {
    essay: { requirement_type: 'conditional', condition_detail: 'for scholarships' },
    text: 'Conditional (for scholarships)',
  },
  { essay: { requirement_type: 'requiredFor_some-majors', condition_detail: null }, text: 'Required For Some Majors' },
  { essay: {}, text: '' },
])('when an essay is needed: "$text"', ({ essay, text }) => {
  expect(toCondition(essay)).toBe(text);
});

// The first school has null for its portals and the second lists the wanted one last, so the
// search has to cross both.
test('the prompts of a portal that is only the second one of a school', () => {
  const portal = (portal_name: string, id: number) => ({ portal_name, application_essays: [{ id, prompt: 'Why?' }] });
  const requirements = {
    ApplicationRequirementsData: [
      { nested_portal_essays: null },
      { nested_portal_essays: [portal('Common App', 1), portal('State Apply', 2)] },
    ],
  } as unknown as ApplicationRequirementsResult;
  // The sample has no word_count and no requirement_type, hence 0 and an empty condition.
  expect(getPortalPrompts(requirements, 'State Apply')).toEqual([
    { id: '2', essay_type: 'State Apply', description: 'Why?', wordCount: 0, condition: '' },
  ]);
  expect(getPortalPrompts(requirements, 'Other')).toEqual([]);
});
