import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { SheetButtons } from '@/design/sheets/SheetButtons';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariCheckbox } from '@/inputs/checkbox/NovariCheckbox';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import { useRemoveSavedSchoolMutation } from '@/services/schools/useRemoveSavedSchoolMutation';

type Data = {
  school: SavedEntity;
  /** After the removal, with whether the student wants no more such questions. */
  onRemoveWithPreference: (isDisabled: boolean) => void;
};
export type RemoveSavedSchoolHandle = SheetHandle<Data>;

const { error } = lightTheme.colors;

/** Asks before a school leaves the student's list. */
export function RemoveSavedSchoolBottomSheet({ ref }: { ref?: Ref<RemoveSavedSchoolHandle> }) {
  const sheet = useRef<RemoveSavedSchoolHandle>(null);
  const close = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({ present: (data) => sheet.current?.present(data), close }));
  return <Sheet<Data> ref={sheet}>{(data) => <Question {...data} onClose={close} />}</Sheet>;
}

function Question({ school, onRemoveWithPreference, onClose }: Data & { onClose: () => void }) {
  const [isDisabled, setIsDisabled] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const { mutate: remove, isPending } = useRemoveSavedSchoolMutation();

  return (
    <View style={[styles.content, { paddingBottom: Math.max(bottom, lightTheme.spacing.sm) }]}>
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
      <SheetButtons
        left={{ title: 'Cancel', onPress: onClose }}
        right={{
          title: 'Remove',
          disabled: isPending,
          containerStyle: (pressed) => ({ backgroundColor: pressed ? error[300] : error[500] }),
          onPress: () =>
            remove(school.entityId, {
              onSuccess: () => onRemoveWithPreference(isDisabled),
              onError: () => tellRemovalFailed(school),
              onSettled: onClose,
            }),
        }}
      />
    </View>
  );
}

export function tellRemovalFailed({ short_name }: Pick<SavedEntity, 'short_name'>): void {
  Toast.show({ type: 'error', text1: `We couldn't remove ${short_name}. Please try again.` });
}

const styles = StyleSheet.create(({ spacing }) => ({
  content: { gap: spacing.md, paddingHorizontal: spacing.sm, paddingTop: spacing.xs },
  question: { textAlign: 'center' },
  picture: { alignSelf: 'center', width: 120, height: 120 },
  checkbox: { alignSelf: 'center' },
}));
