import type { UnistylesVariants } from 'react-native-unistyles';
import { selectVariants, type VariantSheet } from './selectVariants';

/** Draws with the styles that `sheet` has under a selection: another component's look on a view of one's own. */
export function withVariants<Sheet extends VariantSheet, Result>(
  sheet: Sheet,
  selection: UnistylesVariants<Sheet>,
  render: (styles: Sheet) => Result,
): Result {
  return selectVariants(sheet, selection, render);
}
