/*
 * Shows the acceptance rate in both states and swaps a row of badges for a list of detailed facts
 * when the card opens. Control, student count and rate are derived once from the school data and
 * feed both views, so the two cannot disagree. The badges fade and collapse through a CSS
 * transition, while MorphingWrapper handles the facts, each with its delay from TIMING. A quiz
 * button comes first if the school has quiz data.
 */
import { router } from 'expo-router';
import { Fragment } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { ThiingsBadge } from '@/design/surfaces/ThiingsBadge';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { MorphingWrapper } from '@/school/cards/MorphingWrapper';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { findAcceptanceRate } from '@/services/schools/schoolSelectivity';
import type { SectionTiming } from '../SectionTiming';
import { AcceptanceRateCard } from './AcceptanceRateCard';
import { FastFactCategoryContainer, FastFactSelectivity, FastFactSize, FastFactTestingPolicy } from './facts';
import { formatStudentCount } from './formatStudentCount';
import { ZadEzudPillButton } from './ZadEzudPillButton';

/**
 * The outgoing view starts first in both directions: badges at 0 and facts at 100 on opening,
 * facts at 0 and badges at 100 on closing.
 */
const TIMING: SectionTiming<'badges' | 'categories'> = {
  duration: 600,
  timing: 'linear',
  expandDelay: { badges: 0, categories: 100 },
  collapseDelay: { badges: 100, categories: 0 },
};

/** Closed: how hard it is to get in. Open: what kind of school it is, row by row. */
export function FastFactsSectionMorphing({ isExpanded }: { isExpanded: boolean }) {
  const { schoolData, zadEzudData } = useSchoolData({ schoolDataGuaranteed: true });
  const { INUN_ID, CONTROL, EN_TOT_FT_UG_N: students } = schoolData;
  const rate = findAcceptanceRate(schoolData);
  // String() lets the number 1 and the text '1' both mean public. Any other truthy value counts as
  // private, and an empty one gives undefined, which drops the badge as well as the row.
  const control = CONTROL ? (String(CONTROL) === '1' ? 'Public' : 'Private') : undefined;

  // Filtered before rendering so that dividers fall only between facts that exist. With neither
  // control nor rate, size and tests remain with a single divider. The keys are read again for the
  // Fragments below, so each entry needs one.
  const facts = [
    control && <FastFactCategoryContainer key="control" icon="school" title={`${control.toLowerCase()} school`} />,
    <FastFactSize key="size" size={students} />,
    <FastFactTestingPolicy key="tests" />,
    rate !== undefined && <FastFactSelectivity key="selectivity" acceptanceRate={rate} />,
  ].filter((fact) => !!fact);

  // The badges stay mounted while the card is open, so aria-hidden and pointerEvents have to keep
  // screen readers and touches away from them.
  return (
    <View style={styles.body}>
      {zadEzudData && (
        <ZadEzudPillButton
          title={zadEzudData.title}
          onPress={() => router.navigate(`/game/${INUN_ID}/web/zadezud/0`)}
        />
      )}
      <AcceptanceRateCard acceptanceRate={rate} />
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

/**
 * The hidden overflow clips the badges while their row shrinks to height 0; without it they would
 * spill over the facts.
 */
const badges = plainStyle({ flexDirection: 'row', flexWrap: 'wrap', gap: lightTheme.spacing.xs, overflow: 'hidden' });

const styles = StyleSheet.create(({ colors, spacing }) => ({
  body: { paddingTop: spacing.xxs },
  facts: { paddingTop: spacing.sm },
  divider: { height: 1, backgroundColor: colors.brand.lightBlue },
}));
