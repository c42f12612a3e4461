/*
 * Asks for the weather at the school's coordinates and shows the rounded temperature, the state of
 * the sky and a small picture. The text waits for the answer, and the picture also needs an icon
 * code in it. The caller chooses the text's colour and on which side the picture stands.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Utils } from '@/core/utils/Utils';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { useGetWeatherQuery } from '@/services/schools/useGetWeatherQuery';
import { useSchoolData } from '../SchoolContext';

/** The weather at the school now: "72ºF | Clouds" with a picture. Without an answer its place stays empty. */
export function WeatherLine({ color, iconFirst = false }: { color?: string; iconFirst?: boolean }) {
  const { LATITUDE, LONGITUDE } = useSchoolData({ schoolDataGuaranteed: true }).schoolData;
  // Hooks must run in the same order on each render, so the query comes before the early return
  // and needs numbers even when the coordinates are missing.
  const { data } = useGetWeatherQuery({ lat: LATITUDE ?? 0, lon: LONGITUDE ?? 0 });
  // nobody knows where the school lies, so nothing will come
  if (!LATITUDE || !LONGITUDE) return null;

  // The list may be empty; then the temperature stands alone, without the bar.
  const sky = data?.weather[0];
  return (
    <View style={[styles.row, iconFirst && styles.reversed]}>
      {data && (
        <NovariText type="body" size="sm" weight="regular" color={color}>
          {[`${Math.round(data.main.temp)}ºF`, sky?.main].filter(Boolean).join(' | ')}
        </NovariText>
      )}
      {!!sky?.icon && <NovariImage source={Utils.getWeatherImage(sky.icon)} style={styles.sky} />}
    </View>
  );
}

/**
 * The minimum height equals the picture's, so the line doesn't jump when the answer comes. In a
 * reversed row flex-end is the left side, which keeps both orders starting there.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  row: { minHeight: 20, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  reversed: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  sky: { width: 20, height: 20 },
}));
