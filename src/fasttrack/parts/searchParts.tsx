/*
 * Draws what the search pages show below their input: a card for the present choice, and the rows
 * that match a term. Neither part keeps state; the page passes in the choice, the results and the
 * term, and gets presses back through callbacks. The rows are generic, so the page decides with
 * getLabel how a result reads, and splitByTerm cuts that label so that the matched letters get
 * their own colour.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { splitByTerm } from './splitByTerm';

/** What was chosen; a press takes it away. */
export function ChosenCard({ label, onPress }: { label: string; onPress: () => void }) {
  // The cross has no text of its own, so the label for screen readers says what a press does.
  return (
    <Pressable
      role="button"
      aria-label={`Remove ${label}`}
      onPress={onPress}
      style={({ pressed }) => [styles.chosen, pressed && styles.pressed]}
    >
      <NovariText type="body" size="sm" weight="regular" style={styles.chosenText}>
        {label}
      </NovariText>
      <IconIndex.v2.Close width={16} height={16} color={lightTheme.colors.neutrals[500]} />
    </Pressable>
  );
}

type ResultsProps<Result> = {
  results: readonly Result[];
  /**
   * Should be the term that gave these results, as it is both marked in the rows and named in the
   * empty message.
   */
  term: string;
  getLabel: (result: Result) => string;
  onPress: (result: Result) => void;
  /** What is looked for, in "No results were found for … high schools." */
  things: string;
  /** The search got no answer. */
  hasFailed?: boolean;
};

export function SearchResults<Result>({ results, term, getLabel, onPress, things, hasFailed }: ResultsProps<Result>) {
  // Comes before the empty check: a failed search can arrive with an empty list, and would
  // otherwise claim that nothing was found.
  if (hasFailed) {
    return (
      <NovariText type="body" size="md" weight="regular" aria-live="polite" style={styles.resultText}>
        Your search got no answer. Check your connection, then search again.
      </NovariText>
    );
  }
  if (results.length === 0) {
    return (
      <NovariText type="body" size="md" weight="regular" aria-live="polite" style={styles.resultText}>
        No results were found for{' '}
        <NovariText type="body" size="md" weight="regular" style={styles.term}>
          {term}
        </NovariText>{' '}
        {things}.
      </NovariText>
    );
  }
  // Each label is cut into pieces: "Elm Elementary" with the term "el" becomes "El", "m ", "El"
  // and "ementary", keyed by their starts 0, 2, 4 and 6. Starts are unique within a label, while a
  // text such as "El" may repeat.
  return (
    <View style={styles.results}>
      {results.map((result, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: two schools may share a name, and no row has a state
          key={index}
          role="button"
          onPress={() => onPress(result)}
          style={({ pressed }) => [styles.result, index > 0 && styles.divided, pressed && styles.pressed]}
        >
          <NovariText type="body" size="md" weight="regular" style={styles.resultText}>
            {splitByTerm(getLabel(result), term).map(({ text, isTerm, start }) => (
              <NovariText key={start} type="body" size="md" weight="regular" style={isTerm ? styles.term : undefined}>
                {text}
              </NovariText>
            ))}
          </NovariText>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, opacity, radius, spacing }) => ({
  chosen: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    minHeight: 48,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderWidth: 1,
    borderColor: colors.brand.lightPurple,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
  chosenText: { flexShrink: 1, color: colors.brand.solidBlack },
  pressed: { opacity: opacity[70] },
  results: {
    borderWidth: 1,
    borderColor: colors.neutrals[200],
    borderRadius: radius.lg,
    backgroundColor: colors.neutrals[50],
  },
  result: { minHeight: 48, justifyContent: 'center', paddingVertical: spacing.xs, paddingHorizontal: spacing.sm },
  divided: { borderTopWidth: 1, borderTopColor: colors.neutrals[200] },
  resultText: { color: colors.neutrals[500] },
  term: { color: colors.brand.solidBlack },
}));
