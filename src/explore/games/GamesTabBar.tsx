/*
 * Draws a scrolling row of tabs, one for all games and one for each kind, and reports the tab that
 * is pressed. The selection belongs to the parent: a press goes out through onChange and returns
 * as value, which reorders the row and moves the underline. Keys stay with their chips, so the
 * layout transition slides them to their new places.
 */
import { useRef } from 'react';
import { Pressable, ScrollView, type ScrollViewInstance } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { GameSourceType } from '@/services/games/AnyGame';
import { gameUtils } from './gameUtils';

type Chip = { value?: GameSourceType; label: string; picture: number };

/**
 * The name is looked up only if no label is given, but the picture in each case. Both lookups
 * throw for an unknown kind, and as the chips are built on import, that would show at once.
 */
const chipOf = (value: GameSourceType, label = gameUtils.getGameName(value)): Chip => ({
  value,
  label,
  picture: gameUtils.getGameImage(value),
});

const chips: readonly Chip[] = [
  { label: 'All Games', picture: ThiingsIndex.boardGameNight },
  chipOf('zadezud', 'Ver Uverodo'),
  chipOf('game_fact_or_fiction'),
  chipOf('game_crack_the_code'),
  chipOf('game_ditl'),
  chipOf('game_matching_mania'),
];

type Props = { value?: GameSourceType; onChange: (value?: GameSourceType) => void };

/** Narrows the games to one kind. The chosen one comes to the front. */
export function GamesTabBar({ value, onChange }: Props) {
  const row = useRef<ScrollViewInstance>(null);
  // Sorts a copy, as sort works in place and chips is shared. The chosen chip compares as 1 and
  // the others as 0, and equals keep their order: with 'game_ditl' chosen, it comes first, then
  // All Games, then the rest as listed.
  const ordered = [...chips].sort((a, b) => Number(b.value === value) - Number(a.value === value));

  const choose = (chosen: Chip) => {
    onChange(chosen.value);
    // The chosen chip moves to the front, which may be out of sight if the row was scrolled.
    row.current?.scrollTo({ x: 0, animated: true });
  };

  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {ordered.map((chip) => {
        // Without a value, undefined equals undefined, so All Games is the selected one.
        const isSelected = chip.value === value;
        return (
          <Animated.View key={chip.value ?? 'all'} layout={LinearTransition}>
            <Pressable
              role="tab"
              aria-selected={isSelected}
              onPress={() => choose(chip)}
              style={({ pressed }) => [styles.chip(isSelected), pressed && styles.pressed]}
            >
              <NovariImage source={chip.picture} style={styles.picture} contentFit="contain" />
              <NovariText type="body" size="md" weight="medium" color={lightTheme.colors.black}>
                {chip.label}
              </NovariText>
            </Pressable>
          </Animated.View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  row: { flexGrow: 0, minHeight: 44 },
  content: { gap: spacing.sm, paddingHorizontal: spacing.md },
  // The border is there for each chip and only its colour changes, so selecting one doesn't shift
  // its content.
  chip: (isSelected: boolean) => ({
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: 44,
    borderBottomWidth: 2,
    borderBottomColor: isSelected ? colors.brand.boldPurple : 'transparent',
  }),
  pressed: { opacity: 0.6 },
  picture: { width: 24, height: 24 },
}));
