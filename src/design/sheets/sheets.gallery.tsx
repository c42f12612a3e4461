/*
 * Shows the sheets of this folder behind one button each, to try them by hand. Every button calls
 * `present` on a ref, and the sheets are mounted beside the buttons all the time, closed until
 * then. What most of them report on closing lands in one line of text at the top, so the order of
 * closings can be watched.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariInputV2 } from '@/design/fields/NovariInputV2';
import { NovariText } from '@/design/text/NovariText';
import { NovariBottomSheetModal, type NovariBottomSheetModalHandle } from './NovariBottomSheetModal';
import {
  PushNotificationsRequestBottomSheet,
  type PushNotificationsRequestHandle,
} from './PushNotificationsRequestBottomSheet';
import { Sheet, SheetFoot, type SheetHandle } from './Sheet';

/**
 * Has no `buttonProps`, so presented as it is, it gives a sheet without a button. The first
 * gallery button adds one with a title alone, and its press then falls back to closing the sheet.
 */
const message = {
  title: 'Remove school',
  descriptionTitle: 'Are you sure?',
  description: 'Your notes and tasks for this school go with it.',
};

function Gallery() {
  const messageSheet = useRef<NovariBottomSheetModalHandle>(null);
  // Presented without texts, so it shows its default ones. If the permission is granted already or
  // can't be asked for again, no sheet opens and the log changes at once.
  const permissionSheet = useRef<PushNotificationsRequestHandle>(null);
  // From within this sheet the message sheet can be opened on top. Closing that one logs "Message
  // closed" and leaves this one open beneath.
  const fieldSheet = useRef<SheetHandle>(null);
  // Twenty lines with a foot. Its Done button uses the `close` handed to the content, which ends
  // only the opening it belongs to. It has no `onClose`, so the log stays as it was.
  const longSheet = useRef<SheetHandle>(null);
  const tallSheet = useRef<SheetHandle>(null);
  // Neither backdrop, drag nor the back press closes it, since both of its closing props are
  // false. The Answer button has to call `close`.
  const waitingSheet = useRef<SheetHandle>(null);
  const [log, setLog] = useState('Nothing closed yet');
  // Lives out here and not in a sheet, whose content begins anew at each opening. So the text
  // outlasts a closing, and the Note and Search fields show the same one.
  const [note, setNote] = useState('');

  return (
    <View style={styles.list}>
      <NovariText type="body" size="sm">
        {log}
      </NovariText>
      <NovariButton
        type="primary"
        size="lg"
        title="Message"
        onPress={() => messageSheet.current?.present({ ...message, buttonProps: { title: 'Remove' } })}
      />
      <NovariButton
        type="primary"
        size="lg"
        title="Message without a button"
        onPress={() => messageSheet.current?.present({ ...message, title: 'Notice' })}
      />
      <NovariButton type="primary" size="lg" title="Notifications" onPress={() => permissionSheet.current?.present()} />
      <NovariButton type="primary" size="lg" title="With a field" onPress={() => fieldSheet.current?.present()} />
      <NovariButton type="primary" size="lg" title="Long, with a foot" onPress={() => longSheet.current?.present()} />
      <NovariButton type="primary" size="lg" title="Nine tenths high" onPress={() => tallSheet.current?.present()} />
      <NovariButton
        type="primary"
        size="lg"
        title="Waits for an answer"
        onPress={() => waitingSheet.current?.present()}
      />

      <NovariBottomSheetModal ref={messageSheet} onClose={() => setLog('Message closed')} />
      <PushNotificationsRequestBottomSheet
        ref={permissionSheet}
        onPermissionUpdated={(status) => setLog(`Notifications: ${status}`)}
      />
      <Sheet ref={fieldSheet} onClose={() => setLog('Field closed')}>
        <View style={styles.content}>
          <NovariInputV2 label="Note" value={note} setValue={setNote} placeholder="Stays above the keyboard" />
          <NovariButton
            type="secondary"
            size="lg"
            color="gray"
            title="Open another"
            onPress={() => messageSheet.current?.present(message)}
          />
          <NovariButton type="primary" size="lg" title="Save" onPress={() => fieldSheet.current?.close()} />
        </View>
      </Sheet>
      <Sheet ref={longSheet}>
        {(_data, close) => (
          <View style={styles.content}>
            {Array.from({ length: 20 }, (_, line) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: they never change
              <NovariText key={line} type="body" size="lg">{`Line ${line + 1}`}</NovariText>
            ))}
            <SheetFoot>
              <NovariButton type="primary" size="lg" title="Done" onPress={close} />
            </SheetFoot>
          </View>
        )}
      </Sheet>
      <Sheet ref={tallSheet} snapPoints={['90%']} onClose={() => setLog('Tall closed')}>
        <View style={styles.content}>
          <NovariInputV2 label="Search" value={note} setValue={setNote} />
        </View>
      </Sheet>
      <Sheet ref={waitingSheet} closeOnBackdropPress={false} closeOnDrag={false} onClose={() => setLog('Answer given')}>
        <View style={styles.content}>
          <NovariButton type="primary" size="lg" title="Answer" onPress={() => waitingSheet.current?.close()} />
        </View>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  list: { gap: theme.spacing.xs },
  content: { gap: theme.spacing.sm, padding: theme.spacing.sm, paddingBottom: theme.spacing.lg },
}));

export default { title: 'Sheets', Gallery };
