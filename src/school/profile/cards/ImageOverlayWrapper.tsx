/*
 * Stacks three layers of equal size: the picture, a gradient from clear to black, and a blur view
 * that holds the children. The later ones lie on top, so the children are neither darkened nor
 * hidden by the shade. The same imageStyle goes to all three, which keeps their corners alike.
 */
import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImage, type PictureSource } from '@/design/images/NovariImage';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { plainStyle } from '@/design/theme/plainStyle';

/**
 * Each colour belongs to the stop of the same index in STOPS, so the two lists must keep equal
 * lengths. The shade is 20% black a fifth of the way down and 70% at four fifths.
 */
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.7)', 'rgba(0, 0, 0, 1)'];
const STOPS = [0, 0.2, 0.8, 1];

/**
 * The layers are positioned absolutely and add no height of their own, so imageContainerStyle has
 * to give the picture its size.
 */
type Props = {
  source: PictureSource;
  blurIntensity?: number;
  children?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** The size of the picture. */
  imageContainerStyle?: StyleProp<ViewStyle>;
  /** Of the picture and what lies over it, such as its round corners. */
  imageStyle?: StyleProp<ImageStyle>;
};

/** A picture that darkens towards its lower edge, so that white text can be read there. */
export function ImageOverlayWrapper({
  source,
  blurIntensity = 0,
  children,
  wrapperStyle,
  imageContainerStyle,
  imageStyle,
}: Props) {
  // The cast lets the image's style go on plain views too; keep to properties that both know, such
  // as radii.
  const shape = imageStyle as StyleProp<ViewStyle>;
  return (
    <View style={[styles.fill, wrapperStyle]}>
      <View style={imageContainerStyle}>
        <NovariImage source={source} contentFit="cover" style={[styles.layer, imageStyle]} />
        <GradientView colors={SHADE} locations={STOPS} {...DOWN} style={[styles.layer, shape]} />
        <View style={[styles.layer, styles.clipped, shape]}>
          <BlurView intensity={blurIntensity} style={fill}>
            {children}
          </BlurView>
        </View>
      </View>
    </View>
  );
}

const fill = plainStyle({ flex: 1 });

const styles = StyleSheet.create({
  fill: { flex: 1 },
  layer: { ...StyleSheet.absoluteFill },
  clipped: { overflow: 'hidden' },
});
