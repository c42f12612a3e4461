/*
 * Draws a message and two answer buttons side by side in a sheet that gets its texts only when it
 * is opened. The caller keeps the ref and presents a Question; the sheet passes it to the render
 * function together with its own `close`. Each answer's handler receives that function, so a press
 * alone doesn't close the sheet: the handler decides whether and when.
 */
import type { ComponentProps, Ref } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import type { NovariButtonProps } from '@/design/buttons/NovariButton.types';
import type { NovariBottomSheetModal } from '@/design/sheets/NovariBottomSheetModal';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { SheetMessageContent } from '@/design/sheets/SheetMessageContent';

/**
 * The button's own onPress makes way for one that takes `close`. The other button props pass
 * through, except that the size is always "lg".
 */
type Answer = Omit<NovariButtonProps, 'onPress'> & {
  /** Gets the function that closes the sheet. */
  onPress: (close: () => void) => void;
};

export type Question = {
  title?: string;
  descriptionTitle: string;
  description: string;
  /**
   * The answers are drawn in this order and keyed by their titles, so the two titles must differ.
   */
  leftButtonProps: Answer;
  rightButtonProps: Answer;
};

export type NovariBottomSheetConfirmHandle = SheetHandle<Question>;

/**
 * The modal's ref type is taken out because the ref here is the handle of the sheet, which takes a
 * Question.
 */
type Props = Omit<ComponentProps<typeof NovariBottomSheetModal>, 'ref'> & { ref?: Ref<NovariBottomSheetConfirmHandle> };

/** A question with two answers. A screen has one such sheet and fills it each time it asks. */
export function NovariBottomSheetConfirm({ ref, showCloseIcon = true, disabled = false, ...sheetProps }: Props) {
  return (
    <Sheet<Question> ref={ref} {...sheetProps}>
      {({ leftButtonProps, rightButtonProps, ...message }, close) => (
        <SheetMessageContent {...message} disabled={disabled} onClose={showCloseIcon ? close : undefined}>
          <View style={styles.answers}>
            {[leftButtonProps, rightButtonProps].map(({ onPress, ...answer }) => (
              <View key={answer.title} style={styles.answer}>
                <NovariButton {...answer} size="lg" onPress={() => onPress(close)} />
              </View>
            ))}
          </View>
        </SheetMessageContent>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create((theme) => ({
  answers: { flexDirection: 'row', alignSelf: 'stretch', gap: theme.spacing.xs },
  answer: { flex: 1 },
}));
