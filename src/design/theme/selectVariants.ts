import type { UnistylesVariants } from 'react-native-unistyles';

// biome-ignore lint/suspicious/noExplicitAny: every sheet has its own variant groups; `UnistylesVariants` reads them
export type VariantSheet = { useVariants: (selection: any) => void };

/** The styles of `sheet` under a selection of its variants, or what `map` makes of them. */
export function selectVariants<Sheet extends VariantSheet>(sheet: Sheet, selection: UnistylesVariants<Sheet>): Sheet;
export function selectVariants<Sheet extends VariantSheet, Result>(
  sheet: Sheet,
  selection: UnistylesVariants<Sheet>,
  map: (styles: Sheet) => Result,
): Result;
export function selectVariants<Sheet extends VariantSheet, Result>(
  sheet: Sheet,
  selection: UnistylesVariants<Sheet>,
  map?: (styles: Sheet) => Result,
): Sheet | Result {
  // biome-ignore lint/correctness/useHookAtTopLevel: it holds no state and returns the styles, whatever its type says
  const styles = sheet.useVariants(selection) as unknown as Sheet;
  return map ? map(styles) : styles;
}
