import { colord } from 'colord';
import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Utils } from '@/core/utils/Utils';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { Weather } from '@/services/schools/weatherService';

const { white } = lightTheme.colors.brand;

type Props = {
  name: string;
  nameColor: string;
  kind: string;
  place: string;
  /** Shines through the dark glass. */
  tint?: string | null;
  /** What stands at the top of the pictures (its height) stays free. */
  clearTop?: number;
  children?: ReactNode;
};

/** Who is recommended, on dark glass over the lower left corner of the pictures. */
export function InfoBox({ name, nameColor, kind, place, tint, clearTop = 0, children }: Props) {
  return (
    <View style={[styles.place, { top: clearTop }]}>
      <View style={styles.box}>
        <BlurView intensity={40} tint="dark" style={StyleSheet.absoluteFill} />
        <View style={[styles.content, !!tint && { backgroundColor: colord(tint).alpha(0.6).toHex() }]}>
          <NovariText
            role="heading"
            type="body"
            size="lg"
            weight="bold"
            color={nameColor}
            numberOfLines={2}
            adjustsFontSizeToFit
            style={styles.name}
          >
            {name}
          </NovariText>
          <NovariText type="body" size="sm" weight="medium" color={white}>
            {kind}
          </NovariText>
          <NovariText type="body" size="sm" weight="bold" color={white}>
            {place}
          </NovariText>
          {children}
        </View>
      </View>
      <View style={styles.dots} />
    </View>
  );
}

/** Keeps its place while the weather is on its way; where there is none (null), there is no row. */
export function WeatherRow({ weather }: { weather: Weather | null | undefined }) {
  const [now] = weather?.weather ?? [];
  if (weather === null) return null;
  return (
    <View style={styles.weather}>
      {weather && (
        <NovariText type="body" size="sm" weight="regular" color={white}>
          {Math.round(weather.main.temp)}ºF | {now?.main}
        </NovariText>
      )}
      {now?.icon && <NovariImageCloudinary uri={Utils.getWeatherImage(now.icon)} style={styles.icon} />}
    </View>
  );
}

const styles = StyleSheet.create(({ radius, spacing }, { breakpoint }) => ({
  place: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  box: {
    flexShrink: 1,
    maxWidth: '85%',
    overflow: 'hidden',
    borderTopRightRadius: radius.mdlg,
    borderBottomRightRadius: radius.mdlg,
  },
  // of the pictures: this room goes first
  dots: { height: breakpoint === 'iPhoneSE' ? 0 : spacing.lg, flexShrink: 100 },
  content: {
    flexShrink: 1,
    gap: spacing.xxs,
    paddingVertical: breakpoint === 'iPhoneSE' ? spacing.xxs : spacing.xs,
    paddingHorizontal: spacing.sm,
  },
  // on a low card the weather goes, and then the name's letters make room for the lines below
  name: { flexShrink: 1, minHeight: 0 },
  weather: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    height: 20,
    flexShrink: 100,
    overflow: 'hidden',
  },
  icon: { width: 20, height: 20 },
}));
