import { type ReactNode, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { AnimatedSectionHeader } from './AnimatedSectionHeader';
import { CanOpenContext } from './CanOpenContext';
import { CLOSE_BUTTON_ROOM, ROOM_AROUND_OPEN_CARD } from './cardConstants';
import { ExpandButton } from './ExpandButton';
import { SectionHeader } from './SectionHeader';
import { useIsOpen } from './useIsOpen';

const COLLAPSED_HEIGHT = 250;
const PADDING = lightTheme.spacing.sm;
/** Height inside a closed card of the usual size. */
export const CARD_ACTUAL_HEIGHT = COLLAPSED_HEIGHT - 2 * PADDING;

/** Of the row with the title. */
const HEADER_HEIGHT = 32;
const COLLAPSED_INSETS = 48;
const EXPANDED_INSETS = 24;

const STAGGER_DELAY = 300;
const WIDTH_DURATION = 600;
const HEIGHT_DURATION = 400;

/** What a card's body is drawn with. */
type SectionBodyProps = { isExpanded: boolean; onExpandPress?: () => void };

type Props = {
  /** How far the card is open, from 0 to 1. Without it the card stays closed. */
  expanded?: SharedValue<number>;
  /** Without it there is nothing to open, and no button. */
  onExpandPress?: () => void;
  children: (props: SectionBodyProps) => ReactNode;
  collapsedHeight?: number;
  /** The open card is at least this high, where the window allows it. */
  expandedMinHeight?: number;
  title?: string;
  /** The title shows only on the open card. */
  animatedHeader?: boolean;
  floatingButton?: boolean;
};

/** The white card around each section of a school: it opens first to the sides, then to the height of its body. */
export function SchoolDetailsSectionCardMorphing({
  expanded,
  onExpandPress,
  children,
  collapsedHeight = COLLAPSED_HEIGHT,
  expandedMinHeight = 0,
  title,
  animatedHeader = false,
  floatingButton = false,
}: Props) {
  const window = useWindowDimensions();
  const isExpanded = useIsOpen(expanded);
  const widthProgress = useSharedValue(0);
  const heightProgress = useSharedValue(0);
  const lastDirection = useSharedValue<'expand' | 'collapse' | null>(null);

  // kept on the display thread: a body that unfolds reports a new height with every frame
  const bodyHeight = useSharedValue(0);
  const frameHeight = 2 * PADDING + (title === undefined || animatedHeader ? 0 : HEADER_HEIGHT);

  useAnimatedReaction(
    () => expanded?.value ?? 0,
    (value, previous) => {
      const change = value - (previous ?? 0);
      if (Math.abs(change) <= 0.01) return;
      const direction = change > 0 ? 'expand' : 'collapse';
      if (direction === lastDirection.value) return;
      lastDirection.value = direction;
      if (direction === 'expand') {
        widthProgress.value = withTiming(1, { duration: WIDTH_DURATION });
        heightProgress.value = withDelay(STAGGER_DELAY, withTiming(1, { duration: HEIGHT_DURATION }));
      } else {
        heightProgress.value = withTiming(0, { duration: HEIGHT_DURATION });
        widthProgress.value = withDelay(STAGGER_DELAY, withTiming(0, { duration: WIDTH_DURATION }));
      }
    },
  );

  const size = useAnimatedStyle(() => {
    const natural = Math.max(expandedMinHeight, collapsedHeight, bodyHeight.value + frameHeight);
    const most = Math.min(0.8 * window.height, window.height - ROOM_AROUND_OPEN_CARD);
    // it moves up for its close button, and still has to cover the closed card behind it
    const open = Math.max(Math.min(natural, most), collapsedHeight + CLOSE_BUTTON_ROOM);
    const narrow = window.width - COLLAPSED_INSETS;
    const wide = window.width - EXPANDED_INSETS;
    return {
      width: narrow + (wide - narrow) * widthProgress.value,
      height: collapsedHeight + (open - collapsedHeight) * heightProgress.value,
    };
  });

  const [initialSize] = useState({ width: window.width - COLLAPSED_INSETS, height: collapsedHeight });
  const Header = animatedHeader ? AnimatedSectionHeader : SectionHeader;
  return (
    <Animated.View style={[card, initialSize, size]}>
      {title !== undefined && <Header title={title} isExpanded={isExpanded} onExpandPress={onExpandPress} />}
      {floatingButton && onExpandPress && (
        <View style={styles.floatingButton}>
          <ExpandButton title={title} isExpanded={isExpanded} onPress={onExpandPress} />
        </View>
      )}
      <ScrollView
        scrollEnabled={isExpanded}
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.body}
        contentContainerStyle={styles.content}
      >
        <View
          onLayout={({ nativeEvent }) => {
            bodyHeight.value = nativeEvent.layout.height;
          }}
        >
          <CanOpenContext value={expanded !== undefined}>{children({ isExpanded, onExpandPress })}</CanOpenContext>
        </View>
      </ScrollView>
    </Animated.View>
  );
}

const card = plainStyle({ borderRadius: 20, padding: PADDING, backgroundColor: 'white', overflow: 'hidden' });

const styles = StyleSheet.create({
  floatingButton: { position: 'absolute', top: 16, right: 16, zIndex: 10 },
  body: { flex: 1 },
  content: { flexGrow: 1 },
});
