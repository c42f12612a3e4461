import { Utils } from '@/core/utils/Utils';
import { DetailCard } from '@/school/profile/cards/DetailCard';
import { SchoolPhotos } from '@/school/profile/cards/SchoolPhotos';
import { SchoolBase } from '@/school/profile/SchoolBase';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { CardWithSheet } from './CardWithSheet';
import { getHousingFigures } from './schoolFigures';
import { FigureTile, FigureTiles, SheetBlock, SheetBlocks } from './sheetParts';

/** Living on campus: for how long, and at what price. */
export function OnCampusHousing() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const { yearsRequired, policy, roomAndBoard } = getHousingFigures(schoolData);
  if (!yearsRequired) return null;
  return (
    <CardWithSheet
      sheetTitle="On-Campus Housing"
      card={(openSheet) => (
        <DetailCard
          wrapperTitle="On-Campus Housing"
          variant="number"
          metricAsString={String(yearsRequired)}
          metricSubTItle={yearsRequired === 1 ? 'year' : 'years'}
          title="Required on Campus"
          badgeLabel={policy && `${policy} Freshman Housing`}
          handlePress={openSheet}
        />
      )}
    >
      <SheetBlocks>
        {policy && (
          <SheetBlock title="Housing Policy">
            <SchoolBase.HousingPolicy />
          </SheetBlock>
        )}
        <SheetBlock title="Living on Campus">
          <SchoolBase.YearsOnCampusPolicy />
        </SheetBlock>
        {roomAndBoard > 0 && (
          <SheetBlock title="Room & Board Cost">
            <FigureTiles>
              <FigureTile value={`$${Utils.formatNumberWithCommas(roomAndBoard)}`} caption="Annual Cost" />
            </FigureTiles>
          </SheetBlock>
        )}
        <SchoolPhotos />
      </SheetBlocks>
    </CardWithSheet>
  );
}
