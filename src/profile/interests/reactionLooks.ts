import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import { lightTheme } from '@/design/theme/lightTheme';
import type { InterestReaction } from './interestView';

const { brand, success, warning, error, neutrals } = lightTheme.colors;

type Look = {
  reaction: InterestReaction;
  /** In the address of the reaction's own list. */
  segment: string;
  title: string;
  /** In the filters */
  option: string;
  Icon: Icon;
  ink: string;
  background: string;
  /** Of the button that gives this reaction; skipping has none. */
  button?: readonly [string, string];
};

/** The four reactions, in the order of the page. */
export const reactionLooks: readonly Look[] = [
  {
    reaction: 'EXTRA_IMPORTANT',
    segment: 'EXTRA_IMPORTANT',
    title: 'Super likes',
    option: 'Superlikes',
    Icon: IconIndex.v2.Hearts,
    ink: brand.white,
    background: warning[500],
    button: [brand.orange, '#FAD985'],
  },
  {
    reaction: 'IMPORTANT',
    segment: 'IMPORTANT',
    title: 'Likes',
    option: 'Likes',
    Icon: IconIndex.v2.ThumbUp,
    ink: success[500],
    background: success[50],
    button: [success[500], success[500]],
  },
  {
    reaction: 'NOT_IMPORTANT',
    segment: 'NOT_IMPORTANT',
    title: 'Dislikes',
    option: 'Dislikes',
    Icon: IconIndex.v2.ThumbDown,
    ink: error[700],
    background: error[50],
    button: [error[500], error[500]],
  },
  {
    reaction: undefined,
    segment: 'skip',
    title: 'Skipped',
    option: 'Skipped',
    Icon: IconIndex.v2.SkipBack,
    ink: neutrals[500],
    background: neutrals[200],
  },
];
