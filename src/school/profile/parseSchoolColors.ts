import { colord } from 'colord';
import { getLuminance } from '@/design/theme/contrast';

export type SchoolColors = { lighter: string; darker: string };

const WHITE = '#FFFFFF';

/** This pair is shown the other way round than its luminance says. */
const RED = '#e4002b';
const GREY = '#a7a8aa';

/** Sorts a school's two colours by their luminance. Of two equal ones the second counts as the lighter one. */
export function parseSchoolColors(colors: readonly string[]): SchoolColors {
  const [first, second] = colors;
  if (colors.length !== 2 || first === undefined || second === undefined) return { lighter: WHITE, darker: '#000000' };
  if (colors.includes(GREY) && colors.includes(RED)) return { lighter: RED, darker: GREY };

  const isFirstLighter = getLuminance(readColor(first)) > getLuminance(readColor(second));
  const [lighter, darker] = isFirstLighter ? [first, second] : [second, first];
  return { lighter: readColor(lighter), darker: readColor(darker) };
}

/** What is no colour counts as one that the school didn't name. */
function readColor(text: string): string {
  const color = colord(text);
  return color.isValid() ? color.alpha(1).toHex() : WHITE.toLowerCase();
}
