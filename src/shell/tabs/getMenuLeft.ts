import { lightTheme } from '@/design/theme/lightTheme';

export const MENU_WIDTH = 150;

/** Centres a menu over its tab as far as the screen's edges allow. */
export function getMenuLeft(tab: { x: number; width: number }, screenWidth: number): number {
  const margin = lightTheme.spacing.xs;
  const centred = tab.x + tab.width / 2 - MENU_WIDTH / 2;
  return Math.min(Math.max(centred, margin), screenWidth - MENU_WIDTH - margin);
}
