/*
 * Shows a page for trying the platform modules by hand. Most buttons run their call through `ask`,
 * which turns a result or a failure into the text at the top; the date picker and the scroll view
 * set that text from their own callbacks. One player serves both video views and the play button,
 * and the keyboard's state decides what the sticky part below the text field shows.
 */
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { Pressable, ScrollView, TextInput, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { appInfo } from './appInfo';
import { getReturnAddress, openAuthSession, readAddressParameters } from './authBrowser';
import { alert, confirm } from './confirm';
import { DatePickerModal } from './DatePickerModal';
import { haptics } from './haptics';
import { dismissKeyboard, KeyboardAwareScrollView, KeyboardStickyView, useKeyboardState } from './keyboard';
import { notifications } from './notifications';
import { openAddress, openAppSettings } from './openAddress';
import { sandboxAddress } from './sandboxAddress';
import { captureView, downloadFile, shareFile, shareText } from './share';
import { useScrollSettled } from './useScrollSettled';
import { useVideoPlayer, VideoView } from './VideoPlayer';
import { getVideoThumbnail } from './videoThumbnails';

/**
 * The player, the file download and the still all use this one address.
 */
const video = `${sandboxAddress}/media/videos/morning-walk.webm`;

/** Each thing that the device does for the app, one button each; the last answer stands at the top. */
function Gallery() {
  const [answer, setAnswer] = useState('Nothing asked yet');
  // The picker is opened by state rather than through `ask`, because its result comes later
  // through `onConfirm`; cancelling leaves the last answer in place.
  const [isPickerOpen, setPickerOpen] = useState(false);
  // Points at the outermost view, so a captured picture includes the current answer and the
  // buttons.
  const page = useRef<ComponentRef<typeof View>>(null);
  const keyboard = useKeyboardState();
  // The handlers are spread onto the horizontal ScrollView below, so `x` is its offset: 412.6 is
  // shown as 413.
  const settled = useScrollSettled(({ x }) => setAnswer(`Scrolling came to rest at ${Math.round(x)}`));
  // Both views below get this player and differ only in their fit, so one press on the play button
  // concerns both.
  const player = useVideoPlayer(video, (created) => {
    created.loop = true;
    created.muted = true;
  });

  /** A failure is an answer too. */
  const ask = (action: () => unknown) => async () => {
    // The action is called inside the `try`, so an error thrown at once is caught just like a
    // rejected promise.
    try {
      // `await` takes plain values and promises alike. `JSON.stringify` gives undefined for
      // undefined, which then reads "Done", while `true` reads "true" and a string keeps its
      // quotes.
      setAnswer(JSON.stringify(await action()) ?? 'Done');
    } catch (error) {
      // An `Error` with the message "Denied" reads "Error: Denied".
      setAnswer(String(error));
    }
  };

  return (
    <View ref={page} style={styles.page}>
      <NovariText type="body" size="sm">
        {answer}
      </NovariText>

      <Row>
        <Action
          title="Confirm"
          onPress={ask(() => confirm({ title: 'Leave this page?', message: 'Your answers stay.' }))}
        />
        <Action
          title="Confirm removal"
          onPress={ask(() =>
            confirm({
              title: 'Remove this school?',
              message: 'Its notes go too.',
              confirmText: 'Remove',
              destructive: true,
            }),
          )}
        />
        <Action title="Alert" onPress={ask(() => alert({ title: 'The map can’t be opened at this time.' }))} />
        <Action title="Pick a date" onPress={() => setPickerOpen(true)} />
        <Action title="Ask for notifications" onPress={ask(() => notifications.requestPermissions())} />
        <Action
          title="Schedule a notification"
          onPress={ask(async () => {
            // 24 × 60 × 60 × 1000 milliseconds is 86,400,000, so this is the same moment one day
            // ahead.
            const date = new Date(Date.now() + 86_400_000);
            // Awaited before the list is read, and a failure here skips the reading and becomes
            // the answer.
            await notifications.schedule({
              identifier: 'gallery',
              title: 'Tomorrow',
              body: 'It is due.',
              data: {},
              date,
            });
            // The answer is the list as it stands after scheduling, which shows whether the new
            // entry got in.
            return notifications.getScheduled();
          })}
        />
        <Action title="Open a page" onPress={ask(() => openAddress('www.example.org'))} />
        <Action title="Open the settings" onPress={ask(openAppSettings)} />
        <Action title="Sign in" onPress={ask(signIn)} />
        <Action
          title="Share a text"
          onPress={ask(() => shareText({ message: 'Look at this', url: 'https://example.org' }))}
        />
        <Action
          title="Share a file"
          onPress={ask(async () => shareFile(await downloadFile(video, 'morning-walk.webm')))}
        />
        <Action title="Share a picture of this" onPress={ask(async () => shareFile(await captureView(page)))} />
        <Action
          title="Still of the video"
          onPress={ask(async () => (await getVideoThumbnail(video, 500, 0.2)).length)}
        />
        <Action title="Vibrate" onPress={ask(() => haptics.success())} />
        <Action title="Version" onPress={ask(() => appInfo)} />
      </Row>

      <View style={styles.videos}>
        <VideoView player={player} style={styles.video} />
        <VideoView player={player} fit="cover" style={styles.video} />
      </View>
      <Action title="Play or pause" onPress={ask(() => (player.playing ? player.pause() : player.play()))} />

      <ScrollView horizontal {...settled} accessibilityLabel="Scroll me">
        <View style={styles.wide} />
      </ScrollView>

      <KeyboardAwareScrollView bottomOffset={24} scrollEnabled={false}>
        <TextInput aria-label="Keyboard test" placeholder="Focus me" style={styles.field} />
      </KeyboardAwareScrollView>
      <KeyboardStickyView>
        <NovariText type="body" size="sm">
          {keyboard.isOpen ? `The keyboard is open, ${keyboard.height} high` : 'The keyboard is closed'}
        </NovariText>
        {keyboard.isOpen ? <Action title="Close the keyboard" onPress={ask(dismissKeyboard)} /> : null}
      </KeyboardStickyView>

      <DatePickerModal
        visible={isPickerOpen}
        value={new Date(2009, 4, 6)}
        maximumDate={new Date()}
        onConfirm={(date) => {
          // The picker is controlled by `visible`, so it has to be closed here as well as on
          // cancel.
          setPickerOpen(false);
          // Gives the day in local time without the hour. Months count from 0, so confirming the
          // initial value, `new Date(2009, 4, 6)`, reads "Wed May 06 2009".
          setAnswer(date.toDateString());
        }}
        onCancel={() => setPickerOpen(false)}
      />
    </View>
  );
}

async function signIn() {
  const back = getReturnAddress('novari');
  const result = await openAuthSession(
    `${sandboxAddress}/supabase/auth/v1/authorize?provider=google&redirect_to=${encodeURIComponent(back)}`,
    back,
  );
  // Only the names of the returned parameters go on, because `ask` prints what it gets on the
  // screen; their values stay out of it. A cancelled session is shown whole, as {"type":"cancel"}.
  return result.type === 'success' ? Object.keys(readAddressParameters(result.url)) : result;
}

function Row({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

/**
 * `onPress` may be one of `ask`'s async functions. Its promise is dropped here, which loses no
 * failure of the action, since `ask` catches those itself.
 */
function Action({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Pressable role="button" aria-label={title} onPress={onPress} style={styles.action}>
      <NovariText type="body" size="sm">
        {title}
      </NovariText>
    </Pressable>
  );
}

export default { title: 'Platform', Gallery };

/**
 * Declared below the components that use it, which works because they read `styles` only when they
 * render, after the whole module has run.
 */
const styles = StyleSheet.create((theme) => ({
  page: { gap: theme.spacing.sm, backgroundColor: theme.colors.brand.white },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacing.xs },
  action: {
    alignSelf: 'flex-start',
    paddingHorizontal: theme.spacing.sm,
    paddingVertical: theme.spacing.xs,
    borderRadius: theme.radius.full,
    backgroundColor: theme.colors.purple[50],
  },
  videos: { flexDirection: 'row', gap: theme.spacing.xs },
  video: { flex: 1, height: 120, borderRadius: theme.radius.md, backgroundColor: theme.colors.neutrals[200] },
  wide: { width: 1200, height: 40, backgroundColor: theme.colors.blue[300] },
  field: {
    padding: theme.spacing.xs,
    borderWidth: 1,
    borderColor: theme.colors.neutrals[300],
    borderRadius: theme.radius.md,
  },
}));
