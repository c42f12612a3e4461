/*
 * Shows the size of a school's student body, the shares of men and women, the diversity donut with
 * its legend, and the school's rank among the saved ones. All figures come from the school
 * context. The open state goes straight to the slider, while the parts below it get their motion
 * from one timing table. Parts without figures drop out together with their divider.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getGenderShares } from '@/school/android/details/schoolFigures';
import { ComparisonCard } from '@/school/cards/ComparisonCard';
import { MorphingDivider } from '@/school/cards/MorphingDivider';
import { MorphingWrapper } from '@/school/cards/MorphingWrapper';
import { DiversityDonut } from '@/school/profile/diversity/DiversityDonut';
import { DiversityLegend } from '@/school/profile/diversity/DiversityLegend';
import { getDiversityData, getDiversitySlices } from '@/school/profile/diversity/diversityData';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { type SectionTiming, sectionDelays } from '../SectionTiming';
import { StudentCountSlider } from './StudentCountSlider';

/**
 * The keys of both delay tables below, so a new part needs a delay for opening and one for
 * closing.
 */
type Part = 'divider' | 'demographics' | 'secondDivider' | 'donutChart' | 'legend' | 'comparison';

/**
 * Opening runs from top to bottom, from the divider at 200 to the legend and the comparison at
 * 500. Closing runs the other way: the comparison starts at 0 and the divider comes last at 300. A
 * part that is moved in the layout needs new delays in both tables to keep this order.
 */
const TIMING: SectionTiming<Part> = {
  duration: 600,
  timing: 'linear',
  expandDelay: { divider: 200, demographics: 300, secondDivider: 400, donutChart: 400, legend: 500, comparison: 500 },
  collapseDelay: { divider: 300, demographics: 250, secondDivider: 150, donutChart: 100, legend: 50, comparison: 0 },
};

/** How many study there, and who they are. */
export function StudentBodySectionMorphing({ isExpanded }: { isExpanded: boolean }) {
  const { schoolData, derivedData } = useSchoolData({ schoolDataGuaranteed: true });
  const shares = getGenderShares(schoolData);
  // Donut and legend share this one list, so they show the same slices in the same order.
  const slices = getDiversitySlices(getDiversityData(schoolData));
  // Bound to the current direction; each part below asks it by name and spreads the result into
  // its wrapper.
  const delaysOf = sectionDelays(TIMING, isExpanded);

  // The description template is written in braces because a plain JSX attribute would keep \n as
  // two characters instead of breaking the line.
  return (
    <View style={styles.body}>
      <StudentCountSlider
        totalUndergrads={schoolData.EN_TOT_FT_UG_N ?? 0}
        totalStudents={schoolData.EN_TOT_UG_N ?? 0}
        isExpanded={isExpanded}
      />
      {shares && (
        <>
          <MorphingDivider {...delaysOf('divider')} />
          <MorphingWrapper {...delaysOf('demographics')} marginBottom={24}>
            <DemographicsSection male={shares.men} female={shares.women} />
          </MorphingWrapper>
        </>
      )}
      {slices.length > 0 && (
        <>
          <MorphingDivider {...delaysOf('secondDivider')} />
          <MorphingWrapper {...delaysOf('donutChart')} marginTop={24} marginBottom={24}>
            <DiversityDonut slices={slices} />
          </MorphingWrapper>
          <MorphingWrapper {...delaysOf('legend')} marginBottom={24}>
            <DiversityLegend slices={slices} hasSeparators />
          </MorphingWrapper>
        </>
      )}
      <ComparisonCard
        {...delaysOf('comparison')}
        ranking={derivedData.diversityRanking}
        descriptionTemplate={'{rank} most diverse school\nout of {total} saved schools'}
      />
    </View>
  );
}

/** Percentages that make a hundred, as one bar in two colours. */
function DemographicsSection({ male, female }: { male: number; female: number }) {
  // The order matters: the first entry stands on the left, above and below the end of the bar that
  // is drawn for men.
  const ends = [
    { label: 'male', share: male },
    { label: 'female', share: female },
  ];
  // The shares serve directly as flexGrow. With a flexBasis of 0 the parts divide what the thumb
  // leaves free: on a bar 300 wide the thumb takes 33 - 2 * 5 = 23, and shares of 40 and 60 split
  // the other 277 into about 111 and 166.
  return (
    <View style={styles.gender}>
      <NovariText type="body" size="md" weight="bold" style={styles.centred}>
        Demographics
      </NovariText>
      <View style={styles.ends}>
        {ends.map(({ label, share }) => (
          <NovariText key={label} type="body" size="md" weight="bold">
            {`${share}%`}
          </NovariText>
        ))}
      </View>
      <View style={styles.bar} aria-hidden>
        <View style={[styles.part, styles.male, { flexGrow: male }]} />
        <View style={styles.thumb} />
        <View style={[styles.part, styles.female, { flexGrow: female }]} />
      </View>
      <View style={styles.ends}>
        {ends.map(({ label }) => (
          <NovariText key={label} type="body" size="sm" weight="regular">
            {label}
          </NovariText>
        ))}
      </View>
    </View>
  );
}

/**
 * How far each coloured part reaches under the thumb, so that no gap shows beside its rounded
 * ends.
 */
const THUMB_OVERLAP = 5;

/**
 * The bar is as high as the thumb, 17, and the parts of 11 are centred in it, so the thumb stands
 * out by 3 above and below. Its zIndex is needed because the women's part is drawn after it and
 * would otherwise cover its right edge.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  body: { paddingTop: spacing.xs },
  centred: { textAlign: 'center' },
  gender: { gap: spacing.xs, paddingHorizontal: spacing.xs },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  bar: { flexDirection: 'row', alignItems: 'center', height: 17 },
  part: { flexBasis: 0, height: 11 },
  male: {
    borderTopLeftRadius: radius.full,
    borderBottomLeftRadius: radius.full,
    backgroundColor: colors.brand.boldPurple,
  },
  female: {
    borderTopRightRadius: radius.full,
    borderBottomRightRadius: radius.full,
    backgroundColor: colors.brand.orange,
  },
  thumb: {
    zIndex: 1,
    width: 33,
    height: 17,
    marginHorizontal: -THUMB_OVERLAP,
    borderWidth: 3,
    borderColor: colors.brand.white,
    borderRadius: radius.full,
    backgroundColor: lightTheme.colors.brand.lightBlue,
    boxShadow: '0px 0px 6px 0px rgba(80, 62, 241, 0.4)',
  },
}));
