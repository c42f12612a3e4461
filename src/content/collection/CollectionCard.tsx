/*
 * Draws a square card for one member of a collection: a darkened picture with a panel of texts,
 * and below it the buttons to view and to save. One id from getEntityId serves both buttons, for
 * the saved state and for the page's address. The saved state lives in useToggleSaved, and the
 * card merely reflects it. Weather has a component of its own, so its query runs for members with
 * coordinates and not for others.
 */
import { BlurView } from 'expo-blur';
import { router } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Utils } from '@/core/utils/Utils';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { CollectionMember } from '@/services/schools/api/CollectionMember';
import { useGetWeatherQuery } from '@/services/schools/useGetWeatherQuery';
import { useToggleSaved } from '@/services/schools/useToggleSaved';
import { getEntityId } from './getEntityId';
import { getLocation, getPicture, getTypeLine } from './memberTexts';

const { white } = lightTheme.colors.brand;

type Props = { school: CollectionMember; invalidateSavedCount?: () => void };

/** A school or provider of a collection. */
export function CollectionCard({ school, invalidateSavedCount }: Props) {
  const entityId = getEntityId(school);
  // While a change is under way isBusy disables the button, so a second tap can't start another.
  // The caller's callback is handed on as onChanged.
  const { isSaved, isBusy, toggle } = useToggleSaved(entityId, {
    source: 'collection',
    onChanged: invalidateSavedCount,
  });
  // Both are needed for the weather. The check further down ends in null and not in a bare &&,
  // because an empty string as a child of a View is an error in React Native.
  const { latitude, longitude } = school;
  // Any type other than 'school' leads to the institution page.
  const page = school.type === 'school' ? 'school' : 'institution';

  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <NovariImageCloudinary uri={getPicture(school)} contentFit="cover" style={StyleSheet.absoluteFill} />
        <View style={styles.shade} />
        <View style={styles.panel}>
          <BlurView intensity={40} style={StyleSheet.absoluteFill} />
          <View style={styles.texts}>
            <NovariText type="body" size="lg" weight="bold" color={white} role="heading">
              {school.name}
            </NovariText>
            <NovariText type="body" size="sm" weight="medium" color={white}>
              {getTypeLine(school)}
            </NovariText>
            <NovariText type="body" size="sm" weight="bold" color={white}>
              {getLocation(school)}
            </NovariText>
            {latitude && longitude ? <WeatherRow lat={Number(latitude)} lon={Number(longitude)} /> : null}
          </View>
        </View>
      </View>
      <View style={styles.footer}>
        <View style={styles.button}>
          <NovariButton
            type="primary"
            size="lg"
            title="View"
            aria-label={`View ${school.name}`}
            onPress={() => router.push(`/${page}/${encodeURIComponent(entityId)}`)}
          />
        </View>
        <View style={styles.button}>
          <NovariButton
            type="primary"
            size="lg"
            title={isSaved ? 'Saved' : 'Save'}
            aria-label={`${isSaved ? 'Saved' : 'Save'} ${school.name}`}
            IconLeading={isSaved ? IconIndex.v2.BookmarkFill : undefined}
            disabled={isBusy}
            onPress={toggle}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * Until the data arrives the row is empty but keeps its fixed height of 20, so the panel doesn't
 * jump when the weather comes in.
 */
function WeatherRow({ lat, lon }: { lat: number; lon: number }) {
  const { data } = useGetWeatherQuery({ lat, lon });
  // The empty list stands in while there is no data, and leaves the condition undefined. With a
  // temperature of 71.6 and the condition "Clouds" the text reads "72ºF | Clouds".
  const [condition] = data?.weather ?? [];
  return (
    <View style={styles.weather}>
      {data && (
        <NovariText type="body" size="sm" weight="regular" color={white}>
          {`${Math.round(data.main.temp)}ºF | ${condition?.main ?? ''}`}
        </NovariText>
      )}
      {condition?.icon && (
        <NovariImageCloudinary uri={Utils.getWeatherImage(condition.icon)} style={styles.weatherIcon} />
      )}
    </View>
  );
}

/**
 * The footer takes the height its buttons need and the picture gets the rest of the square. The
 * picture rounds and clips its own top corners, since the card itself doesn't clip. The panel
 * starts at the left edge, so it is rounded on the right alone.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    ...shadowStyle,
    width: '100%',
    aspectRatio: 1,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
  picture: {
    flex: 1,
    justifyContent: 'flex-end',
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
    overflow: 'hidden',
    backgroundColor: colors.neutrals[400],
  },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  panel: {
    width: '77%',
    marginBottom: spacing.sm,
    borderTopRightRadius: radius.lg,
    borderBottomRightRadius: radius.lg,
    overflow: 'hidden',
  },
  texts: { gap: spacing.xxs, padding: spacing.sm },
  weather: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 20 },
  weatherIcon: { width: 20, height: 20 },
  footer: { flexDirection: 'row', gap: spacing.xs, padding: spacing.xs },
  button: { flex: 1 },
}));
