import { usePathname, useSegments } from 'expo-router';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import {
  GestureDetector,
  useNativeGesture,
  usePanGesture,
  useSimultaneousGestures,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { ACROSS } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useBackPress } from '@/platform/useBackPress';
import {
  BACKPACK_GRADIENT,
  BACKPACK_HANDLE_HEIGHT,
  SHEET_COLLAPSED_POSITION,
  SHEET_HEIGHT_RATIO,
  SHEET_TOP_OFFSET,
  SPRING_DAMPING,
} from '../backpackConstants';
import { ApplicationsSection } from '../sections/ApplicationsSection';
import { InterestsSection } from '../sections/InterestsSection';
import { SavedSchoolsSection } from '../sections/SavedSchoolsSection';
import { useBackpackStore } from '../useBackpackStore';
import { BackpackBar } from './BackpackBar';
import { followFinger, opensOnRelease } from './sheetMotion';

/** How far the content's top has to be pulled down. */
const PULL_TO_CLOSE = 30;
/** Hidden behind the tab bar's round corners. */
const OVERLAP = 24;

/** The panel behind the tab bar. Its host puts it before the bar, in a view that doesn't clip. */
export function BackpackSheet({ children }: { children?: ReactNode }) {
  const isExpanded = useBackpackStore((store) => store.isExpanded);
  const setExpanded = useBackpackStore((store) => store.setExpanded);
  const [handleBend, setHandleBend] = useState(0);
  // nothing of the content can be seen or reached while the sheet rests
  const [isAtRest, setIsAtRest] = useState(true);
  if (isExpanded && isAtRest) setIsAtRest(false);

  const openOffset = -useWindowDimensions().height * SHEET_HEIGHT_RATIO;
  const translateY = useSharedValue(SHEET_COLLAPSED_POSITION);
  const startOffset = useSharedValue(SHEET_COLLAPSED_POSITION);
  const startY = useSharedValue(0);
  const wasDragged = useSharedValue(false);

  const expandTo = (destination: number) => {
    'worklet';
    translateY.value = withSpring(destination, { damping: SPRING_DAMPING, stiffness: 400, mass: 1 }, (isFinished) => {
      if (isFinished && destination === SHEET_COLLAPSED_POSITION) scheduleOnRN(setIsAtRest, true);
    });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever opens, closes or unfolds sets it in motion
  useEffect(() => expandTo(isExpanded ? openOffset : SHEET_COLLAPSED_POSITION), [isExpanded, openOffset]);
  // back from a page that was opened from it, it is no newly opened backpack
  const wasReported = useRef(false);
  useEffect(() => {
    if (isExpanded && !wasReported.current) BrazeCustomEvents.backpackOpened();
    wasReported.current = isExpanded;
  }, [isExpanded]);
  useBackPress(isExpanded, () => setExpanded(false));
  const pageBelow = usePageBelow();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link may open another page, and that one must not be covered
  useEffect(() => setExpanded(false), [pageBelow]);

  const drag = usePanGesture({
    // @ts-expect-error In a browser: the page doesn't scroll instead. The type hides this property.
    touchAction: 'none',
    onBegin: ({ absoluteY }) => {
      'worklet';
      startY.value = absoluteY;
      startOffset.value = translateY.value;
      wasDragged.value = false;
    },
    onActivate: () => {
      'worklet';
      wasDragged.value = true;
      scheduleOnRN(setIsAtRest, false);
    },
    onUpdate: ({ absoluteY }) => {
      'worklet';
      const { bend, offset } = followFinger(absoluteY - startY.value, startOffset.value, openOffset);
      scheduleOnRN(setHandleBend, bend);
      if (offset !== undefined) translateY.value = offset;
    },
    onDeactivate: ({ velocityY }) => {
      'worklet';
      const isOpen = opensOnRelease(translateY.value, openOffset, velocityY);
      expandTo(isOpen ? openOffset : SHEET_COLLAPSED_POSITION);
      scheduleOnRN(setHandleBend, 0);
      scheduleOnRN(setExpanded, isOpen);
    },
  });

  const frameStyle = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.value }] }));
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[frame, { height: OVERLAP - openOffset - SHEET_TOP_OFFSET }, frameStyle]}
    >
      <GestureDetector gesture={drag}>
        <View style={styles.handle}>
          <BackpackBar
            handleBend={handleBend}
            onPress={() => {
              // in a browser the end of a drag is a press too
              if (!wasDragged.value) setExpanded(!isExpanded);
            }}
          />
        </View>
      </GestureDetector>
      <GradientView colors={BACKPACK_GRADIENT} {...ACROSS} style={styles.content}>
        {!isAtRest && <Content onPullDown={() => setExpanded(false)}>{children}</Content>}
      </GradientView>
    </Animated.View>
  );
}

/** The page of the tabs, also while another one lies over them. */
function usePageBelow(): string {
  const path = usePathname();
  const isOfTabs = useSegments().some((segment) => segment === '(tabs)');
  const [page, setPage] = useState(path);
  if (isOfTabs && page !== path) setPage(path);
  return page;
}

/** Pulled down past its top, it closes the backpack. No platform reports such a pull by itself. */
function Content({ onPullDown, children }: { onPullDown: () => void; children?: ReactNode }) {
  const [isAtTop, setIsAtTop] = useState(true);
  const startY = useSharedValue(0);
  const scroll = useNativeGesture();
  const pull = usePanGesture({
    // @ts-expect-error A browser would take a pull at the top for scrolling, and end the gesture. The type hides it.
    touchAction: isAtTop ? 'pan-down' : 'pan-y',
    enabled: isAtTop,
    activeOffsetY: 10,
    failOffsetY: -5,
    onBegin: ({ absoluteY }) => {
      'worklet';
      startY.value = absoluteY;
    },
    onDeactivate: ({ absoluteY }) => {
      'worklet';
      if (absoluteY - startY.value > PULL_TO_CLOSE) scheduleOnRN(onPullDown);
    },
  });

  return (
    <GestureDetector gesture={useSimultaneousGestures(pull, scroll)}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y <= 0)}
        style={styles.list}
        contentContainerStyle={styles.sections}
      >
        <NovariText type="display" size="sm" weight="bold" role="heading" color={lightTheme.colors.brand.white}>
          Your backpack
        </NovariText>
        <SavedSchoolsSection />
        <InterestsSection />
        <ApplicationsSection />
        {children}
      </ScrollView>
    </GestureDetector>
  );
}

const frame = plainStyle({
  position: 'absolute',
  top: SHEET_TOP_OFFSET,
  left: lightTheme.spacing.xxs,
  right: lightTheme.spacing.xxs,
  borderTopLeftRadius: lightTheme.radius.lg,
  borderTopRightRadius: lightTheme.radius.lg,
});

const styles = StyleSheet.create(({ spacing }) => ({
  handle: { height: BACKPACK_HANDLE_HEIGHT },
  content: { flex: 1 },
  list: { flex: 1 },
  sections: { gap: spacing.sm, paddingHorizontal: spacing.sm, paddingBottom: OVERLAP + spacing.lg },
}));
