/*
 * Shows how a sending ended, with a picture, a title, a text and a Back button. The navigation
 * params choose between the two variants, may replace the texts, and say how many screens the
 * button dismisses.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { Button } from '@/design/buttons/Button';
import { NovariImage } from '@/design/images/NovariImage';
import { BaseLoginScreen } from '@/design/surfaces/BaseLoginScreen';
import { BodyText } from '@/design/text/BodyText';
import { H4 } from '@/design/text/H4';
import { useSerializedNavigation } from '@/shell/navigation/useSerializedNavigation';

type Params = { success: boolean; customTitle: string; customText: string; popScreens: number };

/**
 * Each picture has a size of its own, as the two differ in shape: one is square, the other taller
 * than wide.
 */
const variants = {
  success: {
    picture: ImageIndex.message,
    size: { width: 120, height: 120 },
    title: 'Your message has been sent!',
    text: "We'll review your question and get\nback to you soon through the email\non your account!",
  },
  error: {
    picture: ImageIndex.robotError,
    size: { width: 168, height: 186 },
    title: 'Oops! Something went wrong',
    text: "We're working to fix the issue. Come back later to try again.",
  },
};

/** How something ended that was sent. Texts of the caller's own show only for a success. */
export function ContactResultScreen() {
  const { getDeserializedParams, goBackWithDismiss } = useSerializedNavigation<Params>();
  const { success, customTitle, customText, popScreens } = getDeserializedParams();
  const { bottom } = useSafeAreaInsets();
  // Only a real `true` counts as success: a missing value or the string "true" shows the error.
  const { picture, size, title, text } = success === true ? variants.success : variants.error;
  // An empty or missing custom text gives way to the variant's own. `popScreens` works alike: 3
  // dismisses three screens, while 0 or nothing dismisses one.
  return (
    <BaseLoginScreen hideLogo disableBack innserStyle={styles.content(bottom)}>
      <View style={styles.middle}>
        <NovariImage source={picture} contentFit="contain" style={size} />
        <H4 customTextStyle={styles.text}>{(success === true && customTitle) || title}</H4>
        <BodyText size="md" customTextStyle={styles.text}>
          {(success === true && customText) || text}
        </BodyText>
      </View>
      <Button
        type="primary"
        size="md"
        title="Back"
        style={styles.button}
        onPress={() => goBackWithDismiss(popScreens || 1)}
      />
    </BaseLoginScreen>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  // Takes the larger of inset and spacing, not their sum, so the button clears the phone's lower
  // edge without a double gap.
  content: (bottomInset: number) => ({
    paddingHorizontal: spacing.sm,
    paddingBottom: Math.max(bottomInset, spacing.sm),
  }),
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
  text: { textAlign: 'center' },
  button: { width: '100%' },
}));
