/*
 * Nothing vibrates in a browser: each call is handed to report by its name, an impact with its
 * strength.
 */
import type { Haptics } from './haptics.types';
import { report } from './report.web';

export const haptics: Haptics = {
  selection: () => report('haptics', 'selection'),
  impact: (strength) => report('haptics', 'impact', { strength }),
  success: () => report('haptics', 'success'),
  warning: () => report('haptics', 'warning'),
  error: () => report('haptics', 'error'),
};
