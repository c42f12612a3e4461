/*
 * Collects one e-mail address and sends it as the parent's address for this school. The caller
 * owns the visibility; backdrop, back press and a successful submission all end in the same close
 * function. The typed text runs through one validity check, which governs both the error under the
 * field and the Submit button. After success the school's id goes into the form store, where the
 * share page picks it up.
 */
import { Portal } from '@gorhom/portal';
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { z } from 'zod';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariInputV2 } from '@/design/fields/NovariInputV2';
import { Dialog } from '@/design/surfaces/Dialog';
import { useCloseWithPage } from '@/design/surfaces/useCloseWithPage';
import { NovariText } from '@/design/text/NovariText';
import { useKeyboardState } from '@/platform/keyboard';
import { useBackPress } from '@/platform/useBackPress';
import { useSubmitFastTrackPatchMutation } from '@/services/fasttrack/useSubmitFastTrackPatchMutation';
import { useFastTrackFormStore } from '../useFastTrackFormStore';

type Props = {
  schoolId: number;
  /** The short one. */
  schoolName: string;
  visible: boolean;
  setVisible: (visible: boolean) => void;
};

const emailRule = z.email();

/** Asks for a parent's e-mail address, to which the school writes. */
export function ShareModal({ schoolId, schoolName, visible, setVisible }: Props) {
  const addSharedWithParent = useFastTrackFormStore((store) => store.addSharedWithParent);
  const { mutateAsync: patch, isPending } = useSubmitFastTrackPatchMutation();
  const { height: keyboardHeight } = useKeyboardState();
  // what was typed stays while the page is open
  const [email, setEmail] = useState('');
  // Holds back the error until the field has first been left. After that it follows the typing:
  // "ann@" shows it, a complete address or an empty field hides it.
  const [wasLeft, setWasLeft] = useState(false);
  // An empty field is invalid too and blocks Submit, though it shows no error.
  const isValid = emailRule.safeParse(email).success;
  const close = () => setVisible(false);
  useBackPress(visible, close);
  useCloseWithPage(close);

  // If the request fails, the dialog stays open with the address in it, ready for another Submit,
  // and the school isn't marked as shared.
  const submit = async () => {
    try {
      await patch({ schoolId, patch_payload: { parent_email: email } });
      close();
      addSharedWithParent(schoolId);
    } catch {
      Toast.show({ type: 'error', text1: 'That could not be sent', text2: 'Please try again.' });
    }
  };

  // Has to come after the hooks, which React needs in the same order on each render. Returning
  // null keeps the component mounted, and with it the typed address.
  if (!visible) return null;
  // Rendered at the portal's host, not within the layout of the page that opens it.
  return (
    <Portal hostName="root">
      <View style={styles.screen(keyboardHeight)}>
        <Pressable role="button" aria-label="Close" onPress={close} style={styles.backdrop} />
        <Dialog aria-label="Share your results" style={styles.card}>
          {/* on a small phone the keyboard leaves less room than it needs */}
          <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <NovariText type="body" size="xl" weight="bold" role="heading" style={styles.title}>
              Share your results
            </NovariText>
            <NovariText type="body" size="md" weight="regular" style={styles.text}>
              {`Enter an email and ${schoolName} will share the good news about your acceptance!`}
            </NovariText>
            <NovariInputV2
              label="Email"
              value={email}
              setValue={setEmail}
              inputMode="email"
              autoCapitalize="none"
              autoCorrect={false}
              onBlur={() => setWasLeft(true)}
              status={wasLeft && email && !isValid ? 'error' : 'normal'}
              hint={wasLeft && email && !isValid ? 'Invalid email address' : undefined}
            />
            <NovariText type="body" size="sm" weight="regular" style={styles.terms}>
              {`By pressing Submit, you agree to ${schoolName} contacting the email address provided above`}
            </NovariText>
            <NovariButton
              type="primary"
              size="xl"
              title="Submit"
              disabled={!isValid || isPending}
              onPress={() => void submit()}
            />
          </ScrollView>
        </Dialog>
      </View>
    </Portal>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }, rt) => ({
  // A function because the keyboard's height is known only at run time. The larger value counts,
  // not the sum, since an open keyboard covers the bottom inset: inset 34 and keyboard 300 give
  // 300 plus the spacing, a closed keyboard gives 34 plus the spacing.
  screen: (keyboardHeight: number) => ({
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: spacing.sm,
    paddingTop: rt.insets.top + spacing.sm,
    paddingBottom: Math.max(rt.insets.bottom, keyboardHeight) + spacing.sm,
  }),
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: `${colors.brand.solidBlack}99` },
  card: { flexShrink: 1, overflow: 'hidden', borderRadius: radius.xl, backgroundColor: colors.brand.white },
  content: { gap: spacing.sm, padding: spacing.md },
  title: { textAlign: 'center', color: colors.brand.solidBlack },
  text: { textAlign: 'center', color: colors.neutrals[600] },
  terms: { color: colors.neutrals[500] },
}));
