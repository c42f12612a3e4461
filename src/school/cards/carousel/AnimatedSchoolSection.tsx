import { type ReactNode, useState } from 'react';
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { Dialog } from '@/design/surfaces/Dialog';
import { useBackPress } from '@/platform/useBackPress';
import type { SectionId } from '@/school/profile/SECTION_REGISTRY';
import { CLOSE_BUTTON_ROOM } from '../cardConstants';
import { hidden } from '../hidden';
import { cardPage } from './cardPage';

type Props = {
  expanded: SharedValue<number>;
  section: SectionId;
  sectionInView: SharedValue<SectionId | undefined>;
  /** Back was pressed. */
  onCollapse: () => void;
  children: ReactNode;
};

/** The copy of the card in view that opens over the others. Closed, it waits out of sight. */
export function AnimatedSchoolSection({ expanded, section, sectionInView, onCollapse, children }: Props) {
  const [isShown, setIsShown] = useState(false);
  useAnimatedReaction(
    () => expanded.value >= 0.01 && sectionInView.value === section,
    (isNowShown, wasShown) => {
      if (isNowShown !== (wasShown ?? false)) scheduleOnRN(setIsShown, isNowShown);
    },
  );
  // from the start: a quick press would leave the school
  useBackPress(isShown, onCollapse);
  const place = useAnimatedStyle(() => {
    const isInPlace = expanded.value >= 0.01 && sectionInView.value === section;
    // as it opens, the card makes room for its close button
    return {
      transform: [{ translateX: isInPlace ? 0 : -10_000 }, { translateY: (-CLOSE_BUTTON_ROOM / 2) * expanded.value }],
    };
  });

  return (
    <Animated.View aria-hidden={!isShown} style={[cardPage, place, !isShown && hidden]}>
      <Dialog isOpen={isShown} aria-label="Open card" style={styles.card}>
        {children}
      </Dialog>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', alignItems: 'center', paddingVertical: CLOSE_BUTTON_ROOM, pointerEvents: 'box-none' },
});
