/*
 * Shows two cards side by side, each with a title and a number, that lead from the backpack to a
 * page of their own. The numbers come from the backpack's data hooks. A press changes the shared
 * backpack store first, which sends the sheet down, and opens the page a moment later.
 */
import { type Href, router } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { useBackpackInterests, useBackpackRecs, useOnceCounted } from '../useBackpackDataStore';
import { useBackpackStore } from '../useBackpackStore';
import { countLabel, SectionCard } from './SectionCard';

/** The sheet is on its way down before the next page covers it (ms). */
const HEAD_START = 150;

export function InterestsSection() {
  return (
    <View style={styles.row}>
      <BackpackLinkCard title="Interests" count={useBackpackInterests()} href="/settings/interests" />
      <BackpackLinkCard title="Recs" count={useBackpackRecs()} href="/schools/recs" />
    </View>
  );
}

function BackpackLinkCard({ title, count, href }: { title: string; count: number; href: Href }) {
  // May be undefined: countLabel then says the title alone, and the place of the number stays
  // empty.
  const shownCount = useOnceCounted(count);
  const setExpanded = useBackpackStore((store) => store.setExpanded);
  return (
    <View style={styles.half}>
      <SectionCard
        aria-label={countLabel(title, shownCount)}
        onPress={() => {
          setExpanded(false);
          // The store has changed by now, and the page follows 150 ms later. The router belongs to
          // no component, so the call needs nothing of this card when the timer fires.
          setTimeout(() => router.navigate(href), HEAD_START);
        }}
      >
        <NovariText type="body" size="md" weight="bold" style={styles.title}>
          {title}
        </NovariText>
        <NovariText type="body" size="md" weight="bold">
          {shownCount}
        </NovariText>
      </SectionCard>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.sm },
  half: { flex: 1 },
  title: { flex: 1, color: colors.brand.solidBlack },
}));
