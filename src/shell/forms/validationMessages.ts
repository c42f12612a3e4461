import { z } from 'zod';

type Issue = Parameters<z.core.$ZodErrorMap>[0];

/** The app's words for a broken rule; undefined leaves the library's own. A field's own message wins over both. */
function getMessage(issue: Issue): string | undefined {
  switch (issue.code) {
    case 'too_small':
      if (issue.origin === 'string') {
        return Number(issue.minimum) === 1 ? 'Required' : `Must be at least ${issue.minimum} characters`;
      }
      return issue.origin === 'array' ? `Must contain at least ${issue.minimum} items` : undefined;
    case 'too_big':
      if (issue.origin === 'string') return `Must be at most ${issue.maximum} characters`;
      return issue.origin === 'array' ? `Must contain at most ${issue.maximum} items` : undefined;
    case 'invalid_format':
      return issue.format === 'email' ? 'Invalid email address' : undefined;
    case 'invalid_type':
      return 'This field is required';
    default:
      return undefined;
  }
}

export const validationMessages = {
  /** Once, before the first form is checked. */
  configure: (): void => {
    z.config({ customError: getMessage });
  },
};
