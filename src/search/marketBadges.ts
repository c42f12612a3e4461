/*
 * Maps the wording of a career's outlook to the text, color and arrow of its badge. Keys must
 * match exactly, case included; get gives undefined for any other wording. Medium and small growth
 * differ only in color.
 */
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import { lightTheme } from '@/design/theme/lightTheme';

const { success, warning, neutrals, error } = lightTheme.colors;

/**
 * Icon is the component itself and not an element, so whoever draws the badge sets its size.
 */
type Market = { text: string; color: string; Icon: Icon; isBold?: boolean };

/** How the search tells the future of a career. */
export const jobMarkets = new Map<string, Market>([
  ['high growth', { text: 'Job market surge', color: success[500], Icon: IconIndex.v2.ArrowUp, isBold: true }],
  ['medium growth', { text: 'Job market growth', color: success[500], Icon: IconIndex.v2.ArrowUpRight }],
  ['small growth', { text: 'Job market growth', color: warning[500], Icon: IconIndex.v2.ArrowUpRight }],
  ['no future change', { text: 'Job market steady', color: neutrals[600], Icon: IconIndex.v2.ArrowRight }],
  ['future decline', { text: 'Job market decline', color: error[900], Icon: IconIndex.v2.ArrowDownRight }],
]);
