/*
 * Draws the parts of the academic summary: the term panel, the round gauges, the testing policy
 * with its scores, and the applicant count. Values arrive as props already worked out, apart from
 * the policy itself, which SchoolBase.TestingPolicy shows without being handed any. The term and
 * applicant parts return null when they have nothing to tell, and the score panel drops out when
 * its list is empty. The gauge components have no such check, so the caller must leave them out
 * when a rate is undefined.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Utils } from '@/core/utils/Utils';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { CircularGauge } from '@/design/surfaces/CircularGauge';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { ElevatedWrapper } from '@/school/profile/cards/ElevatedWrapper';
import { SchoolBase } from '@/school/profile/SchoolBase';
import { getGaugeTint, HIGH_BOUNDS, METRIC_BOUNDS } from '../gaugeTint';
import type { TestScore } from './academicSummary';

/**
 * Read once at load, for colours passed as props; the style sheet at the end gets its colours from
 * the theme it is handed.
 */
const { neutrals } = lightTheme.colors;

/**
 * Keys are strings in capitals, because the lookup puts the code in capitals first: "sem" finds
 * "Semester". A code that isn't listed is shown just as it came, so a new one gives a raw label
 * and not a gap.
 */
const terms = new Map([
  ['SEM', 'Semester'],
  ['QTR', 'Quarter'],
  ['TRI', 'Trimester'],
  ['414', '4-1-4'],
  ['CON', 'Continuous'],
  ['OTH', 'Other'],
]);

/** How the school divides its year. */
export function AcademicTermCard({ academicTerm }: { academicTerm: string | null | undefined }) {
  // Null, undefined and an empty string all stop here, so toUpperCase below has text to work on.
  if (!academicTerm) return null;
  return (
    <View style={styles.term}>
      <View style={styles.termPanel}>
        <NovariText type="body" size="sm" weight="regular">
          Academic Term:
        </NovariText>
        <NovariText type="body" size="md" weight="bold">
          {terms.get(academicTerm.toUpperCase()) ?? academicTerm}
        </NovariText>
      </View>
      <NovariImage source={ThiingsIndex.academicTerm} contentFit="contain" style={styles.termPicture} />
    </View>
  );
}

/**
 * Expects a percentage such as 86, not a fraction: the same number becomes the text, the arc and
 * the tint, so 0.86 would read "0.86%". A rate of 0 is valid and is drawn as "0%".
 */
export function GraduationRateGauge({ graduationRate }: { graduationRate: number }) {
  // The tint here is chosen with HIGH_BOUNDS, while MetricRow uses METRIC_BOUNDS, so the same
  // percentage may be coloured differently in the two places.
  return (
    <View style={styles.graduation}>
      <View>
        <NovariText type="display" size="lg" weight="bold">
          {`${graduationRate}%`}
        </NovariText>
        <NovariText type="body" size="sm" weight="regular">
          graduation rate
        </NovariText>
      </View>
      <CircularGauge
        size={100}
        strokeWidth={8}
        percentage={graduationRate}
        tintColor={getGaugeTint(graduationRate, HIGH_BOUNDS)}
        backgroundColor={neutrals[200]}
      />
    </View>
  );
}

/** Two lines of text: more with larger letters. */
export const getMetricHeight = (fontScale: number): number => 52 * Math.max(1, fontScale);

/**
 * The row takes its height from getMetricHeight through the style sheet: a font scale of 1.5 gives
 * 78, while 0.8 is lifted to 1 and gives 52. The lower limit equals the gauge's size, so small
 * letters can't make the row shorter than the gauge. Change the 52 in both places together.
 */
export function MetricRow({ label, value }: { label: string; value: number }) {
  return (
    <View style={styles.metric}>
      <View>
        <NovariText type="body" size="sm" weight="regular" color={neutrals[500]}>
          {label}
        </NovariText>
        <NovariText type="body" size="md" weight="bold">
          {`${value}%`}
        </NovariText>
      </View>
      <CircularGauge
        size={52}
        strokeWidth={5}
        percentage={value}
        tintColor={getGaugeTint(value, METRIC_BOUNDS)}
        backgroundColor={neutrals[200]}
      />
    </View>
  );
}

/** A figure on a soft gradient. */
const Figure = ({ value, caption }: { value: string; caption: string }) => (
  <CloudGradient style={styles.figure}>
    <NovariText type="body" size="lg" weight="bold" numberOfLines={1} adjustsFontSizeToFit>
      {value}
    </NovariText>
    <NovariText type="body" size="sm" weight="regular" color={neutrals[500]}>
      {caption}
    </NovariText>
  </CloudGradient>
);

/**
 * The heading role lets screen readers announce these titles as headings.
 */
const Heading = ({ text }: { text: string }) => (
  <NovariText type="body" size="md" weight="medium" role="heading">
    {text}
  </NovariText>
);

/** What the school makes of test scores, and which ones those who applied had. */
export function TestingPolicyContent({ scores }: { scores: readonly TestScore[] }) {
  // The score panel and the note on percentiles stand under one condition, so the note can't
  // appear without figures to explain. Each test name serves as a key and must occur once in the
  // list. The figures share the row's width equally, and a range too long for its share is shrunk
  // to stay on one line.
  return (
    <View style={styles.block}>
      <ElevatedWrapper containerStyle={styles.panel}>
        <Heading text="Testing Policy" />
        <SchoolBase.TestingPolicy />
      </ElevatedWrapper>
      <NovariText type="body" size="sm" weight="regular" color={neutrals[500]} style={styles.note}>
        (For current year) If a school has a free policy, test scores are not factored into admission.
      </NovariText>
      {scores.length > 0 && (
        <>
          <ElevatedWrapper containerStyle={styles.panel}>
            <Heading text="Test Scores" />
            <View style={styles.figures}>
              {scores.map(({ test, range }) => (
                <Figure key={test} value={range} caption={test} />
              ))}
            </View>
          </ElevatedWrapper>
          <NovariText type="body" size="sm" weight="regular" color={neutrals[500]} style={styles.note}>
            {'The '}
            <NovariText type="body" size="sm" weight="bold">
              25th & 75th
            </NovariText>
            {
              ' percentile SAT & ACT score of applicants who submitted them. May not include the full class for schools with optional testing policies.'
            }
          </NovariText>
        </>
      )}
    </View>
  );
}

/** The record tells no year; these are the figures of the last full one that it was made from. */
const APPLICANTS_YEAR = 2023;

/**
 * The heading's year is a constant and doesn't come with the count, so newer figures need both
 * changed together.
 */
export function TotalApplicantsContent({ totalApplicants }: { totalApplicants: number }) {
  // Written as a negated comparison so that NaN is turned away too, which a plain "<= 0" would let
  // through. It also catches the 0 that getAcademicSummary gives when there is no count.
  if (!(totalApplicants > 0)) return null;
  return (
    <ElevatedWrapper containerStyle={styles.panel}>
      <Heading text={`Total Applicants (${APPLICANTS_YEAR})`} />
      <View style={styles.figures}>
        <Figure value={Utils.formatNumberWithCommas(totalApplicants)} caption="Undergrads" />
      </View>
    </ElevatedWrapper>
  );
}

/**
 * The second argument carries the device's font scale, which the metric rows need for their
 * height. In the term card the picture is 106 high, starts 14 above a box of 75 and so hangs 17
 * below it; the panel's right padding of 100 keeps the text clear of nearly all of it.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }, { fontScale }) => ({
  term: { height: 75, justifyContent: 'center' },
  termPanel: {
    height: 70,
    justifyContent: 'center',
    paddingLeft: spacing.sm,
    paddingRight: 100,
    borderRadius: radius.lg,
    backgroundColor: colors.neutrals[50],
  },
  termPicture: { position: 'absolute', top: -14, right: 0, width: 106, height: 106 },
  graduation: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 80,
    paddingHorizontal: spacing.xs,
  },
  metric: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: getMetricHeight(fontScale),
    paddingHorizontal: spacing.xs,
    borderBottomWidth: 1,
    borderBottomColor: colors.brand.lightBlue,
  },
  // room for the panels' shadows, which the block around them would cut off
  block: { gap: spacing.sm, padding: spacing.xxs },
  panel: { gap: spacing.xs, margin: spacing.xxs },
  note: { paddingHorizontal: spacing.xxs },
  figures: { flexDirection: 'row', gap: spacing.xs },
  figure: { flex: 1, alignItems: 'center', padding: spacing.xs, borderRadius: radius.md },
}));
