import type { Ref } from 'react';
import { View } from 'react-native';
import { NovariButton } from '@/design/buttons/NovariButton';
import type { NovariButtonProps } from '@/design/buttons/NovariButton.types';
import { Sheet, type SheetHandle } from './Sheet';
import { SheetMessageContent } from './SheetMessageContent';

export type SheetMessage = {
  title?: string;
  descriptionTitle?: string;
  description?: string;
  /** Without them the sheet has no button. */
  buttonProps?: NovariButtonProps;
};

export type NovariBottomSheetModalHandle = SheetHandle<SheetMessage>;

type Props = {
  ref?: Ref<NovariBottomSheetModalHandle>;
  closeOnBackdropPress?: boolean;
  closeOnDrag?: boolean;
  showCloseIcon?: boolean;
  /** Each time the sheet has closed, however it closed. */
  onClose?: () => void;
  /** For close icon and button; backdrop and drag still close. */
  disabled?: boolean;
};

/** A message with at most one button. A screen has one such sheet and fills it each time it opens it. */
export function NovariBottomSheetModal({ ref, showCloseIcon = true, disabled = false, ...sheetProps }: Props) {
  return (
    <Sheet<SheetMessage> ref={ref} {...sheetProps}>
      {({ buttonProps, ...message }, close) => (
        <SheetMessageContent {...message} disabled={disabled} onClose={showCloseIcon ? close : undefined}>
          {buttonProps && (
            <View style={{ alignSelf: 'stretch' }}>
              <NovariButton
                type="primary"
                size="xl"
                {...buttonProps}
                disabled={disabled}
                onPress={buttonProps.onPress ?? close}
              />
            </View>
          )}
        </SheetMessageContent>
      )}
    </Sheet>
  );
}
