/*
 * Provides the shared frame of the search results and a scrolling row of badges to put in it. The
 * card's content comes from the caller.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { shadowStyle } from '@/design/surfaces/shadowStyle';

type Props = { label: string; children: ReactNode /** Without it there is nothing to open. */; onPress?: () => void };

/** The white card of every result. */
export function SearchCard({ label, children, onPress }: Props) {
  // `onPress` decides everything at once: without it the card is disabled, has no link role and so
  // never takes its pressed look. `label` is what a screen reader reads for the whole card.
  return (
    <Pressable
      role={onPress ? 'link' : undefined}
      aria-label={label}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

/** Small badges in a row that scrolls. */
export function BadgeRow({ labels }: { labels: readonly string[] }) {
  // The labels serve as React keys, so they have to be unique within a row.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.badges}>
      {labels.map((label) => (
        <BadgeV2 key={label} size="sm" color="gray" label={label} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    ...shadowStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
  pressed: { opacity: 0.8, transform: [{ scale: 0.98 }] },
  badges: { gap: spacing.xxs },
}));
