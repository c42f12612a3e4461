/*
 * Pages through the answers of one week in a sheet. `present` hands over the question set, and
 * `Answers` keeps the index of the question shown and closes the sheet after the last one. The
 * questions use the view that also takes answers, set to read-only.
 */
import { type ComponentProps, type Ref, useState } from 'react';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { useFocusOnChange } from '@/platform/useHeldFocus';
import { CheckInHeader } from '../questions/CheckInHeader';
import { CheckInButton, CheckInPage } from '../questions/CheckInPage';
import { CheckInQuestionView } from '../questions/CheckInQuestionView';
import type { CheckInQuestionEntry, CheckInSet } from '../sets/CheckInSet';

type Opened = { questionSet: CheckInSet };
export type CheckInAnswersBottomSheetHandle = SheetHandle<Opened>;

/** The answers of a week, to read. */
export function CheckInAnswersBottomSheet({ ref }: { ref?: Ref<CheckInAnswersBottomSheetHandle> }) {
  return (
    <Sheet<Opened> ref={ref} snapPoints={['90%']} accessibilityLabel="Your answers">
      {({ questionSet }, close) => <Answers questions={questionSet.questions} onEnd={close} />}
    </Sheet>
  );
}

/**
 * The `key` mounts each question anew. The inputs take `initialValue` into their state only once,
 * so without it an answer could stay on under the next question.
 */
function Answers({ questions, onEnd }: { questions: CheckInQuestionEntry[]; onEnd: () => void }) {
  const [index, setIndex] = useState(0);
  const title = useFocusOnChange(index);
  const question = questions[index];
  // With 3 questions the presses lead from 0 to 1, from 1 to 2, and then close the sheet.
  const goOn = () => (index < questions.length - 1 ? setIndex(index + 1) : onEnd());
  return (
    question && (
      <CheckInPage place={index} footer={<CheckInButton title="Next" onPress={goOn} />}>
        <CheckInHeader currentQuestion={index} questionsLength={questions.length} />
        <CheckInAnswerQuestionComponent key={index} question={question} titleRef={title} />
      </CheckInPage>
    )
  );
}

function CheckInAnswerQuestionComponent({
  question,
  titleRef,
}: Pick<ComponentProps<typeof CheckInQuestionView>, 'question' | 'titleRef'>) {
  // Null means skipped and brings the message. Undefined, where there is no answer at all,
  // doesn't.
  const answer = question.check_in_question.answer?.answer;
  return (
    <CheckInQuestionView
      titleRef={titleRef}
      question={question}
      message={answer === null ? 'Question Skipped' : undefined}
      readOnly
      initialValue={answer}
      onChange={ignore}
    />
  );
}

const ignore = () => {};
