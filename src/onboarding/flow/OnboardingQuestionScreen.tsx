/*
 * Runs the questionnaire: it keeps the visited questions as a history, shows the last of them and
 * turns the page after each answer. An answer goes to handleNext, which asks the flow resolver for
 * the next step, saves, and then fades to a question, opens a page over the questionnaire or
 * leaves for the final match rate. Page turns and saving guard each other, so that a second tap
 * can't add a question twice. Going back only shortens the history.
 */
import { useRouter } from 'expo-router';
import { memo, useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { useStable } from '@/core/utils/useStable';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { useFocusOnChange } from '@/platform/useHeldFocus';
import { OnboardingHeader } from '../header/OnboardingHeader';
import { useOnboardingMatchRate } from '../matchRate';
import type { OnboardingHeaderConfig, OnboardingQuestionProps } from '../questions/OnboardingQuestionProps';
import { QuestionTitleContext } from '../questions/parts/QuestionTitleContext';
import { useIsQuestionnaireReady } from '../useIsProfileReady';
import { useOnboardingAnswer } from '../useOnboardingAnswer';
import { useOnboardingStore } from '../useOnboardingStore';
import { useReactiveProfile } from '../useReactiveProfile';
import { getInitialQuestion, resolveNextStep } from './flowResolver';
import { OnboardingModalHost } from './OnboardingModalHost';
import { OnboardingQuestionRenderer } from './OnboardingQuestionRenderer';
import type { OnboardingFlowStep, QuestionId } from './questionFlow';
import { UpToDate } from './UpToDate';

type HandleNext = OnboardingQuestionProps['handleNext'];

/**
 * Used for both halves of a turn, so a turn takes at least 400 ms, plus any wait for the answer to
 * be written.
 */
const FADE = { duration: 200 };
/**
 * Questionnaire renders again with each change of the profile, the header or the store; memo keeps
 * the open question out of that as long as its props stay the same.
 */
const Question = memo(OnboardingQuestionRenderer);

/** The questionnaire, one question at a time. */
export function OnboardingQuestionScreen() {
  const isReady = useIsQuestionnaireReady();
  return <View style={styles.page}>{isReady ? <Questionnaire /> : <LottieSpinner />}</View>;
}

/**
 * Mounted only once the questionnaire is ready, because the first question is taken from the
 * profile just once, in the state's initializer.
 */
function Questionnaire() {
  const router = useRouter();
  const { saveAnswer, getProfile } = useOnboardingAnswer();
  const profile = useReactiveProfile();
  const [history, setHistory] = useState<readonly QuestionId[]>(() => [getInitialQuestion(profile)]);
  // The cast holds because the history is never empty: it starts with one question, and goBack
  // shortens it only when there are more.
  const questionId = history.at(-1) as QuestionId;
  const title = useFocusOnChange(questionId);
  const matchRate = useOnboardingMatchRate(questionId, profile);

  const [header, setHeaderConfig] = useState<OnboardingHeaderConfig>({ mode: 'hidden' });
  // Returning the old object for an equal header lets React skip the update, so a question may
  // pass a fresh config on each render. It also keeps the bubble's identity, by which TikoBubble
  // tells new words from old ones.
  const setHeader = useCallback((config: OnboardingHeaderConfig) => {
    setHeaderConfig((before) => (isSameHeader(before, config) ? before : config));
  }, []);

  const isCovered = useOnboardingStore((store) => store.activeModal !== null);
  const hideModal = useOnboardingStore((store) => store.hideModal);
  // hideModal is the cleanup here, not the effect: it runs when the questionnaire goes away.
  // Without it the store would still hold the open page on the next visit.
  useEffect(() => hideModal, [hideModal]);

  const { fade, turnTo, isTurning } = usePageTurn(history, setHistory);

  // Calls itself for the step behind a modal. After searchStage with { colleges: 1 } it shows
  // matchRate, waits for its button and then turns to whatDoYouWantToStudy.
  const follow = async (step: OnboardingFlowStep): Promise<void> => {
    if (step.type === 'question') {
      await turnTo([...history, step.questionId]);
    } else if (step.type === 'complete') {
      router.replace('/onboarding/final-match-rate');
    } else {
      // The promise's resolve is handed over as the modal's onContinue, so the flow rests here
      // until the student goes on.
      await new Promise<void>((resolve) => useOnboardingStore.getState().showModal(step.modalId, resolve));
      await follow(step.next);
    }
  };

  const handleNext = useStable(async (...[questionKey, answer, options]: Parameters<HandleNext>) => {
    // Both are read at the moment of the tap, not from the last render, which may be older than a
    // save or turn that has just begun.
    if (useOnboardingStore.getState().isSaving || isTurning()) return;
    // A save that reports failure is only logged; the student still moves on.
    const save = async () => {
      const result = await saveAnswer(questionKey, answer, options);
      if (!result.success) console.error('[OnboardingQuestionScreen] Failed to save answer:', result.error);
    };
    // The answer is passed along by itself because it has not been saved yet, so the profile may
    // still hold the old one.
    const step = resolveNextStep(questionId, answer, getProfile());
    if (step.type === 'question') {
      // the old question fades while its answer is written
      await turnTo([...history, step.questionId], save());
    } else {
      // A modal or the final page may show what the answer has changed, so here the save ends
      // before anything is opened.
      await save();
      await follow(step);
    }
  });

  const goBack = () => {
    // The back control lies outside the fading view and can still be pressed during a turn, so it
    // needs its own check.
    if (isTurning()) return;
    if (history.length === 1) router.back();
    else void turnTo(history.slice(0, -1));
  };

  return (
    <>
      <View aria-hidden={isCovered} style={question}>
        <OnboardingHeader onBackPress={goBack} tikoConfig={header} matchRate={matchRate} />
        <Animated.View style={[question, fade]}>
          <QuestionTitleContext value={title}>
            <UpToDate key={questionId}>
              <Question questionId={questionId} handleNext={handleNext} setHeader={setHeader} />
            </UpToDate>
          </QuestionTitleContext>
        </Animated.View>
      </View>
      <OnboardingModalHost />
    </>
  );
}

/** Fades from question to question. A promise of `turnTo` ends with the old question; until the new one is fully there, no other turn begins. */
function usePageTurn(history: readonly QuestionId[], setHistory: (history: readonly QuestionId[]) => void) {
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({
    opacity: opacity.value,
    // a question that is only half there takes no answer
    pointerEvents: opacity.value < 1 ? 'none' : 'auto',
  }));
  // Holds the turn under way, or null. A ref changes at once, so a second tap before the next
  // render already finds it taken.
  const turn = useRef<{ onSwapped: () => void } | null>(null);

  // Ends a turn and frees the way for the next. Resolving the promise a second time has no effect,
  // so it doesn't matter whether the swap has already done so.
  const release = useCallback(() => {
    turn.current?.onSwapped();
    turn.current = null;
  }, []);

  // the new question fades in once it is drawn, however long that takes
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the history is a turned page
  useLayoutEffect(() => {
    // On the first mount no turn is under way, and the first question stands there at full opacity
    // without a fade.
    if (!turn.current) return;
    turn.current.onSwapped();
    opacity.value = withTiming(1, FADE, () => scheduleOnRN(release));
  }, [history]);

  /** The next question comes once `written` has ended: it may read the answer. */
  const turnTo = (next: readonly QuestionId[], written: Promise<void> = Promise.resolve()) => {
    if (turn.current) return Promise.resolve();
    return new Promise<void>((onSwapped) => {
      turn.current = { onSwapped };
      const swap = () => void written.then(() => setHistory(next));
      // The animation's callback runs on the UI thread, so swap and release are sent back to the
      // JS thread. A fade that was cut short swaps nothing and just ends the turn.
      opacity.value = withTiming(0, FADE, (isFinished) => scheduleOnRN(isFinished ? swap : release));
    });
  };

  return { fade, turnTo, isTurning: () => turn.current !== null };
}

/**
 * Compares by content. For two visible headers of the same mode only the title and subtitle count.
 */
function isSameHeader(before: OnboardingHeaderConfig, next: OnboardingHeaderConfig): boolean {
  if (before.mode !== next.mode) return false;
  if (before.mode === 'hidden' || next.mode === 'hidden') return true;
  return before.bubble.title === next.bubble.title && before.bubble.subtitle === next.bubble.subtitle;
}

const question = { flex: 1 };

const styles = StyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
}));
