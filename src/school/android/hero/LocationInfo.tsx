/*
 * Lists what the school's record tells about its surroundings: the town with its weather and a
 * link to the map, up to two boxes with figures, and the photos. The record comes from the school
 * context, and a box without its value is left out. The one action is opening the map, which
 * handles its own failure.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { goToGoogleMaps, Utils } from '@/core/utils/Utils';
import { IconIndex } from '@/design/assets/IconIndex';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { alert } from '@/platform/confirm';
import { WeatherLine } from '@/school/profile/blocks/WeatherLine';
import { ElevatedWrapper } from '@/school/profile/cards/ElevatedWrapper';
import { SchoolPhotos } from '@/school/profile/cards/SchoolPhotos';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { ElementSmallBodyGrey } from '@/school/tools/ElementText';
import { schoolUtils } from '@/services/schools/schoolUtils';

const { darkPurple, white } = lightTheme.colors.brand;

/** Where the school is, and what it is like there. */
export function LocationInfo() {
  // The guarantee is for the record and not for each field in it, so the code below filters or
  // checks these before it shows them.
  const { NAME, CITY, STATE_CODE, CMPS_SETTING, EN_TOT_FT_UG_N } = useSchoolData({
    schoolDataGuaranteed: true,
  }).schoolData;

  // Nobody waits for the promise that a press handler returns. A failure has to be caught in here,
  // or the student would press and see nothing happen.
  const openMap = async () => {
    try {
      // Missing parts are dropped before the join, so no stray comma is left: "Lakeside" without a
      // city but with "IL" gives "Lakeside, IL". The `await` is needed too, as without it a
      // rejected promise would get past the catch.
      await goToGoogleMaps([NAME, CITY, STATE_CODE].filter(Boolean).join(', '));
    } catch {
      await alert({ title: 'The map URL cannot be opened at this time.' });
    }
  };

  // The `!!` in the conditions below matters. A count of 0 or an empty setting becomes false,
  // which draws nothing, whereas the bare value would end up as text directly in a View, which
  // React Native doesn't allow. The outer condition drops the whole row when both values are
  // missing, because an empty row would still take up a gap in the list.
  return (
    <View style={styles.list}>
      <ElevatedWrapper containerStyle={styles.place}>
        <View style={styles.town}>
          <NovariText type="body" size="md" weight="bold">
            {[CITY, STATE_CODE].filter(Boolean).join(', ')}
          </NovariText>
          <WeatherLine iconFirst />
        </View>
        <Pressable
          role="link"
          hitSlop={12}
          onPress={openMap}
          style={({ pressed }) => [styles.map, pressed && styles.pressed]}
        >
          <NovariText type="body" size="md" weight="bold" color={darkPurple}>
            Open maps
          </NovariText>
          <IconIndex.FoldedMap color={darkPurple} width={20} height={20} />
        </Pressable>
      </ElevatedWrapper>
      {(!!CMPS_SETTING || !!EN_TOT_FT_UG_N) && (
        <View style={styles.boxes}>
          {!!CMPS_SETTING && (
            <CloudGradient style={styles.box}>
              <View style={styles.figure}>
                <NovariText type="body" size="lg" weight="bold" style={styles.value}>
                  {schoolUtils.getCampusSettings(CMPS_SETTING)}
                </NovariText>
                <NovariText type="body" size="lg" weight="bold">
                  {schoolUtils.getCampusSettingEmoji(CMPS_SETTING)}
                </NovariText>
              </View>
              <ElementSmallBodyGrey>area</ElementSmallBodyGrey>
            </CloudGradient>
          )}
          {!!EN_TOT_FT_UG_N && (
            <CloudGradient style={styles.box}>
              <View style={styles.figure}>
                <NovariText type="body" size="lg" weight="bold" style={styles.value}>
                  {Utils.formatNumberWithCommas(EN_TOT_FT_UG_N)}
                </NovariText>
                <View style={styles.people}>
                  <IconIndex.DoubleUser color={white} width={16} height={16} />
                </View>
              </View>
              <ElementSmallBodyGrey>undergrads</ElementSmallBodyGrey>
            </CloudGradient>
          )}
        </View>
      )}
      <SchoolPhotos />
    </View>
  );
}

/**
 * Two boxes share their row evenly through `flex: 1`, and a single one fills it. `place` may wrap,
 * so the map link moves below a long town name instead of leaving the screen.
 */
const styles = StyleSheet.create(({ colors, radius, spacing, opacity }) => ({
  list: { gap: spacing.sm },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    gap: spacing.xs,
  },
  town: { flexShrink: 1, gap: spacing.xxs },
  map: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  pressed: { opacity: opacity[70] },
  boxes: { flexDirection: 'row', gap: spacing.sm },
  box: { flex: 1, padding: spacing.sm, borderRadius: radius.mdlg },
  figure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xxs },
  value: { flexShrink: 1 },
  people: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.smmd,
    backgroundColor: colors.brand.orange,
  },
}));
