/*
 * Shows the average early salary on a card, with the first common career path as its badge, and
 * the remaining career figures on the sheet behind it. One call to getCareerFigures feeds both, so
 * they can't disagree. Early earnings decide whether anything is drawn; the other figures only add
 * their own part of the sheet.
 */
import { StyleSheet } from 'react-native-unistyles';
import { BottomSheetPillList } from '@/school/profile/cards/BottomSheetPillList';
import { DetailCard } from '@/school/profile/cards/DetailCard';
import { variantToComponentMap } from '@/school/profile/cards/metricBoxes';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { ElementSmallBodyGrey } from '@/school/tools/ElementText';
import { Bold } from './Bold';
import { CardWithSheet } from './CardWithSheet';
import { getCareerFigures } from './schoolFigures';
import { FigureTiles, RateBlock, SheetBlock, SheetBlocks } from './sheetParts';

/**
 * The capital letter matters: JSX takes a lower-case tag for the name of a built-in element and
 * not for this variable.
 */
const Amount = variantToComponentMap.currency;

/** What graduates do, and what they earn. */
export function CareerOutcomes() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // commonPaths has to be an array even when there is nothing to tell, since its first entry and
  // its length are read without a check. An empty one gives a card without a badge label and a
  // sheet without the industry block.
  const { earlyEarnings, midEarnings, commonPaths, jobSatisfactionRate } = getCareerFigures(schoolData);
  // Early earnings of 0 count as missing and hide the card along with its sheet, whatever the
  // other figures say. With 48000 early and 0 later, the card appears and its sheet has the
  // entry-level amount alone.
  if (!earlyEarnings) return null;
  return (
    <CardWithSheet
      sheetTitle="Career Outcomes"
      card={(openSheet) => (
        <DetailCard
          wrapperTitle="Career Outcomes"
          variant="currency"
          metricPrefix="$"
          metricAsString={String(earlyEarnings)}
          title="Average Early Salary"
          badgeLabel={commonPaths[0]}
          handlePress={openSheet}
        />
      )}
    >
      <SheetBlocks>
        <SheetBlock title="Average Salary">
          <FigureTiles>
            <Amount
              metricPrefix="$"
              metricAsString={earlyEarnings}
              metricSubTitle="Entry-Level"
              style={styles.amount}
            />
            {midEarnings > 0 && (
              <Amount metricPrefix="$" metricAsString={midEarnings} metricSubTitle="Mid-Level" style={styles.amount} />
            )}
          </FigureTiles>
        </SheetBlock>
        {commonPaths.length > 0 && (
          <SheetBlock title="Industry Outcomes">
            <ElementSmallBodyGrey>Common example career paths include:</ElementSmallBodyGrey>
            <BottomSheetPillList listData={commonPaths} />
          </SheetBlock>
        )}
        {jobSatisfactionRate > 0 && (
          <>
            <RateBlock title="Job Satisfaction Rate" percentage={jobSatisfactionRate} />
            <ElementSmallBodyGrey>
              <Bold>Job satisfaction</Bold> is what portion of graduates are happy in their current employment.
            </ElementSmallBodyGrey>
          </>
        )}
      </SheetBlocks>
    </CardWithSheet>
  );
}

/**
 * The flex value lets two amounts share the room equally, and a single one take all of it.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  amount: { flex: 1, padding: spacing.sm, borderRadius: radius.md },
}));
