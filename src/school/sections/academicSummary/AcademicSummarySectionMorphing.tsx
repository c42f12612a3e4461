/*
 * Lays out the body of the academic card and moves it between its closed and open form. The
 * wrapped parts open and close in place, each after its own delay. The term travels instead: its
 * box gives up its height and slides down by `way`, while an empty box further below opens to the
 * term's size to receive it. So `way` must equal the summed heights and margins of what lies
 * between, and a change to one of those rows has to be made in both places.
 */
import { useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { ComparisonCard } from '@/school/cards/ComparisonCard';
import { MorphingDivider } from '@/school/cards/MorphingDivider';
import { MorphingWrapper } from '@/school/cards/MorphingWrapper';
import type { SchoolRanking } from '@/services/schools/SchoolRanking';
import { type SectionTiming, sectionDelays } from '../SectionTiming';
import {
  AcademicTermCard,
  GraduationRateGauge,
  getMetricHeight,
  MetricRow,
  TestingPolicyContent,
  TotalApplicantsContent,
} from './academicMetrics';
import type { AcademicSummary } from './academicSummary';
import { OfferedProgramsBadges } from './OfferedProgramsBadges';

/**
 * The names tie a part to its two delays; a new one needs an entry in both records below.
 */
type Part =
  | 'comparisonCard'
  | 'metricRow1'
  | 'metricRow2'
  | 'testingPolicy'
  | 'totalApplicants'
  | 'academicTermCard'
  | 'offeredPrograms';

/**
 * Closing runs against opening: the programs at the bottom go first, at 0 ms, and the comparison
 * at the top last, at 300 ms.
 */
const TIMING: SectionTiming<Part> = {
  duration: 600,
  timing: 'linear',
  expandDelay: {
    comparisonCard: 0,
    metricRow1: 100,
    metricRow2: 200,
    testingPolicy: 250,
    totalApplicants: 300,
    academicTermCard: 350,
    offeredPrograms: 400,
  },
  collapseDelay: {
    comparisonCard: 300,
    metricRow1: 250,
    metricRow2: 200,
    testingPolicy: 150,
    totalApplicants: 100,
    academicTermCard: 50,
    offeredPrograms: 0,
  },
};

/**
 * Used for the closed term and for the empty box that receives it, so that the two match.
 */
const TERM_HEIGHT = 75;

type Props = {
  data: AcademicSummary;
  isExpanded: boolean;
  graduationRateRanking: SchoolRanking<'rate'> | null;
};

/** The term stands below the gauge; when the card opens it slides down and makes room for the other rates. */
export function AcademicSummarySectionMorphing({ data, isExpanded, graduationRateRanking }: Props) {
  // rows of fixed heights, so that the term comes to rest exactly below them
  const { fontScale } = useWindowDimensions();
  const metricHeight = getMetricHeight(fontScale);
  // Grows with the font but doesn't shrink with it: 108 at a scale of 1.5, still 72 at 0.8.
  const comparisonHeight = 72 * Math.max(1, fontScale);
  // Shared by the sliding term and the empty box, so that both start together: after 350 ms on
  // opening, 50 ms on closing.
  const termDelay = (isExpanded ? TIMING.expandDelay : TIMING.collapseDelay).academicTermCard;
  const delaysOf = sectionDelays(TIMING, isExpanded);
  // The margins are used twice, for drawing the rows and for adding up `way`.
  const metrics = [
    { part: 'metricRow1', label: 'acceptance rate', value: data.acceptanceRate, marginTop: 8 },
    { part: 'metricRow2', label: 'first year retention rate', value: data.firstYearRetentionRate, marginTop: 0 },
  ] as const;
  // A missing rate drops out of the rows and of the sum alike, so the term still lands in the
  // right place. A rate of 0 is known and stays.
  const shown = metrics.flatMap(({ value, ...metric }) => (value === undefined ? [] : [{ ...metric, value }]));
  // what opens between the divider and the term's new place
  const way =
    (graduationRateRanking ? comparisonHeight + 16 : 0) +
    shown.reduce((sum, { marginTop }) => sum + metricHeight + marginTop, 0) +
    8;

  // The term's `zIndex` keeps it above the later rows that it slides across. With a ranking and
  // both rates at font scale 1, it moves by 72 + 16 for the comparison, two metric heights + 8 for
  // the rows, and a last 8, which is the top margin of the empty box. The comparison card itself
  // is fixed as expanded without delays, because the wrapper around it does the opening. With no
  // applicants their wrapper has no margin either, so no gap is left.
  return (
    <View>
      {data.graduationRate !== undefined && <GraduationRateGauge graduationRate={data.graduationRate} />}
      <MorphingDivider isExpanded expandDelay={0} collapseDelay={0} />
      <Animated.View
        style={[
          { zIndex: 1 },
          cssTransition(
            ['transform', 'height', 'marginBottom'],
            {
              transform: [{ translateY: isExpanded ? way : 0 }],
              height: isExpanded ? 0 : TERM_HEIGHT,
              marginBottom: isExpanded ? 0 : 8,
            },
            { delay: termDelay },
          ),
        ]}
      >
        <AcademicTermCard academicTerm={data.academicTerm} />
      </Animated.View>
      {graduationRateRanking && (
        <MorphingWrapper {...delaysOf('comparisonCard')} height={comparisonHeight} marginTop={16}>
          <ComparisonCard
            isExpanded
            expandDelay={0}
            collapseDelay={0}
            ranking={graduationRateRanking}
            descriptionTemplate="{rank} highest out of {total} in your saved schools"
          />
        </MorphingWrapper>
      )}
      {shown.map(({ part, label, value, marginTop }) => (
        <MorphingWrapper key={part} {...delaysOf(part)} height={metricHeight} marginTop={marginTop}>
          <MetricRow label={label} value={value} />
        </MorphingWrapper>
      ))}
      {!!data.academicTerm && (
        <Animated.View
          style={cssTransition(
            ['height', 'marginTop'],
            { height: isExpanded ? TERM_HEIGHT : 0, marginTop: isExpanded ? 8 : 0 },
            { delay: termDelay, duration: 400 },
          )}
        />
      )}
      <MorphingWrapper {...delaysOf('totalApplicants')} marginTop={data.totalApplicants > 0 ? 16 : 0}>
        <TotalApplicantsContent totalApplicants={data.totalApplicants} />
      </MorphingWrapper>
      <MorphingWrapper {...delaysOf('testingPolicy')} marginTop={16}>
        <TestingPolicyContent scores={data.scores} />
      </MorphingWrapper>
      <MorphingWrapper {...delaysOf('offeredPrograms')} marginTop={16}>
        <OfferedProgramsBadges programs={data.offeredPrograms} />
      </MorphingWrapper>
    </View>
  );
}
