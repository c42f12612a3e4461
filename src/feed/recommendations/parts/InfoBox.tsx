import { colord } from 'colord';
import { BlurView } from 'expo-blur';
import { type ReactNode, useContext, useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Utils } from '@/core/utils/Utils';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useBox } from '@/platform/useBox';
import type { Weather } from '@/services/schools/weatherService';
import { NameRoomContext } from './CardBody';

const { white } = lightTheme.colors.brand;
const { radius, spacing } = lightTheme;

/** The glass has them too: a browser would blur what lies behind the corners of the box. */
const corners = plainStyle({ borderTopRightRadius: radius.mdlg, borderBottomRightRadius: radius.mdlg });
const photoCorners = plainStyle({ ...corners, borderBottomLeftRadius: 20 });

/** On a lower screen the box is a small one, or it would hide the school. */
const ROOM_FOR_LARGE_NAME = 700;

/** Below the box: the end of a single photo, or the dots of a strip. */
const BELOW = { photo: 10, dots: spacing.lg };

type Props = {
  name: string;
  nameColor: string;
  kind: string;
  place: string;
  /** Shines through the dark glass. */
  tint?: string | null;
  /** What stands at the top of the pictures (its height) stays free. */
  clearTop?: number;
  /** Lies in the rounded corner of a single photo, and not over a strip of pictures with dots. */
  isInCorner?: boolean;
  children?: ReactNode;
};

/** Who is recommended, on dark glass over the lower left corner of the pictures. */
export function InfoBox({ name, nameColor, kind, place, tint, clearTop = 0, isInCorner = false, children }: Props) {
  const isLow = useWindowDimensions().height < ROOM_FOR_LARGE_NAME;
  const rounded = isInCorner ? photoCorners : corners;
  const paddingVertical = isLow ? spacing.xxs : spacing.xs;
  const paddingBottom = isInCorner ? BELOW.photo : BELOW.dots;

  const [textHeight, setTextHeight] = useState(0);
  const text = useBox(({ height }) => setTextHeight(height));
  const askForRoom = useContext(NameRoomContext);
  const room = clearTop + textHeight + 2 * paddingVertical + paddingBottom;
  useEffect(() => askForRoom(room), [askForRoom, room]);

  return (
    <View style={[styles.place, { top: clearTop, paddingBottom }]}>
      <View style={[styles.box, rounded]}>
        <BlurView intensity={40} tint="dark" style={[StyleSheet.absoluteFill, rounded]} />
        <View
          style={[
            styles.content,
            { paddingVertical },
            isLow && styles.lowContent,
            !!tint && { backgroundColor: colord(tint).alpha(0.6).toHex() },
          ]}
        >
          <View {...text} style={isLow ? undefined : styles.lines}>
            <NovariText
              role="heading"
              type="body"
              size={isLow ? 'md' : 'lg'}
              weight="bold"
              color={nameColor}
              numberOfLines={2}
              adjustsFontSizeToFit
            >
              {name}
            </NovariText>
            <NovariText type="body" size="sm" weight="medium" color={white}>
              {kind}
            </NovariText>
            <NovariText type="body" size="sm" weight="bold" color={white}>
              {place}
            </NovariText>
          </View>
          {children}
        </View>
      </View>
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

const styles = StyleSheet.create(({ spacing }) => ({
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
    maxWidth: '90%',
    overflow: 'hidden',
  },
  content: {
    flexShrink: 1,
    gap: spacing.xxs,
    paddingHorizontal: spacing.sm,
  },
  lowContent: { gap: 0, paddingHorizontal: 1.5 * spacing.xs },
  lines: { gap: spacing.xxs },
  // goes first on a low card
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
