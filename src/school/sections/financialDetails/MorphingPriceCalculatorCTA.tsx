/*
 * Fills the shared call to action with the words, picture and measures for the price calculator,
 * leaving the state, the press and the transition to the caller.
 */
import type { ComponentProps } from 'react';
import { MorphingCallToAction } from '@/school/cards/MorphingCallToAction';

type Props = Pick<ComponentProps<typeof MorphingCallToAction>, 'isExpanded' | 'onPress' | 'transitionConfig'>;

/**
 * The spread comes last, but Props admits just three names, none of them fixed here.
 */
export const MorphingPriceCalculatorCTA = (props: Props) => (
  <MorphingCallToAction
    title="Price Calculator"
    description={'Feeling a bit lost?\nHead over to the calculator to better estimate your expenses'}
    picture="priceCalculator"
    lift={80}
    height={100}
    {...props}
  />
);
