import { lightTheme } from '@/design/theme/lightTheme';

const { success, warning, error } = lightTheme.colors;

/** Colours a percentage: green from the first bound on, then light yellow, orange, and red below the last. */
export function getGaugeTint(percentage: number, [good, fair, poor]: readonly [number, number, number]): string {
  if (percentage >= good) return success[500];
  if (percentage >= fair) return warning[200];
  return percentage >= poor ? warning[500] : error[500];
}

/** Of graduation and of satisfaction with the job. */
export const HIGH_BOUNDS = [80, 60, 40] as const;
export const METRIC_BOUNDS = [70, 50, 30] as const;
