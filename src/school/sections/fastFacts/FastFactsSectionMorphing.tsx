import { type Href, router } from 'expo-router';
import { Fragment, type ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex, type ThiingsKey } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { ThiingsBadge } from '@/design/surfaces/ThiingsBadge';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { MorphingWrapper } from '@/school/cards/MorphingWrapper';
import { getTestingPolicy } from '@/school/profile/blocks/getTestingPolicy';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { HARDCODED_SCHOOLS_ACCEPTANCE_RATE_FOR_SELECTIVITY_MAP } from '@/services/schools/schoolSelectivity';
import type { SectionTiming } from '../SectionTiming';
import { formatStudentCount } from './formatStudentCount';
import { getSelectivityColors } from './getSelectivityColors';
import { SchoolDetailsRatePillBar } from './SchoolDetailsRatePillBar';

const TIMING: SectionTiming<'badges' | 'categories'> = {
  duration: 600,
  timing: 'linear',
  expandDelay: { badges: 0, categories: 100 },
  collapseDelay: { badges: 100, categories: 0 },
};

/** So many full-time undergraduates fill the bar. */
const LARGEST_SCHOOL = 80_000;
const { brand, neutrals } = lightTheme.colors;

/** Closed: how hard it is to get in. Open: what kind of school it is, row by row. */
export function FastFactsSectionMorphing({ isExpanded }: { isExpanded: boolean }) {
  const { schoolData, zadEzudData } = useSchoolData({ schoolDataGuaranteed: true });
  const { INUN_ID, ACCEPTANCE_RATE, CONTROL, EN_TOT_FT_UG_N: students } = schoolData;
  const rate = HARDCODED_SCHOOLS_ACCEPTANCE_RATE_FOR_SELECTIVITY_MAP[INUN_ID] ?? ACCEPTANCE_RATE ?? undefined;
  const band = rate === undefined ? undefined : getSelectivityColors(rate);
  const rateText = rate === undefined ? 'N/A' : `${Math.round(rate * 100)}%`;
  const control = CONTROL ? (String(CONTROL) === '1' ? 'Public' : 'Private') : undefined;

  const facts = [
    control && <Fact key="control" icon="school" title={`${control.toLowerCase()} school`} />,
    <Fact key="size" icon="groupOfPeople" title={formatStudentCount(students, { includeSuffix: true })}>
      {!!students && (
        <SchoolDetailsRatePillBar
          value={students / LARGEST_SCHOOL}
          thumbColor={brand.boldPurple}
          thumbBorderColor={brand.lightPurple}
        />
      )}
    </Fact>,
    <Fact key="tests" icon="testBooklet" title={`test ${getTestingPolicy(schoolData)}`} />,
    rate !== undefined && band && (
      <Fact key="selectivity" icon="jobApplicationForm" title={band.label ?? 'non-selective'}>
        <View style={styles.rate}>
          <SchoolDetailsRatePillBar
            value={rate}
            thumbColor={band.baseColor}
            thumbBorderColor={band.lightColor}
            contentContainerStyle={styles.flat}
          />
          <NovariText type="label" size="sm" weight="bold" color={band.baseColor} style={styles.centred}>
            {`${rateText} Acceptance Rate`}
          </NovariText>
        </View>
      </Fact>
    ),
  ].filter((fact) => !!fact);

  return (
    <View style={styles.body}>
      {zadEzudData && (
        <TouchableOpacity
          role="button"
          activeOpacity={0.8}
          onPress={() => router.navigate(`/game/${INUN_ID}/web/zadezud/0` as Href)}
          style={styles.quiz}
        >
          <NovariText type="body" size="sm" weight="bold" color={brand.white}>
            {zadEzudData.title}
          </NovariText>
          <View style={styles.arrow}>
            <IconIndex.v2.ArrowUpRight width={12} height={12} color={brand.white} />
          </View>
        </TouchableOpacity>
      )}
      <View style={styles.rateCard}>
        <NovariText type="body" size="sm" weight="bold" color={neutrals[700]}>
          {`${rateText} Acceptance Rate`}
        </NovariText>
        {rate !== undefined && band && (
          <SchoolDetailsRatePillBar
            size="lg"
            value={rate}
            thumbColor={band.baseColor}
            thumbBorderColor={band.lightColor}
          />
        )}
      </View>
      <Animated.View
        aria-hidden={isExpanded}
        style={[
          badges,
          { pointerEvents: isExpanded ? 'none' : 'auto' },
          cssTransition(
            ['opacity', 'height', 'marginTop'],
            {
              opacity: isExpanded ? 0 : 1,
              height: isExpanded ? 0 : 'auto',
              marginTop: isExpanded ? 0 : lightTheme.spacing.sm,
            },
            { delay: (isExpanded ? TIMING.expandDelay : TIMING.collapseDelay).badges },
          ),
        ]}
      >
        {control && <ThiingsBadge icon="school" label={control} />}
        <ThiingsBadge icon="groupOfPeople" label={formatStudentCount(students, { includeSuffix: true })} />
      </Animated.View>
      <MorphingWrapper
        isExpanded={isExpanded}
        expandDelay={TIMING.expandDelay.categories}
        collapseDelay={TIMING.collapseDelay.categories}
      >
        <View style={styles.facts}>
          {facts.map((fact, index) => (
            <Fragment key={fact.key}>
              {index > 0 && <View style={styles.divider} />}
              {fact}
            </Fragment>
          ))}
        </View>
      </MorphingWrapper>
    </View>
  );
}

const Fact = ({ icon, title, children }: { icon: ThiingsKey; title: string; children?: ReactNode }) => (
  <View style={styles.fact}>
    <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={styles.picture} />
    <NovariText type="body" size="md" weight="bold">
      {title}
    </NovariText>
    {children}
  </View>
);

// an animated view in a browser takes plain styles only
const badges = { flexDirection: 'row', flexWrap: 'wrap', gap: lightTheme.spacing.xs, overflow: 'hidden' } as const;

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  body: { paddingTop: spacing.xxs },
  quiz: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xxs,
    marginBottom: spacing.xs,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 32,
    backgroundColor: colors.brand.boldPurple,
  },
  arrow: { width: 19, height: 19, alignItems: 'center', justifyContent: 'center' },
  rateCard: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    minHeight: 52,
    paddingHorizontal: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.neutrals[50],
  },
  facts: { paddingTop: spacing.sm },
  fact: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 64 },
  picture: { width: 32, height: 32 },
  divider: { height: 1, backgroundColor: colors.brand.lightBlue },
  rate: { flex: 1, gap: spacing.xs },
  flat: { flex: 0 },
  centred: { textAlign: 'center' },
}));
