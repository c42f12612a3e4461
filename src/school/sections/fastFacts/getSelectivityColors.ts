/*
 * Turns an acceptance rate into a label and a pair of colours. A shared service sorts the rate
 * into a class, and the class picks its entry from a table built once from the light theme.
 */
import { lightTheme } from '@/design/theme/lightTheme';
import { getSchoolSelectivityClassByAcceptanceRate, type SelectivityClass } from '@/services/schools/schoolSelectivity';

const { brand, error, warning, success } = lightTheme.colors;
const red = { baseColor: error[500], lightColor: error[200] };
const yellow = { baseColor: warning[500], lightColor: warning[200] };
const green = { baseColor: success[500], lightColor: success[200] };

/**
 * Keyed by SelectivityClass, so a class added there doesn't compile until it has a band here.
 * Neighbouring bands may share a colour, and then only the label tells them apart.
 */
const bands: Record<SelectivityClass, { baseColor: string; lightColor: string; label: string }> = {
  veryLow: { ...red, label: 'highly-selective' },
  low: { ...yellow, label: 'very-selective' },
  medium: { ...yellow, label: 'selective' },
  high: { ...green, label: 'less-selective' },
  veryHigh: { ...green, label: 'non-selective' },
};
const noBand = { baseColor: brand.boldPurple, lightColor: brand.lightPurple, label: null };

/** How hard it is to be accepted, in words and colours. What is no rate has neither. */
export function getSelectivityColors(acceptanceRate: number) {
  // A rate outside the classes, such as 1.2, falls through to purple with a null label.
  const selectivity = getSchoolSelectivityClassByAcceptanceRate(acceptanceRate);
  return selectivity ? bands[selectivity] : noBand;
}
