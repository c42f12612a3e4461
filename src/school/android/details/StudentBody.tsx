import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Utils } from '@/core/utils/Utils';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { IconIndex } from '@/design/assets/IconIndex';
import { H3 } from '@/design/text/H3';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { DetailCard } from '@/school/profile/cards/DetailCard';
import { DiversityDonut } from '@/school/profile/diversity/DiversityDonut';
import { DiversityLegend } from '@/school/profile/diversity/DiversityLegend';
import { getDiversityData, getDiversitySlices } from '@/school/profile/diversity/diversityData';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { ElementSmallBodyGrey } from '@/school/tools/ElementText';
import { CardWithSheet } from './CardWithSheet';
import { getGenderShares } from './schoolFigures';
import { FigureTile, FigureTiles, SheetBlock, SheetBlocks } from './sheetParts';

const { boldPurple, orange } = lightTheme.colors.brand;
const withCommas = (count: number) => Utils.formatNumberWithCommas(Math.round(count));

/** Who studies there. */
export function StudentBody() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const undergraduates = Number(schoolData.EN_TOT_UG_N) || 0;
  const allStudents = Number(schoolData.EN_TOT_FT_UG_N) || 0;
  const gender = getGenderShares(schoolData);
  const diversity = getDiversitySlices(getDiversityData(schoolData));
  if (!undergraduates) return null;
  return (
    <CardWithSheet
      sheetTitle="Student Body"
      card={(openSheet) => (
        <DetailCard
          wrapperTitle="Student Body"
          variant="number"
          metricAsString={String(undergraduates)}
          title="Total Undergrads"
          handlePress={openSheet}
        />
      )}
    >
      <SheetBlocks>
        <SheetBlock title="Total Students">
          <FigureTiles>
            <FigureTile value={withCommas(undergraduates)} caption="Undergrads" />
            {allStudents >= undergraduates && <FigureTile value={withCommas(allStudents)} caption="Total Students" />}
          </FigureTiles>
        </SheetBlock>
        {gender && (
          <SheetBlock title="Gender">
            <View style={styles.shares}>
              <Share percentage={gender.men} of="male" color={boldPurple} />
              <Share percentage={gender.women} of="female" color={orange} />
            </View>
          </SheetBlock>
        )}
        {diversity.length > 0 && (
          <>
            <SheetBlock title="Racial Breakdown">
              <DiversityDonut slices={diversity} />
              <DiversityLegend slices={diversity} />
            </SheetBlock>
            <ElementSmallBodyGrey>
              The racial breakdown of undergrads according to the institution’s reporting. May not reflect most recent
              year.
            </ElementSmallBodyGrey>
          </>
        )}
      </SheetBlocks>
    </CardWithSheet>
  );
}

function Share({ percentage, of, color }: { percentage: number; of: string; color: string }) {
  return (
    <View style={styles.share}>
      <H3 color={color}>{percentage}%</H3>
      <IconIndex.v2.CaretDown width={12} height={12} color={color} />
      <NovariText type="body" size="sm" weight="regular" color={ColorIndex.grey700}>
        {of}
      </NovariText>
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  shares: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: spacing.md },
  share: { alignItems: 'center' },
}));
