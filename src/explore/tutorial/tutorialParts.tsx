/*
 * Draws the small pieces of the tutorial: text of a fixed size, a row of page dots and a button in
 * three looks. The button sets its title in that same text, and its look picks the background, the
 * colour of text and arrow, and the arrow's size. The pieces keep no state of their own; the
 * active dot and the press handler come in as props.
 */
import { BlurView } from 'expo-blur';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariText, type NovariTextProps } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { white } = lightTheme.colors.brand;
const PURPLE = '#533dfb';

/** Each text has its place on the screen: it keeps its size whatever the system's text size. */
export const TutorialText = (props: NovariTextProps) => <NovariText maxFontSizeMultiplier={1} {...props} />;

const dotColors = {
  light: { normal: 'rgba(255, 255, 255, 0.4)', active: white as string },
  dark: { normal: 'rgba(0, 0, 0, 0.2)', active: 'rgba(0, 0, 0, 0.6)' },
};

/**
 * The variants are the keys of dotColors, so a new entry there is at once a valid variant.
 */
type DotsProps = { total?: number; active: number; variant?: keyof typeof dotColors };

/**
 * The row is cut from a list of five, so five dots are the most it shows; a total of 3 leaves the
 * dots 0, 1 and 2. The active index counts from 0, and one beyond the row highlights no dot.
 */
export function PaginationDots({ total = 5, active, variant = 'light' }: DotsProps) {
  const colors = dotColors[variant];
  return (
    <View aria-hidden style={styles.dots}>
      {[0, 1, 2, 3, 4].slice(0, total).map((dot) => (
        <View key={dot} style={[styles.dot, { backgroundColor: dot === active ? colors.active : colors.normal }]} />
      ))}
    </View>
  );
}

/**
 * Each look is also the name of an entry in the styles below, which styles[look] reads, so the two
 * must change together.
 */
type ButtonProps = { title: string; onPress: () => void; look: 'light' | 'solid' | 'frosted' };

/**
 * The blur of the frosted look comes before the content, so that it lies behind the title and the
 * arrow.
 */
export function TutorialButton({ title, onPress, look }: ButtonProps) {
  const color = look === 'light' ? PURPLE : white;
  return (
    <PressToScale onPress={onPress} style={[styles.button, styles[look]]}>
      {look === 'frosted' && <BlurView tint="light" intensity={10} style={StyleSheet.absoluteFill} />}
      <View style={styles.buttonContent}>
        <TutorialText
          type="body"
          size="md"
          weight="bold"
          color={color}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={{ flexShrink: 1 }}
        >
          {title}
        </TutorialText>
        <IconIndex.v2.ArrowRight
          width={look === 'frosted' ? 24 : 20}
          height={look === 'frosted' ? 24 : 20}
          color={color}
        />
      </View>
    </PressToScale>
  );
}

/**
 * The button hides its overflow because the blur fills it to the edges and would otherwise show
 * square corners. Only the solid look has a width, 224 at most and less in a narrow parent; the
 * others are as wide as their content, since alignSelf keeps them from stretching.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  dots: { flexDirection: 'row', gap: spacing.xs },
  dot: { width: 8, height: 8, borderRadius: 4 },
  button: {
    alignSelf: 'flex-start',
    height: 44,
    borderRadius: radius.lg,
    overflow: 'hidden',
  },
  buttonContent: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
  },
  light: { backgroundColor: 'rgba(200, 214, 255, 0.45)' },
  solid: { width: 224, maxWidth: '100%', backgroundColor: PURPLE },
  frosted: { backgroundColor: 'rgba(234, 236, 240, 0.2)' },
}));
