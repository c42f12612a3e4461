/*
 * Asks for confirmation, removes the school, and reports how it went. The caller presents the
 * school together with a callback, which hears after a successful removal whether the box was
 * ticked. Failure shows a toast, and the sheet closes in either case. tellRemovalFailed is
 * exported so that a removal without this question can report its failure in the same words.
 */
import { type Ref, useState } from 'react';
import { View } from 'react-native';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { Sheet, SheetFoot, type SheetHandle } from '@/design/sheets/Sheet';
import { SheetButtons } from '@/design/sheets/SheetButtons';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariCheckbox } from '@/inputs/checkbox/NovariCheckbox';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import { useRemoveSavedSchoolMutation } from '@/services/schools/useRemoveSavedSchoolMutation';

type Data = {
  /**
   * Its short_name appears in the question and in the toast, its entityId goes to the removal.
   */
  school: SavedEntity;
  /** After the removal, with whether the student wants no more such questions. */
  onRemoveWithPreference: (isDisabled: boolean) => void;
};
export type RemoveSavedSchoolHandle = SheetHandle<Data>;

const { error } = lightTheme.colors;

/** Asks before a school leaves the student's list. */
export function RemoveSavedSchoolBottomSheet({ ref }: { ref?: Ref<RemoveSavedSchoolHandle> }) {
  return <Sheet<Data> ref={ref}>{(data, close) => <Question {...data} onClose={close} />}</Sheet>;
}

function Question({ school, onRemoveWithPreference, onClose }: Data & { onClose: () => void }) {
  // Kept here until the removal succeeds; Cancel and a failed removal leave the student's
  // preference as it was.
  const [isDisabled, setIsDisabled] = useState(false);
  // onSettled runs after either of the other two, so the preference is passed on before the sheet
  // closes. Because it also follows an error, the student tries again from the list and not from
  // this sheet. isPending locks the Remove button meanwhile, so that a second press cannot send a
  // second request.
  const { mutate: remove, isPending } = useRemoveSavedSchoolMutation({
    // here they are heard although the sheet may have gone
    onSuccess: () => onRemoveWithPreference(isDisabled),
    onError: () => tellRemovalFailed(school),
    onSettled: onClose,
  });

  return (
    <View style={styles.content}>
      <NovariText type="body" size="lg" weight="regular" role="heading" style={styles.question}>
        Are you sure you want to remove{' '}
        <NovariText type="body" size="lg" weight="bold">
          {school.short_name}
        </NovariText>{' '}
        from your list?
      </NovariText>
      <NovariImage source={ThiingsIndex.deleteIcon} contentFit="contain" style={styles.picture} />
      <View style={styles.checkbox}>
        <NovariCheckbox label="Don't ask me again" selected={isDisabled} onChange={setIsDisabled} />
      </View>
      <SheetFoot>
        <SheetButtons
          left={{ title: 'Cancel', onPress: onClose }}
          right={{
            title: 'Remove',
            disabled: isPending,
            // A style of its own replaces the usual button colour with the error red, in a lighter
            // step while pressed.
            containerStyle: (pressed) => ({ backgroundColor: pressed ? error[300] : error[500] }),
            onPress: () => remove(school.entityId),
          }}
        />
      </SheetFoot>
    </View>
  );
}

/**
 * Asks for no more than the short name, so a caller can pass any object that has one.
 */
export function tellRemovalFailed({ short_name }: Pick<SavedEntity, 'short_name'>): void {
  Toast.show({ type: 'error', text1: `We couldn't remove ${short_name}. Please try again.` });
}

const styles = StyleSheet.create(({ spacing }) => ({
  content: { gap: spacing.md, paddingHorizontal: spacing.sm, paddingTop: spacing.xs },
  question: { textAlign: 'center' },
  picture: { alignSelf: 'center', width: 120, height: 120 },
  checkbox: { alignSelf: 'center' },
}));
