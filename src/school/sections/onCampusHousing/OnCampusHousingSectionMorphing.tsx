/*
 * Shows a school's housing policy, the cost of room and board and the years a student must live on
 * campus. The picture, the policy line and the cost row stay in both states; the description, the
 * years and two of the dividers belong to the morphing wrappers, which take their delays from one
 * table. Policy and years come from a shared helper, while the cost is read straight from the
 * school data.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex, type ThiingsKey } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getHousingFigures } from '@/school/android/details/schoolFigures';
import { MorphingDivider } from '@/school/cards/MorphingDivider';
import { MorphingWrapper } from '@/school/cards/MorphingWrapper';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { formatMoney } from '../formatMoney';
import { type SectionTiming, sectionDelays } from '../SectionTiming';

/**
 * The names given to delaysOf below; each needs a delay in both directions.
 */
type Part = 'description' | 'divider2' | 'yearsRequired' | 'divider3';

/**
 * Opening works down the card, from the description at 100 to the last divider at 300. Collapsing
 * works up again, from that divider at 50 to the description at 200.
 */
const TIMING: SectionTiming<Part> = {
  duration: 600,
  timing: 'linear',
  expandDelay: { description: 100, divider2: 200, yearsRequired: 250, divider3: 300 },
  collapseDelay: { description: 200, divider2: 150, yearsRequired: 100, divider3: 50 },
};

/**
 * Looked up by the policy's exact text, capital letter included. The type promises a string for
 * each key, yet another policy gives undefined, which is why the lookup below falls back to
 * NO_POLICY.
 */
const descriptions: Record<string, string> = {
  Guaranteed:
    'Incoming freshmen have guaranteed access to university-managed residence halls during their first year. Housing assignments are typically made based on application date.',
  Prioritized:
    'First-year students receive priority placement for on-campus housing, though availability may vary. Early application is recommended to secure a spot.',
};
const NO_POLICY = 'There is no freshman housing policy';

/** Whether a freshman finds a room, and what it costs. */
export function OnCampusHousingSectionMorphing({ isExpanded }: { isExpanded: boolean }) {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // The policy is put in lower case only for the sentence, "Guaranteed" reading "guaranteed"
  // there; the lookup of the description needs it unchanged.
  const { yearsRequired, policy } = getHousingFigures(schoolData);
  // Bound to the current state, so that each part below only names itself and spreads the result
  // into its props.
  const delaysOf = sectionDelays(TIMING, isExpanded);

  // The first divider is passed a constant isExpanded and delays of 0, because the cost row
  // beneath it shows on the closed card as well. The picture's padding is a percentage at both
  // ends, '36%' and '0%', so that the transition has two values of one unit to move between.
  return (
    <View style={styles.body}>
      <Animated.View
        style={[
          { marginBottom: 8, flexDirection: 'row' },
          // a place between the edges can be moved to, an alignment can't
          cssTransition('paddingLeft', { paddingLeft: isExpanded ? '0%' : '36%' }),
        ]}
      >
        <NovariImage source={ThiingsIndex.housingDorm} contentFit="contain" style={styles.dorm} />
      </Animated.View>
      <NovariText type="body" size="md" weight="regular">
        {'Freshman housing '}
        <NovariText type="body" size="md" weight="bold">
          {policy?.toLowerCase() ?? 'available'}
        </NovariText>
      </NovariText>
      <MorphingWrapper {...delaysOf('description')} marginTop={8}>
        <NovariText type="body" size="sm" weight="regular" color={lightTheme.colors.neutrals[600]}>
          {descriptions[policy ?? ''] ?? NO_POLICY}
        </NovariText>
      </MorphingWrapper>
      <MorphingDivider isExpanded expandDelay={0} collapseDelay={0} />
      <Row icon="housingPriceTag" label="Room & Board Cost" value={formatMoney(schoolData.RM_BD_D)} />
      <MorphingDivider {...delaysOf('divider2')} />
      <MorphingWrapper {...delaysOf('yearsRequired')} marginTop={8}>
        <Row icon="housingCalendar" label="Years Required on Campus" value={yearsRequired} />
      </MorphingWrapper>
      <MorphingDivider {...delaysOf('divider3')} />
    </View>
  );
}

/**
 * The label takes the free width, which pushes the value to the right edge and lines up the values
 * of all rows.
 */
const Row = ({ icon, label, value }: { icon: ThiingsKey; label: string; value: number | string }) => (
  <View style={styles.row}>
    <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={styles.picture} />
    <NovariText type="body" size="md" weight="regular" style={styles.label}>
      {label}
    </NovariText>
    <NovariText type="body" size="md" weight="bold" color={lightTheme.colors.brand.boldPurple}>
      {value}
    </NovariText>
  </View>
);

const styles = StyleSheet.create(({ spacing }) => ({
  body: { paddingTop: spacing.xxs, paddingHorizontal: spacing.md },
  dorm: { width: 75, height: 75 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  picture: { width: 32, height: 32 },
  label: { flex: 1 },
}));
