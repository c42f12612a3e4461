/*
 * Draws the layers of a choice tile: shade, result bar, outline and text. All of them follow from
 * whether the question is answered and whether this tile was chosen. Their delays form one
 * sequence after a tap: the offer is gone at 500 ms, the result then fades in until 1100 ms, and
 * the bar rises from 800 to 1200 ms. Changing one delay means checking the others.
 */
import { colord } from 'colord';
import { useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { cover, grow } from '../../plainStyles';

const { black, brand, neutrals } = lightTheme.colors;
/**
 * With alpha 0 the colour keeps its red, green and blue, so a transition from it changes only the
 * opacity and passes through no other hue.
 */
const fade = (color: string, alpha: number) => colord(color).alpha(alpha).toRgbString();

/** The chosen tile's outline. */
export function ChoiceBorderColor(props: { selected: boolean; borderWidth: number; borderRadius: number }) {
  const { selected, borderWidth, borderRadius } = props;
  // The outline is there at full width before the choice too, only transparent, so choosing a tile
  // fades it in and moves nothing.
  const color = { borderColor: selected ? brand.lightPurple : fade(brand.lightPurple, 0) };
  return <Animated.View style={[cover, { borderWidth, borderRadius }, cssTransition('borderColor', color, FAST)]} />;
}

/** Darkens an answered tile. */
export function ChoiceOptionGradient({ selected, answered }: { selected: boolean; answered: boolean }) {
  // Mounted only with the answer, as the entering animation runs on mounting.
  if (!answered) return null;
  const color = selected ? brand.darkPurple : black;
  return (
    <Animated.View entering={FadeIn} style={cover}>
      <GradientView colors={[fade(color, 0.3), fade(color, 0.85)]} {...DOWN} style={gradient} />
    </Animated.View>
  );
}

type BarProps = { answered: boolean; selected: boolean; percentage: number; borderRadius: number };

/** Rises to the share of those who chose the same. */
export function ChoiceBarAnimation({ answered, selected, percentage, borderRadius }: BarProps) {
  // A share worked out from no answers at all, 0 / 0, is NaN and would make the height "NaN%"; it
  // counts as 0 here. Other values aren't clamped, so the caller keeps them within 0 to 100.
  const height = Number.isFinite(percentage) ? percentage : 0;
  const color = selected ? brand.lightPurple : neutrals[700];
  // Before the answer the bar is drawn with no height and no opacity, which gives the transition a
  // state to start from.
  const bar = answered
    ? ({ height: `${height}%`, backgroundColor: color } as const)
    : ({ height: '0%', backgroundColor: fade(black, 0) } as const);
  return (
    <Animated.View
      style={[
        barPlace,
        { borderBottomLeftRadius: borderRadius, borderBottomRightRadius: borderRadius },
        cssTransition(['height', 'backgroundColor'], bar, { delay: 800, duration: 400, easing: 'ease-out' }),
      ]}
    />
  );
}

/**
 * borderWidth is used for padding only, to keep the words clear of the outline: a border of 7
 * gives the offer 11 on each side.
 */
type TextProps = { answered: boolean; option: string; percentage: number; borderWidth: number };

/** What the tile offers; once it is answered, what others said. */
export function ChoiceMainText({ answered, option, percentage, borderWidth }: TextProps) {
  // one that was answered before shows its result at once
  const [wasAnswered] = useState(answered);
  // The state has no setter, so it keeps what was true on mounting. After a fresh answer the offer
  // stays mounted to fade out, waiting 300 ms and taking 200, and the result starts at 500. On a
  // tile mounted with its answer the offer is left out and the result begins to fade in without
  // delay.
  return (
    <>
      {!wasAnswered && (
        <Animated.View
          aria-hidden={answered}
          style={[
            cover,
            offer,
            { padding: borderWidth + 4 },
            cssTransition('opacity', { opacity: answered ? 0 : 1 }, { delay: answered ? 300 : 0, duration: 200 }),
          ]}
        >
          <NovariText type="body" size="md" weight="bold" color={brand.white} style={styles.text}>
            {option}
          </NovariText>
        </Animated.View>
      )}
      {answered && (
        <Animated.View entering={FadeIn.delay(wasAnswered ? 0 : 500).duration(600)} style={cover}>
          <View style={[styles.result, { padding: borderWidth, paddingTop: borderWidth + 4 }]}>
            <NovariText type="body" size="sm" weight="bold" color={brand.white} style={styles.text}>
              What others said
            </NovariText>
            <NovariText
              type="display"
              size="md"
              weight="bold"
              color={brand.white}
              numberOfLines={1}
              adjustsFontSizeToFit
              style={styles.text}
            >
              {percentage}%
            </NovariText>
            <NovariText type="body" size="sm" weight="bold" color={brand.white} style={styles.text}>
              {option}
            </NovariText>
          </View>
        </Animated.View>
      )}
    </>
  );
}

/**
 * These constants stand below the components that use them, which works because they are read only
 * while rendering, after the module has loaded.
 */
const FAST = { duration: 300 };
/**
 * The same radius as the tile's own, so the two have to change together.
 */
const gradient = plainStyle({ ...grow, borderRadius: lightTheme.radius.mdlg });
/**
 * Held at the bottom with no top set, so that a growing height moves the upper edge upwards.
 */
const barPlace = plainStyle({ position: 'absolute', bottom: 0, left: 0, right: 0 });
const offer = plainStyle({ alignItems: 'center', justifyContent: 'center' });

/**
 * The three texts of a result spread out: heading at the top, share in the middle, option at the
 * bottom.
 */
const styles = StyleSheet.create({
  result: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  text: { textAlign: 'center' },
});
