/*
 * Draws a pill with an optional picture, a label and an arrow over a purple fill, and passes a
 * press on to the caller. The fill is a gradient in both modes, and only its pair of colours
 * changes. Without a handler the touch is disabled while the look stays the same.
 */
import { type ImageStyle, type StyleProp, TouchableOpacity, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariImage, type PictureSource } from '@/design/images/NovariImage';
import { ACROSS } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = {
  label: string;
  thiingsIcon?: PictureSource;
  backgroundMode?: 'gradient' | 'solid';
  /**
   * Comes after the default of 32 by 32 in the style list, so whatever it sets wins.
   */
  iconStyle?: StyleProp<ImageStyle>;
  /** Without it the pill is only something to read. */
  onPress?: () => void;
};

const { brand } = lightTheme.colors;
/**
 * The solid fill is a gradient between two equal colours, so both modes go through the same
 * GradientView. A new mode needs an entry here as well as in Props.
 */
const fills = { gradient: [brand.boldPurple, brand.lightPurple], solid: [brand.boldPurple, brand.boldPurple] } as const;

/** A small pill that leads out of the card. */
export function SchoolDetailsExternalCta({
  label,
  thiingsIcon,
  backgroundMode = 'gradient',
  iconStyle,
  onPress,
}: Props) {
  // The fill comes before the content and therefore lies beneath it. With the stops at 0.3 and
  // 0.8, the first 30% is plain boldPurple, the blend runs over the next half, and the last 20% is
  // plain lightPurple.
  return (
    <TouchableOpacity role="button" aria-label={label} disabled={!onPress} onPress={onPress} style={styles.pill}>
      <GradientView colors={fills[backgroundMode]} locations={[0.3, 0.8]} {...ACROSS} style={styles.fill} />
      <View style={styles.content}>
        {thiingsIcon && <NovariImage source={thiingsIcon} contentFit="contain" style={[styles.picture, iconStyle]} />}
        <NovariText type="body" size="sm" weight="bold" color={brand.white}>
          {label}
        </NovariText>
        <IconIndex.v2.ArrowUpRight width={20} height={20} color={brand.white} />
      </View>
    </TouchableOpacity>
  );
}

/**
 * The fill is a rectangle laid over the whole pill, and overflow hidden is what cuts it to the
 * round corners. It also cuts a picture that iconStyle makes taller than the 32 of the pill.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  pill: {
    alignSelf: 'flex-start',
    height: 32,
    borderRadius: 1.6 * radius.xl,
    overflow: 'hidden',
    backgroundColor: colors.brand.lightBlue,
  },
  fill: { ...StyleSheet.absoluteFill },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, paddingHorizontal: spacing.xs },
  picture: { width: 32, height: 32 },
}));
