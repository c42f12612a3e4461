/*
 * Shows a success page whose words come from the route parameters. Title and subtitle are left out
 * when absent or empty, so the page also works with no parameters. Its button goes to the settings
 * and not one page back, wherever it was opened from.
 */
import { useRouter } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { Button } from '@/design/buttons/Button';
import { NovariImage } from '@/design/images/NovariImage';
import { H2 } from '@/design/text/H2';
import { H4 } from '@/design/text/H4';
import { Space } from '@/design/theme/Space';
import { useSerializedNavigation } from '@/shell/navigation/useSerializedNavigation';

type Texts = { title?: string; subtitle?: string; buttonText?: string };

/** Tells that something was saved, in the words of whoever opens it. */
export function UpdatedSuccessfullyScreen() {
  const router = useRouter();
  const { getDeserializedParams } = useSerializedNavigation<Texts>();
  // The default replaces only an absent label; an empty string would be kept as it is.
  const { title, subtitle, buttonText = 'Done' } = getDeserializedParams();

  return (
    <View style={styles.page}>
      <NovariImage source={ImageIndex.backgroundLightGradient} style={StyleSheet.absoluteFill} />
      <NovariImage source={ImageIndex.fireworks} style={styles.picture} contentFit="contain" />
      <Space my={16} />
      {title ? (
        <H2 color={ColorIndex.solidBlack} customTextStyle={styles.text}>
          {title}
        </H2>
      ) : null}
      {subtitle ? (
        <H4 color={ColorIndex.grey700} customTextStyle={[styles.text, styles.subtitle]}>
          {subtitle}
        </H4>
      ) : null}
      <View style={styles.footer}>
        <Button
          type="black"
          size="md"
          title={buttonText}
          style={styles.button}
          onPress={() => router.navigate('/settings')}
        />
      </View>
    </View>
  );
}

/**
 * The footer is absolute, so picture and texts are centred in the page as if it weren't there.
 * Absolute offsets ignore the page's padding, which is why the footer repeats the 25 at both
 * sides: on a page 375 wide the button gets 325.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 25 },
  picture: { width: 100, height: 100 },
  text: { textAlign: 'center' },
  subtitle: { marginTop: 80 },
  footer: { position: 'absolute', left: 25, right: 25, bottom: 46 },
  button: { width: '100%' },
});
