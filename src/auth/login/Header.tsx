/*
 * Picks one of three looks by mode: nothing, a back button that calls onBack, or the brand images.
 * Both visible looks fill the same row of the parent and fade in and out, so a change of mode
 * crosses them over in place.
 */
import { Pressable } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = { mode?: 'none' | 'back' | 'brand'; onBack: () => void };

/** Above the sheet of the sign-in screen: nothing, the way back, or the brand. */
export function Header({ mode = 'none', onBack }: Props) {
  if (mode === 'none') return null;
  if (mode === 'back') {
    // The differing keys make React swap the view when the mode changes. With the same key it
    // would update the one view and no fade would run.
    return (
      <Animated.View key="back" entering={FadeIn} exiting={FadeOut} style={back}>
        <Pressable role="button" aria-label="Go back" hitSlop={12} onPress={onBack} style={target}>
          {({ pressed }) => (
            <Animated.View
              style={[arrow, pressed && { opacity: 0.8, transform: [{ translateX: -5.5 }, { rotate: '180deg' }] }]}
            >
              <IconIndex.v2.ArrowRight width={28} height={28} color={lightTheme.colors.brand.lightPurple} />
            </Animated.View>
          )}
        </Pressable>
      </Animated.View>
    );
  }
  return (
    <Animated.View key="brand" entering={FadeIn} exiting={FadeOut} style={brand}>
      <NovariImage
        source={ImageIndex.BrandAvatarDogTransparent}
        contentFit="contain"
        style={{ width: 44, height: 40 }}
      />
      <NovariImage
        source={ImageIndex.BrandWordmark}
        alt="Novari"
        contentFit="contain"
        style={{ width: 115, height: 30 }}
      />
    </Animated.View>
  );
}

const { sm } = lightTheme.spacing;
const row = {
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  flexDirection: 'row',
  alignItems: 'center',
} as const;
/**
 * The 28-wide arrow stands centred in a 44-wide target, which already leaves 8 on each side; so
 * the padding here is half that of the brand.
 */
const back = { ...row, paddingLeft: sm / 2 };
const brand = { ...row, justifyContent: 'space-between', paddingHorizontal: sm } as const;
const target = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } as const;
/**
 * The icon points right and is turned round. The pressed style replaces the whole transform list,
 * so it must repeat the rotation; with the shift listed first, -5.5 moves the arrow left on the
 * screen.
 */
const arrow = {
  ...cssTransition(
    ['opacity', 'transform'],
    { transform: [{ translateX: 0 }, { rotate: '180deg' }] },
    { duration: 300 },
  ),
  transitionTimingFunction: 'ease-in-out',
} as const;
