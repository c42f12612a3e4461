/*
 * Shows the retention rate on a card, and on its sheet the same rate with an explanation and, if
 * known, the graduation rate. Both figures come from the school's data through the helpers in
 * schoolFigures.
 */
import { DetailCardWithDonut } from '@/school/profile/cards/DetailCardWithDonut';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { ElementSmallBodyGrey } from '@/school/tools/ElementText';
import { CardWithSheet } from './CardWithSheet';
import { getGraduationRate, getRetentionRate } from './schoolFigures';
import { RateBlock, SheetBlocks } from './sheetParts';

/** How many students stay, and how many graduate. */
export function AcademicOutcomes() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const retention = getRetentionRate(schoolData);
  // Compared with 0 in the sheet instead of being used as the condition itself: a bare 0 before &&
  // would be rendered as text, which React Native refuses outside a text element.
  const graduation = getGraduationRate(schoolData);
  // A rate of 0 counts as missing and hides the whole card, even when a graduation rate is known.
  if (!retention) return null;
  return (
    <CardWithSheet
      sheetTitle="Academic Outcomes"
      card={(openSheet) => (
        <DetailCardWithDonut
          wrapperTitle="Academic Outcomes"
          variant="donut"
          metricAsString={String(retention)}
          title="First Year Retention Rate"
          handlePress={openSheet}
        />
      )}
    >
      <SheetBlocks>
        <RateBlock title="First Year Retention Rate" percentage={retention} />
        <ElementSmallBodyGrey>
          This is the percentage of all first-time, first-year students who begin their enrollment in the fall term of
          one year and stay enrolled the following fall.
        </ElementSmallBodyGrey>
        {graduation > 0 && <RateBlock title="4 - Year Graduation Rate" percentage={graduation} />}
      </SheetBlocks>
    </CardWithSheet>
  );
}
