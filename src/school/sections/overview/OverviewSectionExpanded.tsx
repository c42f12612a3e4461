/*
 * Fills the opened first card of a school with its place, a tile for the campus setting, a tile
 * for the current weather and, where it is offered, the fast track banner. The school record comes
 * from the school context and its coordinates drive the weather query, whose answer is reduced to
 * a picture, a label and a rounded temperature. The fast track result is worked out by the caller
 * and handed in. A piece with nothing to show is left out without a gap in its place.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage, type PictureSource } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { schoolUtils } from '@/services/schools/schoolUtils';
import { useGetWeatherQuery } from '@/services/schools/useGetWeatherQuery';
import { FastTrackedBanner } from './FastTrackedBanner';
import type { FastTrack } from './fastTrack';
import { getLocation } from './getLocation';
import { getParsedWeather } from './getParsedWeather';

const { brand, neutrals } = lightTheme.colors;

/** Where the school lies, and what it is like there now. */
export function OverviewSectionExpanded({ fastTrackData }: { fastTrackData: FastTrack }) {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // Each of these may be missing from the record, which is why the uses below have fallbacks or
  // guards.
  const { LATITUDE, LONGITUDE, CMPS_SETTING } = schoolData;
  const { data } = useGetWeatherQuery({ lat: LATITUDE ?? 0, lon: LONGITUDE ?? 0 });
  // Undefined until the query has answered, so the weather tile joins later; until then the
  // setting tile, with its flex of 1, fills the row alone.
  const weather = getParsedWeather(data);
  // Looked up even for a school without a setting, but read only behind the check of CMPS_SETTING
  // below.
  const setting = schoolUtils.getCampusSettingsIcon(CMPS_SETTING ?? '');
  const location = getLocation(schoolData);

  // The double negations matter: an empty string before && would itself be rendered, and React
  // Native does not accept bare text inside a View. The banner depends on showFastTrackData alone,
  // because fastTrackURL is filled in even when nothing is offered.
  return (
    <View style={styles.column}>
      {!!location && (
        <View style={styles.location}>
          <NovariImage source={ThiingsIndex.mapPin} style={styles.map} />
          <NovariImage source={ThiingsIndex.pin} contentFit="contain" style={styles.pin} />
          <NovariText
            type="body"
            size="lg"
            weight="bold"
            color={brand.solidBlack}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.place}
          >
            {location}
          </NovariText>
        </View>
      )}
      <View style={styles.tiles}>
        {!!CMPS_SETTING && (
          <Tile picture={setting.icon}>
            <NovariText type="body" size="lg" weight="regular">
              {`${setting.text.toLowerCase()},\nwalkable`}
            </NovariText>
          </Tile>
        )}
        {weather && (
          <Tile picture={weather.icon}>
            <NovariText type="body" size="sm" weight="regular" color={neutrals[500]}>
              currently
            </NovariText>
            <NovariText type="body" size="lg" weight="regular">
              {`${weather.temp}º ${weather.label}`}
            </NovariText>
          </Tile>
        )}
      </View>
      {fastTrackData.showFastTrackData && <FastTrackedBanner route={fastTrackData.fastTrackURL} />}
    </View>
  );
}

/**
 * The inner View makes one item of all the children, so that space-between parts only the picture
 * from the text. Two tiles in a row stretch to the same height, which keeps their texts at the
 * bottom edge.
 */
const Tile = ({ picture, children }: { picture: PictureSource; children: ReactNode }) => (
  <View style={styles.tile}>
    <NovariImage source={picture} contentFit="contain" style={styles.picture} />
    <View>{children}</View>
  </View>
);

/**
 * The flex of place gives the name a bounded width beside the two pictures; adjustsFontSizeToFit
 * needs that to shrink a long name onto its one line.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  // at the bottom there is room for the banner's picture, which stands out
  column: { gap: spacing.md, paddingVertical: spacing.md },
  location: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  map: { width: 66, height: 66, borderRadius: radius.mdlg },
  pin: { width: 26, height: 26 },
  place: { flex: 1 },
  tiles: { flexDirection: 'row', gap: spacing.sm },
  tile: {
    flex: 1,
    justifyContent: 'space-between',
    gap: spacing.sm,
    padding: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.neutrals[50],
  },
  picture: { alignSelf: 'center', width: 72, height: 72 },
}));
