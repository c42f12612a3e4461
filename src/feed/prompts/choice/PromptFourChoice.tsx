/*
 * Shows a question above a two-by-two grid of answer tiles. The shares and the student's answer
 * come from useChoice, and a press on a tile goes back through its choose function. The grid waits
 * until its area has been measured, because the tiles are squares sized from that measurement.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { lightTheme } from '@/design/theme/lightTheme';
import { TutorialTarget } from '../../tutorial/TutorialTarget';
import { BackgroundBlur } from '../base/backgrounds';
import { PlainCard } from '../base/PlainCard';
import { PromptHeader } from '../base/PromptBadges';
import { PromptTitle } from '../base/PromptTexts';
import type { PromptCardProps } from '../PromptCardProps';
import { SlideIn } from '../SlideIn';
import { ChoiceTile, type ChoiceTileProps } from './ChoiceTile';
import { useChoice } from './useChoice';

/**
 * Tile size and grid width are both worked out from this gap, so the grid style has to use the
 * same value: with a wider one, two tiles would no longer fit in a row.
 */
const GAP = lightTheme.spacing.xs;

/** A question with four answers, and how others have answered. */
export function PromptFourChoice({ onIntentCapture }: PromptCardProps) {
  return (
    <PlainCard>
      <PromptHeader />
      <BackgroundBlur>
        <PromptTitle />
      </BackgroundBlur>
      <Options onIntentCapture={onIntentCapture} />
    </PlainCard>
  );
}

function Options({ onIntentCapture }: Pick<PromptCardProps, 'onIntentCapture'>) {
  const { options, selectedOption, choose } = useChoice(onIntentCapture, true);
  // squares as large as the card lets them be
  const [side, setSide] = useState(0);

  // Two tiles and the gap between them fill the shorter side: were the gap 8, an area of 300 by
  // 400 would give tiles of (300 - 8) / 2 = 146 and a grid 300 wide, so the third tile wraps.
  // Until the first layout the side is 0 and no tile is drawn.
  return (
    <View
      style={styles.area}
      onLayout={({ nativeEvent: { layout } }) => setSide((Math.min(layout.width, layout.height) - GAP) / 2)}
    >
      {side > 0 && (
        <TutorialTarget target="promptCard" style={[styles.grid, { width: 2 * side + GAP }]}>
          {options.slice(0, 4).map(({ id, choice_display_text, choice_percentage }, index) => (
            <Option
              key={id}
              side={side}
              from={index < 2 ? 'left' : 'right'}
              option={choice_display_text}
              selectedOption={selectedOption}
              percentage={choice_percentage}
              onPress={choose}
            />
          ))}
        </TutorialTarget>
      )}
    </View>
  );
}

const move = (to: number) => withTiming(to, { duration: 100 });

function Option({ side, from, ...tile }: ChoiceTileProps & { side: number; from: 'left' | 'right' }) {
  return (
    <SlideIn from={from} move={move} stays={tile.selectedOption !== ''} style={{ width: side, height: side }}>
      <ChoiceTile {...tile} />
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
});
