import { useState } from 'react';
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { Dialog } from '@/design/surfaces/Dialog';
import { lightTheme } from '@/design/theme/lightTheme';
import type { SectionId } from '@/school/profile/SECTION_REGISTRY';
import { hidden } from '../hidden';
import { sectionComponentMap } from '../sectionComponentMap';
import { BottomCloseButton } from './BottomCloseButton';

type Props = {
  expanded: SharedValue<number>;
  componentName: SectionId;
  /** The card's place, and the one in view. */
  index: number;
  carouselIndex: SharedValue<number>;
  collapsedHeight: number;
  expandedMinHeight?: number;
  onCollapse: () => void;
};

/** The copy of the card in view that opens over the others. Closed, it waits out of sight. */
export function AnimatedSchoolSection({
  expanded,
  componentName,
  index,
  carouselIndex,
  collapsedHeight,
  expandedMinHeight,
  onCollapse,
}: Props) {
  const [isShown, setIsShown] = useState(false);
  useAnimatedReaction(
    () => expanded.value >= 0.01 && carouselIndex.value === index,
    (isNowShown, wasShown) => {
      if (isNowShown !== (wasShown ?? false)) scheduleOnRN(setIsShown, isNowShown);
    },
  );
  const place = useAnimatedStyle(() => {
    const isInPlace = expanded.value >= 0.01 && carouselIndex.value === index;
    return { transform: [{ translateX: isInPlace ? 0 : -10_000 }] };
  });

  const Section = sectionComponentMap[componentName];
  return (
    <Animated.View aria-hidden={!isShown} style={[layer, place, !isShown && hidden]}>
      <Dialog isOpen={isShown} aria-label="Open card" style={styles.card}>
        <Section
          expanded={expanded}
          collapsedHeight={collapsedHeight}
          expandedMinHeight={expandedMinHeight}
          onExpandPress={onCollapse}
        />
        <BottomCloseButton expanded={expanded} onPress={onCollapse} />
      </Dialog>
    </Animated.View>
  );
}

// animated views in a browser take plain styles only
const layer = {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  bottom: 0,
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: lightTheme.spacing.md,
} as const;

const styles = StyleSheet.create({ card: { width: '100%', alignItems: 'center' } });
