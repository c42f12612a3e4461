/*
 * Lays out the financial card's content and moves it between a closed and an open state. One
 * boolean drives this: it picks a set of delays, and the blocks animate their opacity, size and
 * margins towards that state instead of being swapped. The student's ZIP code, compared with the
 * school's state, decides which total shows first, and the tabs of the open card can turn that
 * choice over. The cost rows read the school's figures themselves and are told only which side to
 * show.
 */
import { use, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariTabBar } from '@/design/detail/NovariTabBar';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { openInAppBrowser } from '@/platform/openAddress';
import { CanOpenContext } from '@/school/cards/CanOpenContext';
import { ComparisonCard } from '@/school/cards/ComparisonCard';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { ONBOARDING_QUESTIONS } from '@/services/onboarding/ONBOARDING_QUESTIONS';
import { useGetOnboardingQADataQuery } from '@/services/onboarding/useGetOnboardingQADataQuery';
import { ClosedCardTitle } from '../ClosedCardTitle';
import { formatMoney } from '../formatMoney';
import type { SectionTiming } from '../SectionTiming';
import { CostRow } from './CostRow';
import { isInState } from './costs';
import { MorphingPriceCalculatorCTA } from './MorphingPriceCalculatorCTA';

/**
 * Both delay tables need an entry for each of these names, so a new part doesn't compile until it
 * has a delay in both directions.
 */
type Part =
  'titleTranslate' | 'priceCalcTransform' | 'priceCalcMorph' | 'priceCalcContent' | 'comparison' | 'tabs' | 'dataRows';

/**
 * Opening starts with the title and the button's movement at 0 and ends with the rows at 500.
 * Collapsing runs the other way: the rows go first at 50, the title last at 250. Duration and
 * timing are handed only to the calculator button; the other blocks here get just a delay, or
 * none.
 */
const TIMING: SectionTiming<Part> = {
  duration: 600,
  timing: 'linear',
  expandDelay: {
    titleTranslate: 0,
    priceCalcTransform: 0,
    priceCalcMorph: 200,
    priceCalcContent: 400,
    comparison: 300,
    tabs: 400,
    dataRows: 500,
  },
  collapseDelay: {
    titleTranslate: 250,
    priceCalcTransform: 250,
    priceCalcMorph: 200,
    priceCalcContent: 150,
    comparison: 150,
    tabs: 100,
    dataRows: 50,
  },
};

/**
 * The order matters: index 0 is read as the in-state side, both for marking the active tab and for
 * handling a press.
 */
const TABS = [{ label: 'In-state' }, { label: 'Out-of-State' }];
const { spacing, colors } = lightTheme;

/**
 * The sign carries a space, so an amount reads "$ 23.5k" here; an unknown one is still a plain
 * "N/A" without a sign.
 */
const money = (amount: number | null | undefined) => formatMoney(amount, '$ ');

/** What a year costs. Which total shows first follows from where the student lives. */
export function FinancialDetailsSectionMorphing({ isExpanded }: { isExpanded: boolean }) {
  // Where the card can't be opened, the letter and the tabs aren't rendered at all, rather than
  // being kept folded at height 0. The side then simply follows from the ZIP code.
  const canOpen = use(CanOpenContext);
  const { schoolData, derivedData } = useSchoolData({ schoolDataGuaranteed: true });
  const { data: answers } = useGetOnboardingQADataQuery();
  // Undefined while the answers are loading, and also when the question has no answer.
  const zipCode = answers?.[ONBOARDING_QUESTIONS.ZIP_CODE]?.answer.answer_value?.answer;
  // isInState gives undefined without a ZIP code. That counts as living elsewhere, so the
  // out-of-state side is active until an answer arrives.
  const livesInState = isInState(zipCode, schoolData) ?? false;
  // a press turns the side over, until another answer about the ZIP code arrives
  const [turnedOver, setTurnedOver] = useState<unknown>();
  // The mark holds the ZIP code it was made for. With "90210" and an in-state school, pressing
  // "Out-of-State" stores "90210" and flips the side; after a change to another code the two no
  // longer match, and the side follows the address again. Pressing the tab of the student's own
  // side clears the mark. String() is needed for a missing code: it becomes the text "undefined",
  // which differs from the undefined that means no press.
  const showsInState = turnedOver === String(zipCode) ? !livesInState : livesInState;

  // The delays and the new targets come from the same render, so each change runs with the delays
  // of the state it is heading for. ComparisonCard is the exception: it is handed both numbers.
  const delays = isExpanded ? TIMING.expandDelay : TIMING.collapseDelay;
  // A missing or empty address removes the button. A press doesn't wait for the browser, hence the
  // void before the call.
  const calculator = schoolData.URL_ADDRESS_PRICE_CALC;
  // Folding a block to height 0 doesn't by itself take it from screen readers or touches, so the
  // tabs while closed and the scholarships badge while open also get aria-hidden and no pointer
  // events. The thin line above the badge is a view 1 high that folds together with its margins.
  return (
    <View>
      <View style={styles.headerRoom} />
      <ClosedCardTitle
        title="Financial Details"
        height={26}
        lift={38}
        isExpanded={isExpanded}
        transition={{ delay: delays.titleTranslate }}
      />
      {!!calculator && (
        <MorphingPriceCalculatorCTA
          isExpanded={isExpanded}
          onPress={() => void openInAppBrowser(calculator)}
          transitionConfig={{
            duration: TIMING.duration,
            timing: TIMING.timing,
            delays: {
              transform: delays.priceCalcTransform,
              layout: delays.priceCalcMorph,
              content: delays.priceCalcContent,
            },
          }}
        />
      )}
      <ComparisonCard
        isExpanded={isExpanded}
        expandDelay={TIMING.expandDelay.comparison}
        collapseDelay={TIMING.collapseDelay.comparison}
        ranking={derivedData.costRanking}
        descriptionTemplate="{rank} most expensive out of {total} saved schools"
        polarity="negative"
      />
      {canOpen && (
        <Animated.View
          aria-hidden={!isExpanded}
          style={[
            { alignItems: 'center', overflow: 'hidden', pointerEvents: isExpanded ? 'auto' : 'none' },
            cssTransition(
              ['opacity', 'transform', 'height', 'marginBottom'],
              {
                opacity: isExpanded ? 1 : 0,
                transform: [{ scale: isExpanded ? 1 : 0.9 }],
                height: isExpanded ? 'auto' : 0,
                marginBottom: isExpanded ? 12 : 0,
              },
              { delay: delays.tabs },
            ),
          ]}
        >
          <NovariImage source={ThiingsIndex.finDetailsLetter} contentFit="contain" style={styles.letter} />
          <View style={styles.tabs}>
            <NovariTabBar
              tabs={TABS}
              activeIndex={showsInState ? 0 : 1}
              onPress={(index) => setTurnedOver((index === 0) === livesInState ? undefined : String(zipCode))}
            />
          </View>
        </Animated.View>
      )}
      <CostRows isExpanded={isExpanded} showsInState={showsInState} delay={delays.dataRows} />
      <Animated.View
        aria-hidden
        style={[
          { backgroundColor: colors.brand.lightBlue },
          cssTransition(['opacity', 'height', 'marginVertical'], {
            opacity: isExpanded ? 0 : 1,
            height: isExpanded ? 0 : 1,
            marginVertical: isExpanded ? 0 : spacing.xs,
          }),
        ]}
      />
      <Animated.View
        aria-hidden={isExpanded}
        style={[
          { overflow: 'hidden', pointerEvents: isExpanded ? 'none' : 'auto' },
          cssTransition(['opacity', 'transform', 'height'], {
            opacity: isExpanded ? 0 : 1,
            transform: [{ translateY: isExpanded ? -10 : 0 }],
            height: isExpanded ? 0 : 'auto',
          }),
        ]}
      >
        <ScholarshipsBadge totalCount={12} verifiedCount={4} />
      </Animated.View>
    </View>
  );
}

type CostRowsProps = { isExpanded: boolean; showsInState: boolean; delay: number };

/** The net price shows only on the open card, between the other two. */
function CostRows({ isExpanded, showsInState, delay }: CostRowsProps) {
  // The chosen side touches only the total: CINSON for in-state, COTSON for out-of-state. A figure
  // that is missing reads "N/A" and its row stays.
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // The folded Net Price wrapper is still a child of this column, so the gap counts on both sides
  // of it; its negative top margin takes that extra room back while the card is closed. Only this
  // wrapper waits for the delay, the rows around it start without it. The row inside is always in
  // its open look, because the wrapper does the fading and clipping.
  return (
    <Animated.View
      style={[
        { paddingHorizontal: 10 },
        cssTransition(['gap', 'paddingTop', 'paddingBottom'], {
          gap: isExpanded ? 28 : spacing.sm,
          // the button above the closed card's rows takes some of their room
          paddingTop: isExpanded ? 0 : spacing.md,
          paddingBottom: isExpanded ? 0 : spacing.xs,
        }),
      ]}
    >
      <CostRow label="Tuition" picture="tuitionBooks" amount={money(schoolData.NET_PRICE)} isExpanded={isExpanded} />
      <Animated.View
        aria-hidden={!isExpanded}
        style={[
          { overflow: 'hidden', pointerEvents: isExpanded ? 'auto' : 'none' },
          cssTransition(
            ['opacity', 'height', 'marginTop'],
            {
              opacity: isExpanded ? 1 : 0,
              height: isExpanded ? 'auto' : 0,
              marginTop: isExpanded ? 0 : -28,
            },
            { delay },
          ),
        ]}
      >
        <CostRow
          label="Net Price"
          description="The all-in cost to attend this school for all students that received any form of financial aid"
          amount={money(schoolData.NET_PRICE)}
          isExpanded
        />
      </Animated.View>
      <CostRow
        label="Total Cost"
        picture="totalCostCalculator"
        description="The all-in cost to attend this school as per the U.S. government. This includes tuition, housing & board, etc"
        amount={money(showsInState ? schoolData.CINSON : schoolData.COTSON)}
        isExpanded={isExpanded}
        isStrong
      />
    </Animated.View>
  );
}

const ScholarshipsBadge = ({ totalCount, verifiedCount }: { totalCount: number; verifiedCount: number }) => (
  <View style={styles.scholarships}>
    <NovariImage source={ThiingsIndex.moneyBag} contentFit="contain" style={styles.bag} />
    <NovariText type="body" size="sm" weight="bold" color={colors.brand.lightPurple}>
      {totalCount}
    </NovariText>
    <NovariText type="body" size="sm" weight="medium" color={colors.brand.lightPurple}>
      Scholarships •
    </NovariText>
    <NovariText type="body" size="sm" weight="medium" color={colors.brand.boldPurple}>
      {`${verifiedCount} verified`}
    </NovariText>
  </View>
);

/**
 * headerRoom is the same in both states, so the content below the title doesn't shift when the
 * card opens. The badge's alignSelf keeps it as wide as its content instead of stretching it
 * across the card.
 */
const styles = StyleSheet.create((theme) => ({
  headerRoom: { height: 36, marginBottom: theme.spacing.xs },
  letter: { width: 82, height: 82 },
  tabs: { width: 252 },
  scholarships: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: theme.spacing.xxs,
    paddingHorizontal: theme.spacing.xs,
    paddingVertical: theme.spacing.xxs,
    borderRadius: theme.radius.smmd,
    backgroundColor: theme.colors.neutrals[50],
  },
  bag: { width: 20, height: 20 },
}));
