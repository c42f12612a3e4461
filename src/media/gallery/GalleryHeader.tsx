/*
 * Shows the logo and name of the gallery's owner on the left and the close button on the right.
 * Both logo and name may be absent, as on the empty gallery screen, where only the button remains.
 */
import { Pressable, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariImage, type PictureSource } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { plainStyle } from '@/design/theme/plainStyle';
import { HEADER_HEIGHT } from './galleryMeasures';

type Props = { logo?: PictureSource; name?: string; color: string; onClose: () => void };

/** Whose pictures these are, and the way out. */
export function GalleryHeader({ logo, name = '', color, onClose }: Props) {
  // The row lets touches through except on the close button, so a swipe that begins on the name
  // still reaches the pager behind it.
  return (
    <View pointerEvents="box-none" style={header}>
      <Animated.View entering={FadeIn.duration(400)} pointerEvents="none" style={entity}>
        {logo ? (
          <View style={[styles.logo, { borderColor: color }]}>
            <NovariImage source={logo} contentFit="contain" style={styles.fill} />
          </View>
        ) : null}
        <NovariText
          type="body"
          size="lg"
          weight="bold"
          color={color}
          numberOfLines={1}
          role="heading"
          style={styles.name}
        >
          {name}
        </NovariText>
      </Animated.View>
      <Pressable role="button" aria-label="Close gallery" hitSlop={12} onPress={onClose}>
        <IconIndex.v2.Close color={color} width={24} height={24} />
      </Pressable>
    </View>
  );
}

const header = plainStyle({
  height: HEADER_HEIGHT,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 16,
  paddingHorizontal: 16,
});
/**
 * Takes all the free width even without a logo or name, which keeps the close button at the right
 * edge.
 */
const entity = plainStyle({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 });

/**
 * Border and padding leave 43 - 2 - 6 = 35 for the logo itself, on white so that a transparent one
 * stays visible on the dark page. The name may shrink and is cut to one line, rather than pushing
 * the button away.
 */
const styles = StyleSheet.create(({ colors }) => ({
  logo: {
    width: 43,
    height: 43,
    borderRadius: 14,
    borderWidth: 1,
    padding: 3,
    overflow: 'hidden',
    backgroundColor: colors.brand.white,
  },
  fill: { flex: 1 },
  name: {
    flexShrink: 1,
    textShadowColor: 'rgba(0, 0, 0, 0.6)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
}));
