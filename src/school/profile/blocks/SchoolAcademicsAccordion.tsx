/*
 * Lays out programs in rows of three, with the first row in plain view and the others in a clipped
 * area whose height is animated as `isExpanded` changes. The hidden rows stay mounted while closed
 * and are only kept from screen readers. Their height is reckoned from the constants below and not
 * measured.
 */
import { useEffect } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { AcademicCardV2, type AcademicProgramCard } from './AcademicCardV2';

/**
 * If this were less than the real height of a card, the last hidden row would be cut off.
 */
const CARD_HEIGHT = 101;
const ROW_GAP = 16;
const ROW_LENGTH = 3;

type Props = {
  cards: readonly AcademicProgramCard[];
  /** Otherwise only the first row shows. */
  isExpanded: boolean;
};

/** Programs of study in rows of three, the last one first. */
export function SchoolAcademicsAccordion({ cards, isExpanded }: Props) {
  // Makes a copy, as the caller's array must not be reversed in place.
  const reversed = cards.toReversed();
  // Seven cards give ceil(7 / 3) = 3 rows, of 3, 3 and 1 cards; the last two rows are the hidden
  // ones.
  const rows = Array.from({ length: Math.ceil(reversed.length / ROW_LENGTH) }, (_, row) =>
    reversed.slice(row * ROW_LENGTH, (row + 1) * ROW_LENGTH),
  );
  const hidden = rows.slice(1);

  const height = useSharedValue(CARD_HEIGHT);
  // Two hidden rows make 2 × (101 + 16) = 234. Each row counts with a gap, so 16 remain beneath
  // the last one.
  const hiddenHeight = isExpanded ? hidden.length * (CARD_HEIGHT + ROW_GAP) : 0;
  // Follows the target height and not just `isExpanded`, so an open area also adjusts when the
  // number of rows changes.
  useEffect(() => {
    height.value = withTiming(hiddenHeight, { duration: 500, easing: Easing.in(Easing.circle) });
  }, [height, hiddenHeight]);
  const area = useAnimatedStyle(() => ({ height: height.value }));

  // Without cards there is no first row. The return stands here because the hooks above must run
  // on every render.
  if (!rows[0]) return null;
  return (
    <View>
      <Row cards={rows[0]} />
      {hidden.length > 0 && (
        <Animated.View style={[styles.hidden, area]} aria-hidden={!isExpanded}>
          {hidden.map((row) => (
            <Row key={row[0]?.code ?? row[0]?.title} cards={row} />
          ))}
        </Animated.View>
      )}
    </View>
  );
}

function Row({ cards }: { cards: readonly AcademicProgramCard[] }) {
  return (
    <View style={styles.row}>
      {cards.map((card) => (
        <Pressable key={card.code ?? card.title} style={({ pressed }) => pressed && styles.pressed}>
          <AcademicCardV2 academic={card} size="md" />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing, opacity }) => ({
  row: { flexDirection: 'row', gap: spacing.xs },
  hidden: { overflow: 'hidden', marginTop: spacing.sm, gap: ROW_GAP },
  pressed: { opacity: opacity[70] },
}));
