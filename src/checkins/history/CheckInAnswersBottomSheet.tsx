import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { CheckInHeader } from '../questions/CheckInHeader';
import { CheckInButton, CheckInPage } from '../questions/CheckInPage';
import { QuestionView } from '../questions/QuestionView';
import type { CheckInQuestionEntry, CheckInSet } from '../sets/CheckInSet';

type Opened = { questionSet: CheckInSet };
export type CheckInAnswersBottomSheetHandle = { present: (opened: Opened) => void };

/** The answers of a week, to read. */
export function CheckInAnswersBottomSheet({ ref }: { ref?: Ref<CheckInAnswersBottomSheetHandle> }) {
  const sheet = useRef<SheetHandle<Opened>>(null);
  const [index, setIndex] = useState(0);
  useImperativeHandle(ref, () => ({
    present: (opened) => {
      setIndex(0);
      sheet.current?.present(opened);
    },
  }));

  return (
    <Sheet<Opened> ref={sheet} snapPoints={['90%']} accessibilityLabel="Your answers">
      {({ questionSet: { questions } }) => {
        const question = questions[index];
        const goOn = () => (index < questions.length - 1 ? setIndex(index + 1) : sheet.current?.close());
        return (
          question && (
            <CheckInPage footer={<CheckInButton title="Next" onPress={goOn} />}>
              <CheckInHeader currentQuestion={index} questionsLength={questions.length} />
              <CheckInAnswerQuestionComponent key={index} question={question} />
            </CheckInPage>
          )
        );
      }}
    </Sheet>
  );
}

function CheckInAnswerQuestionComponent({ question }: { question: CheckInQuestionEntry }) {
  const answer = question.check_in_question.answer?.answer;
  return (
    <QuestionView
      question={question}
      message={answer === null ? 'Question Skipped' : undefined}
      readOnly
      initialValue={answer}
      onChange={ignore}
    />
  );
}

const ignore = () => {};
