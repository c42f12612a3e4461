import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { ComparisonCard } from '@/school/cards/ComparisonCard';
import { MorphingDivider } from '@/school/cards/MorphingDivider';
import { MorphingWrapper } from '@/school/cards/MorphingWrapper';
import type { SchoolRanking } from '@/services/schools/SchoolRanking';
import type { SectionTiming } from '../SectionTiming';
import {
  AcademicTermCard,
  GraduationRateGauge,
  MetricRow,
  TestingPolicyContent,
  TotalApplicantsContent,
} from './academicMetrics';
import type { AcademicSummary } from './academicSummary';
import { OfferedProgramsBadges } from './OfferedProgramsBadges';

type Part =
  | 'comparisonCard'
  | 'metricRow1'
  | 'metricRow2'
  | 'testingPolicy'
  | 'totalApplicants'
  | 'academicTermCard'
  | 'offeredPrograms';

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

const TERM_HEIGHT = 75;
const METRIC_HEIGHT = 52;
const COMPARISON_HEIGHT = 72;

type Props = {
  data: AcademicSummary;
  isExpanded: boolean;
  graduationRateRanking: SchoolRanking<'rate'> | null;
};

/** The term stands below the gauge; when the card opens it slides down and makes room for the other rates. */
export function AcademicSummarySectionMorphing({ data, isExpanded, graduationRateRanking }: Props) {
  const delays = isExpanded ? TIMING.expandDelay : TIMING.collapseDelay;
  const delaysOf = (part: Part) => ({
    isExpanded,
    expandDelay: TIMING.expandDelay[part],
    collapseDelay: TIMING.collapseDelay[part],
  });
  const metrics = [
    { part: 'metricRow1', label: 'acceptance rate', value: data.acceptanceRate, marginTop: 8 },
    { part: 'metricRow2', label: 'first year retention rate', value: data.firstYearRetentionRate, marginTop: 0 },
  ] as const;
  const shown = metrics.flatMap(({ value, ...metric }) => (value === undefined ? [] : [{ ...metric, value }]));
  // what opens between the divider and the term's new place
  const way =
    (graduationRateRanking ? COMPARISON_HEIGHT + 16 : 0) +
    shown.reduce((sum, { marginTop }) => sum + METRIC_HEIGHT + marginTop, 0) +
    8;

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
            { delay: delays.academicTermCard },
          ),
        ]}
      >
        <AcademicTermCard academicTerm={data.academicTerm} />
      </Animated.View>
      {graduationRateRanking && (
        <Slot isExpanded={isExpanded} delay={delays.comparisonCard} height={COMPARISON_HEIGHT} marginTop={16}>
          <ComparisonCard
            isExpanded
            expandDelay={0}
            collapseDelay={0}
            ranking={graduationRateRanking}
            descriptionTemplate="{rank} highest out of {total} in your saved schools"
          />
        </Slot>
      )}
      {shown.map(({ part, label, value, marginTop }) => (
        <Slot key={part} isExpanded={isExpanded} delay={delays[part]} height={METRIC_HEIGHT} marginTop={marginTop}>
          <MetricRow label={label} value={value} />
        </Slot>
      ))}
      {!!data.academicTerm && (
        <Animated.View
          style={cssTransition(
            ['height', 'marginTop'],
            { height: isExpanded ? TERM_HEIGHT : 0, marginTop: isExpanded ? 8 : 0 },
            { delay: delays.academicTermCard, duration: 400 },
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

type SlotProps = { isExpanded: boolean; delay: number; height: number; marginTop: number; children: ReactNode };

/** A row of a fixed height, so that the term comes to rest exactly below it. */
const Slot = ({ isExpanded, delay, height, marginTop, children }: SlotProps) => (
  <Animated.View
    aria-hidden={!isExpanded}
    style={[
      { overflow: 'hidden', pointerEvents: isExpanded ? 'auto' : 'none' },
      cssTransition(
        ['opacity', 'height', 'marginTop'],
        { opacity: isExpanded ? 1 : 0, height: isExpanded ? height : 0, marginTop: isExpanded ? marginTop : 0 },
        { delay },
      ),
    ]}
  >
    {children}
  </Animated.View>
);
