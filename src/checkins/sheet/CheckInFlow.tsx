/*
 * Leads a student through a check-in: an intro if nothing is answered yet, then one question at a
 * time, then the outro. The current input writes its answer into a ref; Next validates it, a skip
 * passes null, and both go through `keep` into an `AnswerQueue`. Before the last question the flow
 * moves on without waiting for the save. At the last one it waits until the queue is empty.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { PressToScale } from '@/design/buttons/PressToScale';
import { imageCache } from '@/design/images/imageCache';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useFocusOnChange } from '@/platform/useHeldFocus';
import { useCheckInSaveAnswerMutation } from '@/services/checkins/useCheckInSaveAnswerMutation';
import type { Answer } from '../questions/answerInput';
import { CheckInHeader } from '../questions/CheckInHeader';
import { CheckInButton, CheckInPage } from '../questions/CheckInPage';
import { CheckInQuestionView } from '../questions/CheckInQuestionView';
import type { CheckInSet } from '../sets/CheckInSet';
import { findFirstUnanswered, hasAnswers } from '../sets/checkInProgress';
import { validateAnswer } from '../sets/validateAnswer';
import { AnswerQueue } from './AnswerQueue';
import { IntroScreen } from './IntroScreen';
import { OutroButtons, OutroScreen } from './OutroScreen';

type Props = {
  /** As it was when the sheet opened: what changes meanwhile doesn't move the questions. */
  questionSet: CheckInSet;
  streak: number;
  onClose: () => void;
  onViewAll: () => void;
};

/** The questions of a check-in one by one, from the first that is open. */
export function CheckInFlow({ questionSet, streak, onClose, onViewAll }: Props) {
  const { questions } = questionSet;
  const [step, setStep] = useState<'intro' | 'question' | 'outro'>(hasAnswers(questionSet) ? 'question' : 'intro');
  // Read at the first render only. It is -1 when nothing is open, which finds no entry below and
  // so shows the outro.
  const [index, setIndex] = useState(findFirstUnanswered(questionSet));
  // Holds a failed check as well as a failed save; `keep` clears it.
  const [error, setError] = useState<string | null>(null);
  const [isSaving, setIsSaving] = useState(false);
  // Differs for each screen: leaving the intro turns 'intro 0' into 'question 0', though the index
  // stays the same.
  const place = `${step} ${index}`;
  const title = useFocusOnChange(place);

  // A ref, because nothing drawn here depends on it, so a change of the answer doesn't render the
  // flow again.
  const answer = useRef<Answer>(null);
  const { mutateAsync } = useCheckInSaveAnswerMutation();
  // Made once by the initializer: a new queue on each render would lose the answers that still
  // wait.
  const [queue] = useState(() => new AnswerQueue((next) => mutateAsync(next)));

  useEffect(() => {
    const icons = questionSet.questions.flatMap(({ check_in_question }) => check_in_question.icon?.url ?? []);
    imageCache.prefetch(icons);
  }, [questionSet]);

  const entry = questions[index];
  // The hooks stand above this return, since React needs the same ones in the same order on each
  // render.
  if (step === 'outro' || !entry) {
    return (
      <CheckInPage place={place} footer={<OutroButtons onClose={onClose} onViewAll={onViewAll} />}>
        <OutroScreen streak={streak} titleRef={title} />
      </CheckInPage>
    );
  }

  const { documentId, optional, question } = entry.check_in_question;
  const isIntro = step === 'intro';

  const keep = async (value: Answer) => {
    setError(null);
    // The queue holds one waiting answer per question, so pressing Next again after a failure
    // replaces this one instead of adding a second.
    const saving = queue.add({ strapi_document_id: documentId, answer_value: { answer: value } });
    if (index < questions.length - 1) {
      saving.catch(() => {}); // it is tried again with the next one
      setIndex(index + 1);
      return;
    }
    setIsSaving(true);
    try {
      // Rejects when an earlier answer still can't be saved, so the event and the outro come only
      // once nothing is waiting.
      await saving;
      BrazeCustomEvents.checkInCompleted(questionSet);
      setStep('outro');
    } catch {
      setError("That couldn't be saved. Please try again.");
    } finally {
      // Runs after a failure too, so that the buttons work again for another try.
      setIsSaving(false);
    }
  };

  const next = () => {
    // The first component decides how the answer is checked.
    const [component] = question;
    if (!component) return;
    const result = validateAnswer(component, answer.current, optional ?? false);
    if (result.success) keep(result.data);
    else setError(result.error);
  };

  const footer = (
    <View style={[styles.footer, isSaving && styles.saving]}>
      {!isIntro && optional ? (
        <PressToScale minScale={0.95} disabled={isSaving} onPress={() => keep(null)} style={skip}>
          <NovariText
            type="body"
            size="md"
            weight="bold"
            color={lightTheme.colors.brand.boldPurple}
            style={styles.skip}
          >
            I'm not sure yet, skip this question
          </NovariText>
        </PressToScale>
      ) : null}
      <CheckInButton
        title={isIntro ? 'Check In Now' : 'Next'}
        isInviting={isIntro}
        disabled={isSaving}
        onPress={isIntro ? () => setStep('question') : next}
      />
    </View>
  );

  if (isIntro) {
    return (
      <CheckInPage place={place} footer={footer}>
        <IntroScreen questionsLength={questions.length} />
      </CheckInPage>
    );
  }
  // The key gives each question a new view; without it, state could carry over from one question
  // to the next of the same kind.
  return (
    <CheckInPage place={place} footer={footer}>
      <CheckInHeader currentQuestion={index} questionsLength={questions.length} />
      <CheckInQuestionView
        key={index}
        question={entry}
        message={error}
        titleRef={title}
        onChange={(value) => {
          answer.current = value;
        }}
      />
    </CheckInPage>
  );
}

/**
 * `as const` keeps 'center' a literal type instead of any string, as style types expect.
 */
const skip = { alignItems: 'center', justifyContent: 'center', minHeight: 44 } as const;

const styles = StyleSheet.create(({ opacity, spacing }) => ({
  footer: { gap: spacing.xs },
  saving: { opacity: opacity[70] },
  skip: { textAlign: 'center' },
}));
