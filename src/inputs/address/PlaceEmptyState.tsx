/*
 * Fills the place of the suggestions while there are none to list. A running search gets grey
 * placeholder rows; otherwise one sentence tells the student what to do next. That sentence
 * depends only on the term and on whether the last search failed.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { NovariText } from '@/design/text/NovariText';

type Props = {
  term: string;
  isSearching: boolean;
  /** The last search brought no answer. */
  hasFailed?: boolean;
};

/** What the list of suggestions shows while it has none. */
export function PlaceEmptyState({ term, isSearching, hasFailed = false }: Props) {
  if (isSearching) {
    return (
      <View style={styles.rows} role="progressbar" aria-label="Searching">
        <Skeleton.Group show>
          {['first', 'second', 'third', 'fourth'].map((row) => (
            <View key={row} style={styles.row}>
              <Skeleton width="80%" height={14} radius={4} colorMode="light" />
              <Skeleton width="55%" height={12} radius={4} colorMode="light" />
            </View>
          ))}
        </Skeleton.Group>
      </View>
    );
  }
  return (
    <NovariText type="body" size="sm" weight="regular" style={styles.text} aria-live="polite">
      {message(term, hasFailed)}
    </NovariText>
  );
}

/**
 * The order matters: the length is checked before the failure, so after a failed search a term cut
 * down to "ab" asks for more characters and doesn't blame the connection. The 3 has to stay equal
 * to MIN_LENGTH in PlacesSearchSheet, or the advice and the search would disagree.
 */
function message(term: string, hasFailed: boolean): string {
  if (!term) return 'Start typing to search for an address.';
  if (term.length < 3) return 'Type at least 3 characters to search.';
  if (hasFailed) return "We couldn't search for addresses. Check your connection and try again.";
  return `No addresses found for "${term}". Try a different search.`;
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  rows: { gap: spacing.md, paddingVertical: spacing.sm },
  row: { gap: spacing.xs },
  text: { paddingVertical: spacing.md, textAlign: 'center', color: colors.neutrals[400] },
}));
