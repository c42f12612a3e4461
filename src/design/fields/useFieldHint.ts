import { useId } from 'react';

/** Ties the line under a text field to the field, so that a screen reader reads both: an id for the line, props for the field. */
export function useFieldHint(hint: string | undefined, isInvalid: boolean) {
  const hintId = useId();
  // only a browser knows the last two; a phone reads the hint itself
  const hintProps = {
    accessibilityHint: hint,
    'aria-invalid': isInvalid,
    'aria-describedby': hint ? hintId : undefined,
  };
  return { hintId, hintProps };
}
