/*
 * Shows a question with two wide answer tiles, one set to each side, and a line reading OR between
 * them. useChoice supplies the texts, the shares and the answer, and both tiles hand their presses
 * to the same choose function.
 */
import { View } from 'react-native';
import { withSpring } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { BackgroundBlur } from '../base/backgrounds';
import { PlainCard } from '../base/PlainCard';
import { PromptHeader } from '../base/PromptBadges';
import { PromptTitle } from '../base/PromptTexts';
import type { PromptCardProps } from '../PromptCardProps';
import { SlideIn } from '../SlideIn';
import { ChoiceTile, type ChoiceTileProps } from './ChoiceTile';
import { useChoice } from './useChoice';

/** One or the other. */
export function PromptTwoChoice({ onIntentCapture }: PromptCardProps) {
  // With false, the answer not chosen is reported as a single text instead of a list.
  const { options, selectedOption, choose } = useChoice(onIntentCapture, false);
  // Options after the second are dropped. With one option, second is undefined, so neither the
  // line nor the other tile is drawn; with none, only the header and title remain.
  const [first, second] = options.map(({ choice_display_text, choice_percentage }) => ({
    option: choice_display_text,
    percentage: choice_percentage,
    selectedOption,
    onPress: choose,
  }));
  return (
    <PlainCard>
      <PromptHeader />
      <BackgroundBlur>
        <PromptTitle />
      </BackgroundBlur>
      {first && <Option {...first} alignSelf="flex-start" />}
      {second && <OrLine />}
      {second && <Option {...second} alignSelf="flex-end" />}
    </PlainCard>
  );
}

/**
 * Critical damping for this stiffness and mass would be 2 * sqrt(150 * 1), about 24.5; at 16 the
 * tile runs a little past its place and swings back.
 */
const move = (to: number) => withSpring(to, { damping: 16, stiffness: 150, mass: 1 });

function Option({ alignSelf, ...tile }: ChoiceTileProps & { alignSelf: 'flex-start' | 'flex-end' }) {
  return (
    <SlideIn
      from={alignSelf === 'flex-start' ? 'left' : 'right'}
      move={move}
      stays={tile.selectedOption !== ''}
      style={{ flex: 1, width: '85%', alignSelf }}
    >
      <ChoiceTile {...tile} />
    </SlideIn>
  );
}

function OrLine() {
  return (
    <View style={styles.or}>
      <View style={styles.line} />
      <NovariText type="body" size="sm" weight="regular" color={lightTheme.colors.brand.solidBlack}>
        OR
      </NovariText>
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  or: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, paddingHorizontal: spacing.sm },
  line: { flex: 1, height: 1, backgroundColor: colors.brand.solidBlack },
}));
