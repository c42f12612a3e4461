import { colord } from 'colord';
import { lightTheme } from '@/design/theme/lightTheme';
import type { ReactionType } from '@/services/prompts/ReactionType';

const { brand, neutrals, success, error } = lightTheme.colors;
const fade = (color: string, alpha: number) => colord(color).alpha(alpha).toRgbString();

type Pair = [from: string, to: string];

const full: Record<ReactionType, Pair> = {
  EXTRA_IMPORTANT: [brand.orange, '#FAD985'],
  IMPORTANT: [success[500], success[500]],
  NOT_IMPORTANT: [error[500], error[500]],
};

/** Both ends of a reaction's background: an answer makes the others step back, on a card seen before less so. */
export function getReactionColors(reaction: ReactionType, selected: ReactionType | undefined, viewed: boolean): Pair {
  const colors = full[reaction];
  if (!selected || selected === reaction) return colors;
  if (viewed) return [fade(colors[0], 0.3), fade(colors[1], 0.3)];
  return [fade(reaction === 'EXTRA_IMPORTANT' ? neutrals[700] : neutrals[900], 0.2), fade(neutrals[900], 0.2)];
}
