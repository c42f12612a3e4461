/*
 * Shows the dismiss and save buttons side by side and sends both presses through one shared
 * answerOnce, so that they are locked together and not each on its own.
 */
import { View } from 'react-native';
import { DismissButton, type GivenAnswer, SaveButton } from '../parts/AnswerButtons';
import { answerRowStyles } from '../parts/answerRowStyles';
import { useOneAnswer } from '../parts/useOneAnswer';
import { type InstitutionRec, useRecsCardContext } from './recsCardContext';

type Props = GivenAnswer & {
  /** A promise keeps both buttons locked until it settles. */
  onSave: (rec: InstitutionRec) => unknown;
  onDismiss: (rec: InstitutionRec) => unknown;
};

export function FooterSaveAndDismiss({ onSave, onDismiss, saved, dismissed }: Props) {
  const { rec, fullScreen, isLoading } = useRecsCardContext();
  // One call for both buttons; a second one would give each its own lock.
  const answerOnce = useOneAnswer();

  const answer = { saved, dismissed, isLoading };
  // The async wrappers turn a handler that throws at once into a rejected promise, so a plain
  // function and an async one look the same to answerOnce.
  return (
    <View style={answerRowStyles.row}>
      <DismissButton
        {...answer}
        fullScreen={fullScreen}
        dismissedTitle="Dismiss"
        onPress={() => void answerOnce(async () => onDismiss(rec))}
      />
      <View style={answerRowStyles.half}>
        <SaveButton {...answer} onPress={() => void answerOnce(async () => onSave(rec))} />
      </View>
    </View>
  );
}
