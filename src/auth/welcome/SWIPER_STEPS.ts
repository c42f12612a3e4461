import { ImageIndex } from '@/design/assets/ImageIndex';

const { img1, img2, img3, img4 } = ImageIndex.preAccountCreation.swiperSteps;

export type SwiperStep = {
  type: 'prompt' | 'finish';
  picture: number;
  /** The end of the picture that a short screen must not cut. */
  keeps?: 'top' | 'bottom';
  /** What Tiko says while the card is in view. */
  hint: string;
};

export const SWIPER_STEPS: SwiperStep[] = [
  { type: 'prompt', picture: img1, keeps: 'bottom', hint: 'Scroll through your feed and 👍 or ❤️ the stuff you like' },
  {
    type: 'prompt',
    picture: img2,
    keeps: 'top',
    hint: 'I’ll send you curated school recs based on the stuff you like',
  },
  {
    type: 'prompt',
    picture: img3,
    keeps: 'top',
    hint: 'Use your recs to build your list and get prepare for application szn',
  },
  // a blank one takes the last hint away
  { type: 'finish', picture: img4, hint: ' ' },
];
