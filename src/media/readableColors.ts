import { getContrast } from '@/design/theme/contrast';
import { lightTheme } from '@/design/theme/lightTheme';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';

const { white, boldPurple } = lightTheme.colors.brand;

/** For who has no colours of its own. */
export const NOVARI_COLORS: SchoolColors = { lighter: white, darker: boldPurple };

/** Below it nothing can be made out. */
const LEAST_CONTRAST = 2.5;

/** A page's two colours: the school's own, unless they are too much alike to read one on the other. */
export const readableColors = (colors: SchoolColors): SchoolColors =>
  getContrast(colors.lighter, colors.darker) < LEAST_CONTRAST ? NOVARI_COLORS : colors;
