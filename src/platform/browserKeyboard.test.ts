/*
 * Checks the rule that decides from focus, field and press whether the keyboard counts as open.
 */
import { expect, test } from 'vitest';
import { isKeyboardOpen } from './browserKeyboard.web';

// Some rows differ in a single value: with nothing focused and the field shown, `isPressed` alone
// decides between open and closed.
test.each([
  { when: 'typing', focused: 'text field', isFieldShown: true, isPressed: false, isOpen: true },
  { when: 'pressing a button beside the field', focused: 'nothing', isFieldShown: true, isPressed: true, isOpen: true },
  {
    when: 'a button beside the field has the focus',
    focused: 'control',
    isFieldShown: true,
    isPressed: false,
    isOpen: true,
  },
  {
    when: 'the page was pressed beside the field',
    focused: 'nothing',
    isFieldShown: true,
    isPressed: false,
    isOpen: false,
  },
  { when: 'a button led to another screen', focused: 'control', isFieldShown: false, isPressed: false, isOpen: false },
  {
    when: 'pressing before any field was focused',
    focused: 'control',
    isFieldShown: false,
    isPressed: true,
    isOpen: false,
  },
] as const)('$when: open is $isOpen', ({ isOpen, when: _when, ...state }) => {
  // `when` only names the case, so it is taken out and `state` holds just the three inputs.
  expect(isKeyboardOpen(state)).toBe(isOpen);
});
