import type { UnistylesVariants } from 'react-native-unistyles';
import { selectVariants, type VariantSheet } from './selectVariants';

/**
 * `selectVariants` for one sheet that computes each selection once: a phone parses the whole sheet for it, too slow
 * for every text of a list. Only for sheets that read nothing of the screen, which may turn or change its insets.
 */
export function rememberVariants<Sheet extends VariantSheet>(sheet: Sheet) {
  const remembered = new Map<string, Sheet>();

  return (selection: UnistylesVariants<Sheet>): Sheet => {
    const key = JSON.stringify(selection);
    const styles = remembered.get(key) ?? selectVariants(sheet, selection);
    remembered.set(key, styles);
    return styles;
  };
}
