/*
 * Shows the acceptance rate on a card with the testing policy as its badge, and opens a sheet with
 * the details. The card needs only the rate, and without it neither card nor sheet is drawn. The
 * sheet reads the school's data again for itself, along with the application data, and leaves out
 * each of the blocks for scores, applicants and essays that has nothing to show.
 */
import { Utils } from '@/core/utils/Utils';
import { getTestingPolicy } from '@/school/profile/blocks/getTestingPolicy';
import { BottomSheetPillList } from '@/school/profile/cards/BottomSheetPillList';
import { DetailCardWithDonut } from '@/school/profile/cards/DetailCardWithDonut';
import { SchoolBase } from '@/school/profile/SchoolBase';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { ElementSmallBodyGrey } from '@/school/tools/ElementText';
import { Bold } from './Bold';
import { CardWithSheet } from './CardWithSheet';
import { getAcceptancePercentage, getEssayLines, getTestScores } from './schoolFigures';
import { FigureTile, FigureTiles, RateBlock, SheetBlock, SheetBlocks } from './sheetParts';

/** The year that the number of applicants belongs to. */
const APPLICANTS_YEAR = '2023';

/** How hard it is to get in, and what it takes. */
export function AdmissionsInfo() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const acceptance = getAcceptancePercentage(schoolData);
  // A rate of 0 is treated like a missing one, so the sheet can count on a percentage other than
  // 0.
  if (!acceptance) return null;
  return (
    <CardWithSheet
      sheetTitle="Admissions Information"
      card={(openSheet) => (
        <DetailCardWithDonut
          wrapperTitle="Admissions Info"
          variant="donut"
          metricAsString={String(acceptance)}
          title="Acceptance Rate"
          badgeLabel={Utils.capitalizeFirstLetter(getTestingPolicy(schoolData))}
          handlePress={openSheet}
        />
      )}
    >
      <AdmissionsSheet acceptance={acceptance} />
    </CardWithSheet>
  );
}

/**
 * Takes the rate as a prop because the card has already worked it out and checked it; the rest
 * comes from the context.
 */
function AdmissionsSheet({ acceptance }: { acceptance: number }) {
  const { schoolData, applicationData } = useSchoolData({ schoolDataGuaranteed: true });
  // Each test's name serves as the key of its tile, so it may occur only once. An empty list takes
  // the note on percentiles away together with the tiles.
  const scores = getTestScores(schoolData);
  // Only the first entry of the requirements counts. Without application data, or with an empty
  // array, the helper gets undefined; once the data is there, the array itself must be too, since
  // it is indexed without a check.
  const essays = getEssayLines(applicationData?.ApplicationRequirementsData[0]);
  // Number() makes NaN of undefined and 0 of null, and neither is greater than 0, so the block
  // stays away in both cases. A string such as "12345" becomes a number that can be compared and
  // formatted.
  const applicants = Number(schoolData.AP_RECD_1ST_N);
  return (
    <SheetBlocks>
      <RateBlock title="Acceptance rate" percentage={acceptance} />
      <ElementSmallBodyGrey>
        The percentage of students who applied for first year entry into the school that were admitted. May not reflect
        most recent year.
      </ElementSmallBodyGrey>
      <SheetBlock title="Testing Policy">
        <SchoolBase.TestingPolicy />
      </SheetBlock>
      <ElementSmallBodyGrey>
        (For current year) If a school has a free policy, test scores are not factored into admission.
      </ElementSmallBodyGrey>
      {scores.length > 0 && (
        <>
          <SheetBlock title="Test Scores">
            <FigureTiles>
              {scores.map(({ test, range }) => (
                <FigureTile key={test} value={range} caption={test} />
              ))}
            </FigureTiles>
          </SheetBlock>
          <ElementSmallBodyGrey>
            The <Bold>25th & 75th</Bold> percentile SAT & ACT score of applicants who submitted them. May not include
            the full class for schools with optional testing policies.
          </ElementSmallBodyGrey>
        </>
      )}
      {applicants > 0 && (
        <SheetBlock title={`Total Applicants (${APPLICANTS_YEAR})`}>
          <FigureTiles>
            <FigureTile value={Utils.formatNumberWithCommas(applicants)} caption="Undergrads" />
          </FigureTiles>
        </SheetBlock>
      )}
      {essays.length > 0 && (
        <SheetBlock title="Essay Requirements">
          <BottomSheetPillList listData={essays} />
        </SheetBlock>
      )}
    </SheetBlocks>
  );
}
