/*
 * Shows a pill button over a moving row of pictures and opens the gallery a moment after a press.
 * One shared value, 1 when the pill is out and 0 when it is in the corner, drives its place, its
 * size, its label and the row together. A reaction to the carousel and to the open card sets that
 * value, so the whole change runs without a new render.
 */
import { useRouter } from 'expo-router';
import { useRef } from 'react';
import { Pressable, useWindowDimensions } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconIndex } from '@/design/assets/IconIndex';
import { usePulseAnimation } from '@/design/motion/usePulseAnimation';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { getContrast } from '@/design/theme/contrast';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useMediaGalleryData } from '@/media/galleryData/useMediaGalleryData';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { MediaMarquee } from './MediaMarquee';

type Props = {
  /** Place of the carousel, counted in cards. */
  scrollProgress?: SharedValue<number>;
  /** How far the card in view is open, from 0 to 1. */
  cardExpanded?: SharedValue<number>;
};

const AREA_HEIGHT = 100;
const FIRST_CARD = 250;
const OUT = { width: 150, height: 50 };
const SMALL = 28;
const EDGE = 4;
/** Of the small button, below the top inset. */
const SMALL_CENTRE = 20;
/** So that the press is seen before the gallery covers it (ms). */
const PRESS_DELAY = 180;

/** The contrast that small letters need. */
const READABLE = 4.5;

const { brand } = lightTheme.colors;

/** The way into the gallery, over a row of its pictures. Away from the first card it waits in the corner. */
export function ExploreGalleryButton({ scrollProgress, cardExpanded }: Props) {
  const router = useRouter();
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const { schoolData, schoolColors } = useSchoolData({ schoolDataGuaranteed: true });
  const { mediaItems, isFauxGallery, marqueeThumbnailUrls } = useMediaGalleryData();
  const pulse = usePulseAnimation({ duration: 300, resizeFactor: 0.95 });
  // A ref, not state: a second press must see it at once, before any new render.
  const isPressed = useRef(false);

  const visibility = useSharedValue(1);
  // Without the two optional values both count as 0, and the pill stays out.
  useAnimatedReaction(
    () => (scrollProgress?.value ?? 0) < 0.15 && (cardExpanded?.value ?? 0) <= 0.5,
    (isOut, wasOut) => {
      // On the first run there is no earlier result, and true stands in for it because visibility
      // starts at 1. So a start on the first card animates nothing, while a start on a later one
      // sends the pill to its corner.
      if (isOut === (wasOut ?? true)) return;
      visibility.value = isOut ? withSpring(1, { damping: 40, stiffness: 180 }) : withTiming(0, { duration: 150 });
    },
  );

  // on a small screen the first card would cover the row
  const areaTop = Math.min(0.2 * window.height, window.height / 2 - FIRST_CARD / 2 - AREA_HEIGHT - 10);
  // Measured from the middle of the area, where the pill rests, to the middle of the small button.
  // In a window of 390 by 800 with a top inset of 40, x is 195 - 4 - 14 = 177; areaTop is 160, so
  // y is 60 - 210 = -150.
  const corner = {
    x: window.width / 2 - EDGE - SMALL / 2,
    y: insets.top + SMALL_CENTRE - (areaTop + AREA_HEIGHT / 2),
  };
  const holder = useAnimatedStyle(() => ({
    transform: [
      { translateX: interpolate(visibility.value, [0, 1], [corner.x, 0]) },
      { translateY: interpolate(visibility.value, [0, 1], [corner.y, 0]) },
    ],
  }));
  const pill = useAnimatedStyle(() => ({
    width: interpolate(visibility.value, [0, 1], [SMALL, OUT.width]),
    height: interpolate(visibility.value, [0, 1], [SMALL, OUT.height]),
  }));
  // The label gives up its width as it fades, so that the pill can shrink to 28 around the icon.
  const label = useAnimatedStyle(() => ({
    opacity: visibility.value,
    maxWidth: interpolate(visibility.value, [0, 1], [0, 200]),
  }));
  // MediaMarquee fades by the same value itself, and the two multiply: at 0.25 the row shows at
  // 0.5 * 0.25 = 0.125.
  const marquee = useAnimatedStyle(() => ({
    opacity: interpolate(visibility.value, [0, 0.5], [0, 1], 'clamp'),
    transform: [{ scale: interpolate(visibility.value, [0, 0.5], [0.95, 1], 'clamp') }],
  }));

  // This return has to stay below the hooks, which must run in the same order on every render.
  if (mediaItems.length === 0 && !isFauxGallery) return null;
  // The school's two colours are used only as a pair that is readable together; otherwise both are
  // replaced.
  const hasOwnColors = !isFauxGallery && getContrast(schoolColors.lighter, schoolColors.darker) >= READABLE;
  const colors = hasOwnColors ? schoolColors : { lighter: brand.white, darker: brand.boldPurple };

  // Presses within the delay are ignored, so one gallery opens. The lock is released before
  // navigating, and the button works again for a student who comes back.
  const open = () => {
    if (isPressed.current) return;
    isPressed.current = true;
    pulse.start();
    setTimeout(() => {
      isPressed.current = false;
      router.navigate({ pathname: '/school/[id]/media/gallery', params: { id: String(schoolData.INUN_ID) } });
    }, PRESS_DELAY);
  };

  return (
    <Animated.View pointerEvents="box-none" style={[area, { top: areaTop }]}>
      <Animated.View style={[behind, marquee]}>
        <MediaMarquee thumbnailUrls={marqueeThumbnailUrls} height={AREA_HEIGHT} visibility={visibility} />
      </Animated.View>
      <Animated.View style={holder}>
        <Animated.View style={pulse.pStyle}>
          <Pressable role="button" aria-label="Explore gallery" hitSlop={20} onPress={open}>
            <Animated.View style={[pillLook, { backgroundColor: colors.lighter }, pill]}>
              <IconIndex.v2.Photo color={colors.darker} />
              <Animated.View style={[labelBox, label]}>
                <NovariText type="body" size="sm" weight="medium" numberOfLines={1} color={colors.darker}>
                  explore gallery
                </NovariText>
              </Animated.View>
            </Animated.View>
          </Pressable>
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
}

const area = plainStyle({
  position: 'absolute',
  left: 0,
  right: 0,
  height: AREA_HEIGHT,
  alignItems: 'center',
  justifyContent: 'center',
  zIndex: 1000,
});
/**
 * It fills the area behind the pill and takes no touches.
 */
const behind = plainStyle({ position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, pointerEvents: 'none' });
const pillLook = plainStyle({
  gap: 4,
  ...shadowStyle,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  borderRadius: 25,
});
/**
 * Cuts the text off while maxWidth is smaller than the words.
 */
const labelBox = plainStyle({ overflow: 'hidden' });
