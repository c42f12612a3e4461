/*
 * Builds one list out of two kinds of cards: portals with their main essays, then the student's
 * schools with their own essays. The school rows drive both, as they also decide which portals
 * appear. A card above the list leads to the essay notes. The page waits for the rows and the note
 * statistics, but not for the portal query, whose place the rows' own data takes until it answers.
 */
import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback, useMemo } from 'react';
import { FlatList, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from '@/assistant/CONTEXTUAL_TIKO_HEADER_HEIGHT';
import { useSendScreenMessage } from '@/assistant/useSendScreenMessage';
import { BACKPACK_HANDLE_HEIGHT } from '@/backpack/backpackConstants';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { ApplicationRequirementsRow } from '@/services/applications/ApplicationRequirementsResult';
import { useGetEssayStats } from '@/services/applications/useGetEssayStats';
import { usePortalEssaysQuery } from '@/services/applications/usePortalEssaysQuery';
import { AnimatedPulseButtonWithNavigation } from '../AnimatedPulseButtonWithNavigation';
import { SchoolListEmptyState } from '../saves/SchoolListEmptyState';
import { ApplicationCard } from './ApplicationCard';
import { PhotoCard } from './PhotoCard';
import { collectPortalItems, type PortalItem, toPortalItems } from './portalItems';
import { useApplicationRows } from './useApplicationRows';

/**
 * `row?: undefined` on the portal kind lets `item.row` be read on both kinds, and a check of it
 * tells TypeScript which one it has.
 */
type Item = { key: string } & ({ portal: PortalItem; row?: undefined } | { row: ApplicationRequirementsRow });

/**
 * A null count is taken as no essays. Sorting, fading and the press all use this, so they agree on
 * which schools have any.
 */
const countEssays = (row: ApplicationRequirementsRow) => row.supplemental_count ?? 0;

/** All essays that the student's applications take: those of the portals, then each school's own. */
export function AllEssaysScreen() {
  const { rows, isPending } = useApplicationRows();
  const { data: stats, isPending: areStatsPending } = useGetEssayStats();
  const { data: portalEssays } = usePortalEssaysQuery();
  const send = useSendScreenMessage();
  const schoolCount = rows.length;

  const items = useMemo((): Item[] => {
    // Both helpers keep to portals found in `rows`. The API's answer brings its own counts, so the
    // numbers on a portal card may change when it arrives.
    const portals = portalEssays ? toPortalItems(portalEssays, rows) : collectPortalItems(rows);
    // Sorts a copy, as `sort` would reorder the array that the hook handed out. Only having essays
    // or not matters, and the sort is stable: counts of 0, 3, null, 1 become 3, 1, 0, null.
    const withEssaysFirst = [...rows].sort(
      (one, other) => Number(countEssays(other) > 0) - Number(countEssays(one) > 0),
    );
    // Portal names and school ids serve as keys in the same list, so each must occur once.
    return [
      ...portals.map((portal) => ({ key: portal.essayType, portal })),
      ...withEssaysFirst.map((row) => ({ key: String(row.inun_id), row })),
    ];
  }, [rows, portalEssays]);

  useFocusEffect(
    useCallback(() => {
      // Depends on the count and not on `rows`: a refreshed array of the same length doesn't send
      // the message again while the screen is in focus.
      if (schoolCount === 0) return;
      send({
        text: `You have ${schoolCount === 1 ? '1 school' : `${schoolCount} schools`}  on your list!`,
        priority: 'low',
      });
    }, [schoolCount, send]),
  );

  // Without the wait for the statistics, the notes card would first show 0 and be disabled, even
  // for a student who has notes.
  if (isPending || areStatsPending) {
    return (
      <View style={styles.page}>
        <LottieSpinner />
      </View>
    );
  }
  // The notes card stands outside the list and so stays in place while the list scrolls. It opens
  // its page only if there is at least one note.
  return (
    <View style={styles.page}>
      <View style={styles.notes}>
        <AnimatedPulseButtonWithNavigation
          title="Notes on your essays"
          iconText={String(stats?.count_of_notes ?? 0)}
          subtitle={
            stats?.last_note_saved ? `Last entry: ${stats.last_note_saved}` : 'Take notes on essays as you read them'
          }
          route="/schools/application/note-list"
          enabled={Boolean(stats?.count_of_notes)}
        />
      </View>
      <FlatList
        data={items}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => (item.row ? <SchoolCard row={item.row} /> : <EssayTypeCard item={item.portal} />)}
        ListHeaderComponent={
          <NovariText type="body" size="md" weight="bold" role="heading">
            {`Essays: ${schoolCount} total schools`}
          </NovariText>
        }
        ListEmptyComponent={<SchoolListEmptyState />}
        windowSize={5}
        bounces={false}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

/**
 * A school without essays keeps its place in the list and in the heading's total, but it is faint
 * and gets no `onPress`, which disables its strip.
 */
function SchoolCard({ row }: { row: ApplicationRequirementsRow }) {
  const router = useRouter();
  const count = countEssays(row);
  const open = () =>
    router.navigate({ pathname: '/application/[id]/essay-prompts', params: { id: String(row.INUN_ID) } });
  return (
    <View style={count === 0 && styles.faint}>
      <ApplicationCard item={row} variant="essay-card" numberOfEssays={count} onPress={count > 0 ? open : undefined} />
    </View>
  );
}

/**
 * Has no photo, so the card shows its colour. `essayType` is the name on the card and also the
 * route's parameter, so the page that opens gets it unchanged.
 */
function EssayTypeCard({ item }: { item: PortalItem }) {
  const router = useRouter();
  const { essayType, applications, schools } = item;
  return (
    <PhotoCard
      title={`${essayType} - Main Essay`}
      subtitle={`${schools} Schools with ${essayType}`}
      color={lightTheme.colors.brand.lightPurple}
      onPress={() => router.navigate({ pathname: '/application/essay-prompts/[type]', params: { type: essayType } })}
    >
      <BadgeV2 size="md" color="gray" label={`${applications} total ${applications === 1 ? 'essay' : 'essays'}`} />
    </PhotoCard>
  );
}

/**
 * The list's bottom padding equals the height of the backpack handle, so that the last card can
 * scroll clear of it.
 */
const styles = StyleSheet.create(({ colors, opacity, spacing }, rt) => ({
  page: {
    flex: 1,
    gap: spacing.sm,
    // where there is no status bar, Tiko's band still needs its room
    paddingTop: Math.max(2 * rt.insets.top, CONTEXTUAL_TIKO_HEADER_HEIGHT),
    backgroundColor: colors.brand.white,
  },
  notes: { paddingHorizontal: spacing.sm },
  list: { gap: spacing.sm, paddingHorizontal: spacing.sm, paddingBottom: BACKPACK_HANDLE_HEIGHT },
  faint: { opacity: opacity[50] },
}));
