/*
 * Lays out the career figures of the current school for both states of the card. getCareerFigures
 * supplies the numbers and derivedData the rankings, while sectionDelays turns TIMING and
 * isExpanded into props for the parts that appear on opening. Early salary, its comparison and the
 * industry badges stay visible when closed; mid-career pay and job satisfaction belong to the open
 * card. A block whose figure is zero or whose list is empty is left out together with its
 * dividers.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { CircularGauge } from '@/design/surfaces/CircularGauge';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getCareerFigures } from '@/school/android/details/schoolFigures';
import { ComparisonCard } from '@/school/cards/ComparisonCard';
import { MorphingDivider } from '@/school/cards/MorphingDivider';
import { MorphingWrapper } from '@/school/cards/MorphingWrapper';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { formatMoney } from '../formatMoney';
import { getGaugeTint, HIGH_BOUNDS } from '../gaugeTint';
import { type SectionTiming, sectionDelays } from '../SectionTiming';

/**
 * The names of the parts with a delay of their own. Both delay tables in TIMING use them as keys,
 * so a new part needs an entry in each.
 */
type Part =
  'midCareerSalary' | 'midCareerComp' | 'divider2' | 'industryOutcomes' | 'divider3' | 'gauge' | 'satisfactionComp';

/**
 * Opening runs down the card, from 250 for the mid-career salary to 650 for the last comparison.
 * Closing runs back up, from 0 for that comparison to 300 for the salary. A part that is moved in
 * the layout needs new delays in both tables to keep this order.
 */
const TIMING: SectionTiming<Part> = {
  duration: 600,
  timing: 'linear',
  expandDelay: {
    midCareerSalary: 250,
    midCareerComp: 350,
    divider2: 400,
    industryOutcomes: 450,
    divider3: 500,
    gauge: 550,
    satisfactionComp: 650,
  },
  collapseDelay: {
    midCareerSalary: 300,
    midCareerComp: 250,
    divider2: 200,
    industryOutcomes: 150,
    divider3: 100,
    gauge: 50,
    satisfactionComp: 0,
  },
};

/**
 * Shared by the badge style and by the height limit of the closed list. If a badge took its height
 * from its text instead, the limit would cut through a row.
 */
const BADGE_HEIGHT = 24;
const BADGE_GAP = 4;
/**
 * Plain quotes, not a template literal: {rank} and {total} stay in the text as placeholders, and
 * ComparisonCard receives the string as its descriptionTemplate.
 */
const PLACE = '#{rank} of {total} schools you saved';

/** What graduates earn early, where they work, and, in the open card, how it goes on. */
export function CareerOutcomesSectionMorphing({ isExpanded }: { isExpanded: boolean }) {
  const { schoolData, derivedData } = useSchoolData({ schoolDataGuaranteed: true });
  const { earlyEarnings, midEarnings, commonPaths, jobSatisfactionRate } = getCareerFigures(schoolData);
  // Rounded before it is tested, so that a rate of 0.4 becomes 0 and hides the gauge instead of
  // showing "0%". Gauge, tint and text all use this one rounded number.
  const satisfaction = Math.round(jobSatisfactionRate);
  const delaysOf = sectionDelays(TIMING, isExpanded);

  // The first comparison is passed isExpanded as a constant true, which keeps it in the closed
  // card too. The divider below it shows in the closed card only if badges follow. The industry
  // block reads its delay straight from TIMING, because it moves its margin between 8 and 16
  // rather than appearing. Each path serves as its own React key, so commonPaths must not hold the
  // same name twice.
  return (
    <View>
      <Salary time="Early Career" amount={earlyEarnings} />
      <ComparisonCard
        isExpanded
        expandDelay={0}
        collapseDelay={0}
        ranking={derivedData.earlyCareerSalaryRanking}
        descriptionTemplate={PLACE}
      />
      <MorphingDivider isExpanded={isExpanded || commonPaths.length > 0} expandDelay={0} collapseDelay={0} />
      {midEarnings > 0 && (
        <>
          <MorphingWrapper {...delaysOf('midCareerSalary')}>
            <Salary time="Mid-Career" amount={midEarnings} />
          </MorphingWrapper>
          <ComparisonCard
            {...delaysOf('midCareerComp')}
            ranking={derivedData.midCareerSalaryRanking}
            descriptionTemplate={PLACE}
          />
          <MorphingDivider {...delaysOf('divider2')} />
        </>
      )}
      {commonPaths.length > 0 && (
        <>
          <Animated.View
            style={cssTransition(
              'marginTop',
              { marginTop: isExpanded ? 16 : 8 },
              { delay: (isExpanded ? TIMING.expandDelay : TIMING.collapseDelay).industryOutcomes },
            )}
          >
            <NovariText type="body" size="sm" weight="regular" style={styles.inset}>
              Industry Outcomes:
            </NovariText>
            <View style={[styles.inset, styles.badges, !isExpanded && styles.closedBadges]}>
              {commonPaths.map((path) => (
                <View key={path} style={styles.badge}>
                  <NovariText type="body" size="sm" weight="medium">
                    {path}
                  </NovariText>
                </View>
              ))}
            </View>
          </Animated.View>
          {satisfaction > 0 && <MorphingDivider {...delaysOf('divider3')} />}
        </>
      )}
      {satisfaction > 0 && (
        <>
          <MorphingWrapper {...delaysOf('gauge')}>
            <JobSatisfactionGauge satisfactionRate={satisfaction} />
          </MorphingWrapper>
          <ComparisonCard
            {...delaysOf('satisfactionComp')}
            ranking={derivedData.jobSatisfactionRanking}
            descriptionTemplate={PLACE}
          />
        </>
      )}
    </View>
  );
}

/**
 * The inner text sets only the time in bold, and the spaces sit inside the string literals because
 * JSX would trim them at the line ends.
 */
const Salary = ({ time, amount }: { time: string; amount: number }) => (
  <View style={styles.inset}>
    <NovariText type="body" size="sm" weight="regular">
      {'Avg. '}
      <NovariText type="body" size="sm" weight="bold">
        {time}
      </NovariText>
      {' Salary'}
    </NovariText>
    <NovariText type="display" size="md" weight="bold">
      {formatMoney(amount)}
    </NovariText>
  </View>
);

/**
 * Expects a whole percentage from 0 to 100, not a fraction: 82 is printed as "82%" and handed to
 * the gauge unchanged.
 */
const JobSatisfactionGauge = ({ satisfactionRate }: { satisfactionRate: number }) => (
  <View style={styles.gauge}>
    <CircularGauge
      size={140}
      strokeWidth={10}
      percentage={satisfactionRate}
      tintColor={getGaugeTint(satisfactionRate, HIGH_BOUNDS)}
      backgroundColor={lightTheme.colors.neutrals[200]}
    />
    <NovariText type="display" size="md" weight="bold">
      {`${satisfactionRate}%`}
    </NovariText>
    <NovariText type="body" size="sm" weight="regular">
      Job Satisfaction rate
    </NovariText>
  </View>
);

/**
 * The limit for closed badges comes to 3 * 24 + 2 * 4 = 80, three rows and the two gaps between
 * them; a fourth row is clipped until the card opens.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  inset: { paddingHorizontal: spacing.xs },
  badges: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spacing.xs,
    rowGap: BADGE_GAP,
    marginTop: spacing.xxs,
  },
  // whole rows only
  closedBadges: { maxHeight: 3 * BADGE_HEIGHT + 2 * BADGE_GAP, overflow: 'hidden' },
  badge: {
    height: BADGE_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
    borderRadius: radius.smmd,
    backgroundColor: colors.neutrals[50],
  },
  gauge: { alignItems: 'center', gap: spacing.xxs },
}));
