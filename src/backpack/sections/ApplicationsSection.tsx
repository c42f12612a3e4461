/*
 * Shows the applications card of the backpack: a heading with the number of schools, the task
 * section, and two tiles for essay prompts and resources. The numbers come from the data store and
 * may be undefined while they aren't known, which is kept apart from 0 throughout. The arrow and
 * both tiles navigate first and then collapse the backpack through the same close function.
 */
import { type Href, router } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useBackpackDataStore, useBackpackSchoolsOnly, useOnceCounted } from '../useBackpackDataStore';
import { useBackpackStore } from '../useBackpackStore';
import { countLabel, sectionCard } from './SectionCard';
import { TaskSection } from './TaskSection';

/**
 * The fixed light theme serves the plain styles below, which are built once when the module loads;
 * the StyleSheet at the end gets its theme passed in.
 */
const { colors, radius, spacing } = lightTheme;

/** What there is to do for the applications. */
export function ApplicationsSection() {
  // The pill is tested against undefined and not for truth, so a count of 0 is shown while an
  // unknown one hides the pill.
  const schools = useOnceCounted(useBackpackSchoolsOnly());
  // The store may hold null here, and the tile accepts only a number or undefined.
  const essays = useBackpackDataStore(
    ({ essayStats }) => essayStats.data?.distinct_supplemental_essay_count ?? undefined,
  );
  // An empty list gives 0; missing data gives undefined.
  const resources = useBackpackDataStore((store) => store.resources.data?.length);
  const setExpanded = useBackpackStore((store) => store.setExpanded);
  const close = () => setExpanded(false);

  return (
    <View style={[sectionCard, styles.card]}>
      <View style={styles.header}>
        <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.title}>
          Applications
        </NovariText>
        {schools !== undefined && (
          <View style={styles.pill}>
            <NovariText type="body" size="sm" weight="bold" aria-label={`${schools} schools`} style={styles.pillText}>
              {schools}
            </NovariText>
          </View>
        )}
        <View style={styles.space} />
        <PressToScale
          role="link"
          aria-label="All applications"
          onPress={() => {
            // The route is requested before the backpack collapses; the tiles keep the same order
            // through onOpened.
            router.navigate('/schools/my-apps/all-applications');
            close();
          }}
          style={arrow}
        >
          <IconIndex.v2.ArrowRightNew color={colors.brand.boldPurple} />
        </PressToScale>
      </View>
      <TaskSection />
      <View style={styles.tiles}>
        <BottomStatsItem label="Essay Prompts" count={essays} href="/schools/application/essay-list" onOpened={close} />
        <BottomStatsItem label="Resources" count={resources} href="/schools/my-apps/resources" onOpened={close} />
      </View>
    </View>
  );
}

/**
 * With an undefined count the tile still renders and works as a link, just without a number, since
 * React draws nothing for undefined.
 */
type StatsProps = { label: string; count: number | undefined; href: Href; onOpened: () => void };

function BottomStatsItem({ label, count, href, onOpened }: StatsProps) {
  return (
    <PressToScale
      role="link"
      aria-label={countLabel(label, count)}
      onPress={() => {
        router.navigate(href);
        onOpened();
      }}
      style={tile}
    >
      <NovariText type="body" size="sm" weight="bold" style={styles.tileLabel}>
        {label}
      </NovariText>
      <NovariText type="body" size="sm" weight="bold" style={styles.tileCount}>
        {count}
      </NovariText>
    </PressToScale>
  );
}

/**
 * The negative margin takes 10 off each side, so the 44 by 44 press area takes up only 24 by 24 in
 * the header row and doesn't make it taller.
 */
const arrow = plainStyle({ width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' });
/**
 * Equal flex gives both tiles the same width. The height is a minimum, so larger text can stretch
 * the tile. The shadow is spread first, so a key set here wins over the same key in it.
 */
const tile = plainStyle({
  ...shadowStyle,
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: spacing.xs,
  minHeight: 48,
  paddingHorizontal: spacing.sm,
  borderRadius: radius.mdlg,
  backgroundColor: colors.brand.white,
});

/**
 * The title may shrink, so a long heading gives way to the pill and the arrow, and the empty space
 * element takes the remaining width and pushes the arrow to the far edge. In a tile only the label
 * shrinks, which keeps the number whole. The pill's minimum width stops a single digit from making
 * it too narrow.
 */
const styles = StyleSheet.create((theme) => ({
  card: { gap: theme.spacing.md },
  header: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing.xs },
  title: { flexShrink: 1, color: theme.colors.brand.solidBlack },
  pill: {
    minWidth: 28,
    alignItems: 'center',
    paddingHorizontal: theme.spacing.xs,
    paddingVertical: 2,
    borderRadius: theme.radius.full,
    backgroundColor: theme.colors.purple[50],
  },
  pillText: { color: theme.colors.brand.boldPurple },
  space: { flex: 1 },
  tiles: { flexDirection: 'row', gap: theme.spacing.xs },
  tileLabel: { flexShrink: 1, color: theme.colors.brand.solidBlack },
  tileCount: { opacity: 0.5 },
}));
