/*
 * Shows a bottom sheet with a question, which the parent opens and closes through a ref. The close
 * icon and the "Continue" button only close the sheet, while "Quit without saving" hands over to
 * the parent. The colours of both buttons follow the game's branding once there is one.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { PressToScale } from '@/design/buttons/PressToScale';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { gameUtils } from '@/explore/games/gameUtils';
import type { AnyGame } from '@/services/games/AnyGame';

/**
 * The parent gets just these two calls, not the handle of the Sheet itself.
 */
export type QuitGameHandle = { present: () => void; dismiss: () => void };

type Props = {
  ref?: Ref<QuitGameHandle>;
  /**
   * May be absent, for instance while the game is still being fetched. The quit button then has
   * black text, and the "Continue" button keeps its default colours.
   */
  branding?: AnyGame['branding'];
  /**
   * The sheet stays open when this is called; the parent has to dismiss it.
   */
  onConfirmQuit: () => void;
};

/** Asks before a game in progress is left. */
export function QuitGameBottomSheet({ ref, branding, onConfirmQuit }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const { bottom } = useSafeAreaInsets();
  // Shared by the handle and two of the buttons. It reads the ref at the time of the call, and
  // does nothing while no Sheet is mounted.
  const dismiss = () => sheet.current?.close();
  useImperativeHandle(ref, () => ({ present: () => sheet.current?.present(), dismiss }));

  const primary = branding?.PRIMARY_HEX_CODE;
  // The contrast helper gets white along with both brand colours here, whereas the "Continue"
  // button below passes only its own fill.
  const quitColor = branding
    ? gameUtils.getBestContrastTextColor('#ffffff', [branding.PRIMARY_HEX_CODE, branding.SECONDARY_HEX_CODE])
    : '#000000';

  return (
    <Sheet ref={sheet}>
      <View style={styles.content(bottom)}>
        <View style={styles.titleRow}>
          <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.title}>
            Are you sure?
          </NovariText>
          <PressToScale aria-label="Close" hitSlop={14} onPress={dismiss}>
            <IconIndex.v2.Close width={18} height={18} color="#000000" />
          </PressToScale>
        </View>
        <NovariText type="body" size="md" weight="medium">
          Your progress won't be saved
        </NovariText>
        <View style={styles.buttons}>
          <NovariButton
            type="secondary"
            color="gray"
            size="xl"
            title="Quit without saving"
            onPress={onConfirmQuit}
            containerStyle={(pressed) => pressed && { borderColor: quitColor }}
            textStyle={{ color: quitColor }}
          />
          <NovariButton
            type="primary"
            size="xl"
            title="Continue"
            onPress={dismiss}
            containerStyle={primary ? { backgroundColor: primary } : undefined}
            textStyle={primary ? { color: gameUtils.getBestContrastTextColor(primary) } : undefined}
          />
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  // A function, because the inset is known only at render. The bottom padding is the larger of the
  // inset and spacing.md, not their sum.
  content: (bottomInset: number) => ({
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingTop: spacing.xs,
    paddingBottom: Math.max(bottomInset, spacing.md),
  }),
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  title: { flexShrink: 1 },
  buttons: { gap: spacing.sm, marginTop: spacing.sm },
}));
