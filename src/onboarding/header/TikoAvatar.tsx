/*
 * Shows Tiko's picture in a round disc that slides down into place as it fades in, and leaves
 * upwards the same way.
 */
import Animated from 'react-native-reanimated';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';

/**
 * The header's row height and the place of the bubble's tip are worked out from this too, so a
 * change here moves them along.
 */
export const AVATAR_SIZE = 52;

export function TikoAvatar({ visible }: { visible: boolean }) {
  return (
    <Animated.View
      style={[
        disc,
        cssTransition(['opacity', 'transform'], visible ? atRest : away, { duration: 300, easing: 'ease-out' }),
      ]}
    >
      <NovariImage source={ImageIndex.onboardingDog} contentFit="cover" style={picture} />
    </Animated.View>
  );
}

const disc = {
  width: AVATAR_SIZE,
  height: AVATAR_SIZE,
  borderRadius: AVATAR_SIZE / 2,
  overflow: 'hidden',
  backgroundColor: lightTheme.colors.brand.boldPurple,
} as const;
const atRest = { opacity: 1, transform: [{ translateY: 0 }] };
/**
 * The way up is cut off by the header's row, which clips its contents.
 */
const away = { opacity: 0, transform: [{ translateY: -40 }] };

const picture = { width: AVATAR_SIZE, height: AVATAR_SIZE };
