/*
 * Asks a yes-or-no question in a sheet from the bottom and reports the answer once per opening.
 * The parent opens it through the ref; a button press then goes through answer, which calls
 * onSharing and closes the sheet. The flag isOpen is shared by these steps and decides whether a
 * press still counts.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImage } from '@/design/images/NovariImage';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';

type Props = { ref?: Ref<SheetHandle>; onSharing: (isAllowed: boolean) => void };

/** Asks once more whoever doesn't want to be found by schools. Only an answer closes it. */
export function InformationSharingSheet({ ref, onSharing }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // A ref rather than state, because it changes at once: a second press sees it even before the
  // next render.
  const isOpen = useRef(false);
  const { bottom } = useSafeAreaInsets();

  const present = () => {
    isOpen.current = true;
    sheet.current?.present();
  };
  const close = () => {
    isOpen.current = false;
    sheet.current?.close();
  };
  // The parent gets these two functions and not the inner sheet's handle. Opening the inner sheet
  // directly would leave isOpen false, and both buttons would then do nothing.
  useImperativeHandle(ref, () => ({ present, close }));

  const answer = (isAllowed: boolean) => {
    // a second press while the sheet slides away
    if (!isOpen.current) return;
    // The parent hears the answer before the sheet starts to close, so its handler shouldn't take
    // long. ProfileStep only sets a form value and starts a timer here.
    onSharing(isAllowed);
    close();
  };

  return (
    <Sheet ref={sheet} closeOnDrag={false} closeOnBackdropPress={false} handleComponent={null}>
      <View style={styles.sheet(bottom)}>
        <NovariImage source={ThiingsIndex.safetyBarrier} style={styles.picture} />
        <View style={styles.texts}>
          <NovariText type="body" size="xl" weight="bold" role="heading" style={styles.centred}>
            Are you sure you don't want to share your information with educational institutions?
          </NovariText>
          <NovariText type="body" size="md" weight="regular" style={styles.centred}>
            Sharing helps you make connections so you can learn about their programs and opportunities.
          </NovariText>
        </View>
        <View style={styles.footer}>
          <NovariText type="body" size="sm" weight="regular" style={styles.centred}>
            By not sharing, you miss out on school opportunities
          </NovariText>
          <NovariButton type="primary" size="xl" title="Allow Sharing" onPress={() => answer(true)} />
          <NovariButton
            type="secondary"
            size="xl"
            color="transparent"
            title="Proceed without sharing"
            onPress={() => answer(false)}
          />
        </View>
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  // Takes the larger of the two and not their sum: with an inset of 0 the padding is spacing.md,
  // and a larger inset replaces it.
  sheet: (bottomInset: number) => ({
    alignItems: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.sm,
    paddingTop: spacing.lg,
    paddingBottom: Math.max(bottomInset, spacing.md),
  }),
  picture: { width: 93, height: 93 },
  texts: { gap: spacing.xs },
  footer: { alignSelf: 'stretch', gap: spacing.xs },
  centred: { textAlign: 'center' },
}));
