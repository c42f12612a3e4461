/*
 * Renders the dismiss and save buttons of a school's card and runs the handlers behind them. Both
 * presses go through the same `useOneAnswer` lock, so the first one shuts out the other until its
 * handler has settled. The record comes from the card's context, and a parent can make the row
 * jiggle through the ref.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Utils } from '@/core/utils/Utils';
import { ParticleBurst, type ParticleBurstHandle } from '@/design/decorations/ParticleBurst';
import { usePulseAnimation } from '@/design/motion/usePulseAnimation';
import { lightTheme } from '@/design/theme/lightTheme';
import { DismissButton, type GivenAnswer, SaveButton } from '../parts/AnswerButtons';
import { answerRowStyles } from '../parts/answerRowStyles';
import { useOneAnswer } from '../parts/useOneAnswer';
import { type SchoolRec, useRecsCardContext } from './recsCardContext';

/** The student sees the button react before the card goes. */
const SAVE_DELAY = 400;

export type RecsCardFooterHandle = {
  /** Reminds the student that the card waits for an answer. */
  jiggleButtons: () => void;
};

type Props = GivenAnswer & {
  ref?: Ref<RecsCardFooterHandle>;
  /** A promise keeps both buttons locked until it settles. */
  onSave: (rec: SchoolRec) => unknown;
  onDismiss: (rec: SchoolRec) => unknown;
};

export function RecsCardFooterSaveAndDismiss({ ref, onSave, onDismiss, saved, dismissed }: Props) {
  const { rec, fullScreen, isLoading } = useRecsCardContext();
  const { bottom } = useSafeAreaInsets();
  const answerOnce = useOneAnswer();
  const particles = useRef<ParticleBurstHandle>(null);
  const press = usePulseAnimation({ duration: 300, resizeFactor: 0.87 });
  const jiggle = usePulseAnimation({ duration: 500, resizeFactor: 0.9, pulseCount: 2 });
  // The handle is rebuilt when `jiggle.start` changes, so a parent doesn't call an outdated
  // function.
  useImperativeHandle(ref, () => ({ jiggleButtons: jiggle.start }), [jiggle.start]);

  // The pulse and the particles start before the wait, so they play while `onSave` is held back
  // for 400 ms. The lock is already taken by then, and a second press in that time is dropped. If
  // `onSave` rejects, so does this function; `useOneAnswer` catches that and unlocks the buttons.
  const save = async () => {
    press.start();
    particles.current?.start();
    await Utils.wait(SAVE_DELAY);
    await onSave(rec);
  };
  // Awaited so that a promise from `onDismiss` holds the lock; with a plain value it opens again
  // almost at once.
  const dismiss = async () => {
    await onDismiss(rec);
  };

  const answer = { saved, dismissed, isLoading };
  return (
    <Animated.View style={[answerRowStyles.row, fullScreen && { paddingBottom: bottom }, jiggle.pStyle]}>
      <DismissButton
        {...answer}
        fullScreen={fullScreen}
        dismissedTitle="Dismissed"
        onPress={() => void answerOnce(dismiss)}
      />
      <ParticleBurst ref={particles} color={lightTheme.colors.brand.boldPurple} style={answerRowStyles.half}>
        <Animated.View style={press.pStyle}>
          <SaveButton {...answer} onPress={() => void answerOnce(save)} />
        </Animated.View>
      </ParticleBurst>
    </Animated.View>
  );
}
