/*
 * Shows a card with a question, a close button and a button that sends the request. A press marks
 * the school in the store, reports the event to analytics and makes the button give a little. The
 * mark comes back through the store's hook, which disables the button, pales it and changes its
 * label. Closing is left to the parent.
 */
import { Pressable, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';
import { useMediaRequestStore } from './useMediaRequestStore';

type Props = { inunId: number | string; schoolName: string; schoolColors: SchoolColors; onClose: () => void };

/** Lets the student ask for more pictures of a school that has only one. */
export function RequestMediaCallout({ inunId, schoolName, schoolColors: { lighter, darker }, onClose }: Props) {
  // Selects the answer for this school and not the whole list, so a request for another school
  // doesn't render this card again.
  const isRequested = useMediaRequestStore((store) => store.isRequested(inunId));
  const scale = useSharedValue(1);
  const scaled = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));

  const request = () => {
    // Reads the store at the moment of the press, whereas `isRequested` above is as old as the
    // last render. Marking comes before reporting, so a further press finds the mark and the event
    // isn't sent twice.
    const { isRequested: isDone, markRequested } = useMediaRequestStore.getState();
    if (isDone(inunId)) return; // a second press comes before the button has changed
    markRequested(inunId);
    BrazeCustomEvents.mediaRequested(inunId, schoolName);
    // The button springs to 95% of its size and, once there, back to full size. The callback runs
    // on the UI thread, hence the 'worklet' directive.
    scale.value = withSpring(0.95, spring, () => {
      'worklet';
      scale.value = withSpring(1, spring);
    });
  };

  return (
    <View style={[styles.card, { backgroundColor: lighter }]}>
      <Pressable role="button" aria-label="Close" hitSlop={8} onPress={onClose} style={styles.close}>
        <IconIndex.v2.Close color={darker} width={16} height={16} />
      </Pressable>
      <NovariText type="body" size="md" weight="regular" color={darker} style={styles.text}>
        Want to see more photos and videos from this school?
      </NovariText>
      <Pressable role="button" aria-disabled={isRequested} disabled={isRequested} hitSlop={10} onPress={request}>
        <Animated.View
          style={[
            button,
            { backgroundColor: darker },
            cssTransition('opacity', { opacity: isRequested ? 0.6 : 1 }, { duration: 300 }),
            scaled,
          ]}
        >
          <NovariText type="body" size="sm" weight="bold" color={lighter}>
            {isRequested ? 'Requested' : 'Request more media'}
          </NovariText>
        </Animated.View>
      </Pressable>
    </View>
  );
}

const spring = { damping: 15, stiffness: 100, mass: 1 };
const button = { borderRadius: 100, paddingHorizontal: 24, paddingVertical: 12 } as const;

const styles = StyleSheet.create(({ spacing }) => ({
  card: {
    alignItems: 'center',
    gap: spacing.sm,
    marginHorizontal: spacing.md,
    borderRadius: 24,
    padding: spacing.md,
  },
  close: { position: 'absolute', top: spacing.sm, right: spacing.sm },
  text: { textAlign: 'center', paddingHorizontal: spacing.sm },
}));
