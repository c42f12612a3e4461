/*
 * Renders a school's ranking as a label, a sentence and a marker on a bar. The sentence, tier and
 * position come from the helpers in `comparison`: the tier picks the marker's colours, the
 * position its offset. The timing props go untouched to `MorphingWrapper`, which grows the block
 * in and out with its card.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { SchoolRanking } from '@/services/schools/SchoolRanking';
import { describePlace, getPosition, getTier, type Polarity } from './comparison';
import { MorphingWrapper } from './MorphingWrapper';

type Props = {
  isExpanded: boolean;
  /** Milliseconds until the card comes, and until it goes. */
  expandDelay: number;
  collapseDelay: number;
  /** Nothing shows without it. */
  ranking: SchoolRanking | null | undefined;
  /** "{rank} highest out of {total} in your saved schools" */
  descriptionTemplate: string;
  /**
   * Affects only the marker's colours; the position and the sentence are worked out without it.
   */
  polarity?: Polarity;
};

/**
 * The marker travels over `BAR - MARKER`, 111 - 15 = 96, so that its own width stays on the bar.
 * It is placed from the right: position 0 is flush right, 0.5 gives `right: 48`, and 1 is flush
 * left.
 */
const BAR = 111;
const MARKER = 15;

const { success, warning, error } = lightTheme.colors;
/**
 * Keyed by what `getTier` returns, so a further tier there needs an entry here.
 */
const TIERS = {
  1: { backgroundColor: success[500], borderColor: success[200] },
  2: { backgroundColor: warning[200], borderColor: warning[50] },
  3: { backgroundColor: warning[500], borderColor: warning[200] },
  4: { backgroundColor: error[500], borderColor: error[200] },
};

/** Where the school stands among the student's saved schools, as a sentence and on a bar. */
export function ComparisonCard({ ranking, descriptionTemplate, polarity = 'positive', ...transition }: Props) {
  // Leaving before the wrapper means a missing ranking adds no top margin either.
  if (!ranking) return null;
  return (
    <MorphingWrapper {...transition} marginTop={12}>
      <View style={styles.card}>
        <View style={styles.text}>
          <NovariText type="body" size="sm" weight="bold" style={styles.label}>
            {ranking.label}
          </NovariText>
          <NovariText type="body" size="sm" weight="medium" style={styles.description}>
            {describePlace(descriptionTemplate, ranking)}
          </NovariText>
        </View>
        <View aria-hidden style={styles.bar}>
          <View
            style={[styles.marker, TIERS[getTier(ranking, polarity)], { right: getPosition(ranking) * (BAR - MARKER) }]}
          />
        </View>
      </View>
    </MorphingWrapper>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xxs,
    minHeight: 60,
    // in line with the card's title
    paddingLeft: spacing.xs,
  },
  text: { flex: 1, gap: 4 },
  label: { color: colors.neutrals[700] },
  description: { color: colors.neutrals[500] },
  bar: { width: BAR, height: 8, borderRadius: radius.full, backgroundColor: colors.neutrals[200] },
  marker: { position: 'absolute', top: 0, width: MARKER, height: 8, borderWidth: 2, borderRadius: radius.full },
}));
