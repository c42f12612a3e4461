/*
 * Shows a career found by the search as a card with picture, starting salary, name and job market.
 * The result item feeds all of it, and the market's look comes from a lookup table. A press leads
 * to the career's lesson if it has one.
 */
import { router } from 'expo-router';
import { useCallback } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImage } from '@/design/images/NovariImage';
import { type BadgeTextProps, BadgeV2 } from '@/design/surfaces/BadgeV2';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import type { SearchCareerResult } from '@/inputs/search/SearchSchemas';
import { jobMarkets } from './marketBadges';
import { SearchCard } from './SearchCard';

export function SearchCareerPathCard({ item }: { item: SearchCareerResult }) {
  const { lesson_id, prompt_text, image, startingSalary, jobMarket } = item;
  // A market that the table doesn't have gives `undefined`, and the card then leaves the badge
  // out.
  const market = jobMarkets.get(jobMarket);
  // Without a `lesson_id` no handler is passed, which makes the card unpressable. The id is
  // encoded so that a character such as "/" can't split it into two path segments.
  return (
    <SearchCard
      label={prompt_text}
      onPress={lesson_id ? () => router.navigate(`/lesson/${encodeURIComponent(lesson_id)}`) : undefined}
    >
      <NovariImage source={image} style={styles.picture} />
      <View style={styles.texts}>
        <StartingSalary level={startingSalary} />
        <NovariText type="body" size="md" weight="bold">
          {prompt_text}
        </NovariText>
        {market && (
          <BadgeV2
            size="md"
            color="gray"
            label={market.text}
            IconLeading={market.Icon}
            textStyle={[{ color: market.color }, market.isBold && styles.bold]}
          />
        )}
      </View>
    </SearchCard>
  );
}

const MOST = 5;
/**
 * `repeat` throws on a negative count, so anything below 0 becomes an empty string.
 */
const dollars = (count: number) => '$'.repeat(Math.max(0, Math.ceil(count)));

/** `level`: 0 to 5, as so many bright dollar signs. */
function StartingSalary({ level }: { level: number }) {
  // Level 3 gives "$$$" in the badge's own colour and "$$" dimmed, five signs in all; the
  // `aria-label` says the same in words. `useCallback` keeps the function's identity until the
  // level changes, because React would remount a component whose type is new on each render.
  const Label = useCallback(
    ({ novariTextProps }: { novariTextProps: BadgeTextProps }) => (
      <NovariText {...novariTextProps} aria-label={`Starting salary: ${level} of ${MOST}`}>
        {dollars(level)}
        <NovariText {...novariTextProps} style={[novariTextProps.style, styles.dim]}>
          {dollars(MOST - level)}
        </NovariText>
        {' Starting salary'}
      </NovariText>
    ),
    [level],
  );
  return <BadgeV2 size="md" color="gray" label={Label} />;
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  picture: { width: 75, height: 75, borderRadius: radius.mdlg, backgroundColor: colors.neutrals[50] },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 0, gap: spacing.xxs },
  dim: { color: colors.neutrals[300] },
  bold: { fontFamily: FontIndex.DMSans.Bold_700 },
}));
