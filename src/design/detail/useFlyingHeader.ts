/*
 * Turns one shared scroll offset and a few measured layouts into the animated styles of a page's
 * header. The scroll handler writes the offset on the display thread; derived values turn it into
 * progress and opacity, which the styles read without a render. Layouts arrive through the
 * returned callbacks and are React state, so a new measurement renders once and gives the styles
 * new end points. Until the layouts a style needs are there, name and tabs stay transparent and
 * the band has no height.
 */
import { useCallback, useState } from 'react';
import type { LayoutRectangle } from 'react-native';
import type Animated from 'react-native-reanimated';
import {
  Extrapolation,
  interpolate,
  interpolateColor,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { lightTheme } from '@/design/theme/lightTheme';
import type { SectionPositions } from './activeSection';
import type { ElementLocation } from './LocationAwareView';
import { useWheelOverHeader } from './useWheelOverHeader';

const GAP_BETWEEN_DUAL_HEADER = 10;
/** The left edge of the name in the header, beside the back button. */
const NAME_X_IN_HEADER = 60;

const { white } = lightTheme.colors.brand;
const { xxs, xs } = lightTheme.spacing;

/**
 * What follows the scrolling of a detail page: the name that flies from the pictures into the header, the white band
 * behind it, and the tabs that stop below it. Everything is drawn on the display thread from a few measured places.
 */
export function useFlyingHeader<Section extends string>() {
  const { top } = useSafeAreaInsets();
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  // In a browser its effect reads the ref right after mounting, so the caller has to attach
  // `scrollView` in the first render.
  useWheelOverHeader(scrollView);
  const scrollY = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollY.value = contentOffset.y;
  });

  const [headerLayout, setHeaderLayout] = useState<ElementLocation>();
  const [tabsLayout, setTabsLayout] = useState<ElementLocation>();
  const [nameLayout, setNameLayout] = useState<ElementLocation>();
  // Other names are ignored. The empty dependencies keep the callback the same between renders.
  const registerHeaderLayout = useCallback((name: string, layout: ElementLocation) => {
    if (name === 'header') setHeaderLayout(layout);
    if (name === 'tabs') setTabsLayout(layout);
  }, []);
  const [nameSize, setNameSize] = useState<LayoutRectangle>();
  const [sectionPositions, setSectionPositions] = useState<SectionPositions<Section>>({});
  const registerSectionLocation = useCallback((section: string, place: ElementLocation) => {
    // Builds on the latest positions, so sections that report in the same render don't overwrite
    // each other.
    setSectionPositions((positions) => ({ ...positions, [section]: place }));
  }, []);

  // At least 1, because the input range of the interpolation has to rise. With the header at 50
  // and the tabs at 450 it is 400: the band begins to show at an offset of 200, is half opaque at
  // 300 and full at 400.
  const bandThreshold = headerLayout && tabsLayout ? Math.max(1, tabsLayout.y - headerLayout.y) : 200;
  /** From -1 to 1: below 0 nothing is seen. */
  const backgroundOpacity = useDerivedValue(() =>
    interpolate(scrollY.value, [0, bandThreshold], [-1, 1], Extrapolation.CLAMP),
  );
  const bandHeight =
    headerLayout && tabsLayout
      ? headerLayout.y + headerLayout.height + tabsLayout.height + 3 * GAP_BETWEEN_DUAL_HEADER
      : 0;
  const backgroundStyle = useAnimatedStyle(() => ({
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: bandHeight,
    zIndex: 1,
    backgroundColor: white,
    opacity: Math.max(0, backgroundOpacity.value),
  }));

  const startX = nameLayout?.x ?? 52;
  const startY = nameLayout ? nameLayout.y + xxs : top + xs;
  // The name's last place, also the base for `travel`: with the header at 50 it is 60, and a name
  // measured at 400 arrives after 400 - 60 - 10 = 330 pixels.
  const endY = (headerLayout?.y ?? top) + GAP_BETWEEN_DUAL_HEADER;
  const isPlaced = nameLayout !== undefined && headerLayout !== undefined;
  /** How far the page has scrolled when the name arrives. */
  const travel = isPlaced ? Math.max(1, nameLayout.y - endY - GAP_BETWEEN_DUAL_HEADER) : Number.MAX_SAFE_INTEGER;
  // Without both layouts `travel` is so large that progress stays practically at 0.
  const nameProgress = useDerivedValue(() => interpolate(scrollY.value, [0, travel], [0, 1], Extrapolation.CLAMP));
  // The name rises during the whole way but moves sideways just in the last 30 %: from x 52 to 60,
  // it is still at 52 at progress 0.7 and at 56 at 0.85.
  const nameStyle = useAnimatedStyle(() => {
    const progress = nameProgress.value;
    return {
      position: 'absolute',
      top: 0,
      left: 0,
      zIndex: 1,
      // it would be seen elsewhere for a moment, and jump
      opacity: isPlaced ? 1 : 0,
      transform: [
        { translateX: interpolate(progress, [0.7, 1], [startX, NAME_X_IN_HEADER], Extrapolation.CLAMP) },
        { translateY: interpolate(progress, [0, 1], [startY, endY]) },
      ],
    };
  });

  const backButtonStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(nameProgress.value, [0, 1], [ColorIndex.grey50, white]),
    shadowOpacity: 0.1 * (1 - nameProgress.value),
  }));

  // Undefined until measured, which `tabsStyle` tells apart from a real 0.
  const tabsStart = tabsLayout && tabsLayout.y + tabsLayout.height / 2;
  const tabsEnd = headerLayout && headerLayout.y + headerLayout.height + GAP_BETWEEN_DUAL_HEADER;
  // The tabs move with the page until they reach `tabsEnd`. With a start of 475 and an end of 100
  // they stop at an offset of 375.
  const tabsStyle = useAnimatedStyle(() => ({
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    opacity: tabsStart === undefined || tabsEnd === undefined ? 0 : 1,
    transform: [{ translateY: Math.max(tabsEnd ?? 0, (tabsStart ?? 0) - scrollY.value) }],
  }));

  return {
    scrollView,
    scrollY,
    scrollHandler,
    headerLayout,
    tabsLayout,
    registerHeaderLayout,
    setNameLayout,
    nameSize,
    setNameSize,
    sectionPositions,
    registerSectionLocation,
    nameProgress,
    nameStyle,
    backgroundOpacity,
    backgroundStyle,
    backButtonStyle,
    tabsStyle,
  };
}
