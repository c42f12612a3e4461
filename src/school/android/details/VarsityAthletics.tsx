import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Utils } from '@/core/utils/Utils';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';
import { DetailCard } from '@/school/profile/cards/DetailCard';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { ElementSmallBodyGrey } from '@/school/tools/ElementText';
import { CardWithSheet } from './CardWithSheet';
import { getAthleticsFigures } from './schoolFigures';
import { FigureTile, FigureTiles, SheetBlock, SheetBlocks } from './sheetParts';

/** The school's teams, and whom they play against. */
export function VarsityAthletics() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const { teams, division, shortDivision, conference, mascot, colors } = getAthleticsFigures(schoolData);
  if (!teams) return null;
  return (
    <CardWithSheet
      sheetTitle="Varsity Athletics"
      card={(openSheet) => (
        <DetailCard
          wrapperTitle="Varsity Athletics"
          variant="number"
          metricAsString={String(teams)}
          title="Intercollegiate Teams"
          badgeLabel={division}
          handlePress={openSheet}
        />
      )}
    >
      <SheetBlocks>
        <SheetBlock title="Divisions & Stats">
          <FigureTiles>
            {!!division && <FigureTile value={shortDivision} caption="Division" />}
            <FigureTile value={Utils.formatNumberWithCommas(teams)} caption="Intercollegiate Teams" />
          </FigureTiles>
        </SheetBlock>
        {!!conference && (
          <>
            <SheetBlock title="Varsity Conference">
              <FigureTiles>
                <FigureTile value={conference} caption="Conference" />
              </FigureTiles>
            </SheetBlock>
            <ElementSmallBodyGrey>
              The athletic conference that a school participates in within its division.
            </ElementSmallBodyGrey>
          </>
        )}
        {!!mascot && (
          <SheetBlock title="Mascot & School Colors">
            <View style={styles.row}>
              <CloudGradient style={styles.mascot}>
                <NovariText type="body" size="md" weight="bold" numberOfLines={2} style={styles.text}>
                  {mascot}
                </NovariText>
              </CloudGradient>
              {colors.length > 0 && (
                <View style={styles.colors} role="img" aria-label="School colors">
                  {colors.map((color, index) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: both may be the same
                    <View key={index} style={[styles.color, { backgroundColor: color }]} />
                  ))}
                </View>
              )}
            </View>
          </SheetBlock>
        )}
      </SheetBlocks>
    </CardWithSheet>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.md },
  mascot: {
    flex: 1,
    minHeight: 79,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.xs,
    borderRadius: radius.mdlg,
  },
  text: { textAlign: 'center' },
  colors: {
    flex: 1,
    minHeight: 79,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: radius.mdlg,
    // a white half would end nowhere
    borderWidth: 1,
    borderColor: colors.neutrals[200],
  },
  color: { flex: 1 },
}));
