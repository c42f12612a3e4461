import { lightTheme } from '@/design/theme/lightTheme';

/** Lengths in points. Offsets of the sheet count upwards from the tab bar's top edge, and are negative. */

/** The sheet's top edge when its offset is 0. */
export const SHEET_TOP_OFFSET = -30;
/** The share of the screen's height by which the sheet rises. */
export const SHEET_HEIGHT_RATIO = 0.7;
export const BACKPACK_HANDLE_HEIGHT = 54;
export const SHEET_COLLAPSED_POSITION = -5;
/** The share of its way above which a sheet that is let go opens. */
export const SHEET_DRAG_THRESHOLD = 0.45;
/** Points a second: a fling. */
export const VELOCITY_THRESHOLD_FAST = 800;
export const SPRING_DAMPING = 50;
/** The finger's way that only bends the handle. */
export const HANDLE_RESISTANCE_THRESHOLD = 40;
export const HANDLE_MAX_BEND = 30;
export const ELASTIC_CANVAS_HEIGHT = 42;
const { boldPurple, lightPurple, darkPurple } = lightTheme.colors.brand;
export const BACKPACK_GRADIENT = [boldPurple, lightPurple, darkPurple] as const;
/** Room at the foot of a page above the tab bar, so that its content clears the backpack's strip. */
export const BACKPACK_SAFE_ZONE = 15;
