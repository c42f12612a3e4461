/*
 * Draws one end of the size range as a title, the chosen label, a slider and a row of ticks. The
 * slider and the ticks both report a position through the same callback, and the parent holds the
 * value. A change therefore shows only after the parent has passed the new value back.
 */
import { useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariSlider } from '@/inputs/slider/NovariSlider';
import { schoolSizeOptions } from './schoolSizeOptions';

const { options, minifiedOptions } = schoolSizeOptions;
const { brand, neutrals } = lightTheme.colors;

/**
 * The value is a position in the list of options, from 0 to 4, not a number of students.
 */
type Props = { title: string; value: number; onChange: (index: number) => void };

/** A slider over the sizes of schools, with a tick for each that can be pressed. */
export function SizeSlider({ title, value, onChange }: Props) {
  // the thumb slides into place when the page appears
  const [isPlaced, setIsPlaced] = useState(false);
  // For the first 50 ms the slider gets no value, then the real one, and that change is what moves
  // the thumb. The label and the ticks use the real value from the start. Clearing the timer keeps
  // it from firing after the page is gone.
  useEffect(() => {
    const timer = setTimeout(() => setIsPlaced(true), 50);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.field}>
      <NovariText type="body" size="md" weight="medium">
        {title}
      </NovariText>
      <NovariText type="body" size="xl" weight="bold">
        {options[value]}
      </NovariText>
      <View style={styles.slider}>
        <NovariSlider
          aria-label={`${title} number of students`}
          valueText={options[value]}
          max={options.length - 1}
          value={isPlaced ? value : undefined}
          onValueChange={onChange}
        />
      </View>
      <View style={styles.ticks}>
        {options.map((option, index) => (
          <Tick
            key={option}
            label={minifiedOptions[option] ?? option}
            name={`${title} ${option}`}
            isCurrent={index === value}
            onPress={() => onChange(index)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The label is the short form, such as '5k+'. The name is for screen readers and carries the
 * slider's title with the full size, because both sliders have the same ticks.
 */
type TickProps = { label: string; name: string; isCurrent: boolean; onPress: () => void };

/**
 * The current tick is disabled, as pressing it would only report the position already held. The
 * touch area grows to the sides and downwards but not upwards, where the slider lies.
 */
function Tick({ label, name, isCurrent, onPress }: TickProps) {
  const [isPressed, setIsPressed] = useState(false);
  // Scales the drawn text only; a transform doesn't affect layout, so the neighbouring ticks stay
  // where they are.
  const growth = { transform: [{ scale: isPressed ? 1.3 : 1 }] };
  return (
    <Pressable
      role="button"
      aria-label={name}
      disabled={isCurrent}
      hitSlop={{ left: 5, right: 5, bottom: 5 }}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      <Animated.View style={cssTransition('transform', growth, { duration: 200 })}>
        <NovariAnimatedText
          type="body"
          size="sm"
          weight={isCurrent ? 'bold' : 'regular'}
          maxFontSizeMultiplier={1.3}
          style={cssTransition(
            'color',
            { color: isCurrent ? brand.boldPurple : neutrals[500] },
            { duration: 500, easing: 'ease-in-out' },
          )}
        >
          {label}
        </NovariAnimatedText>
      </Animated.View>
    </Pressable>
  );
}

/**
 * The ticks are spread from edge to edge, while the slider is inset by 12 on both sides.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  field: { gap: spacing.xxs },
  slider: { height: 40, justifyContent: 'center', paddingHorizontal: 12 },
  ticks: { flexDirection: 'row', justifyContent: 'space-between' },
}));
