/*
 * Draws a page with an apology and a button, and hands the error to crash reporting. The button
 * calls the retry that it was given; without one, a press does nothing.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { crashReporting } from '@/platform/crashReporting';

/** Takes the place of a screen that failed to draw. It is also a page of its own, without an error then. */
export function ErrorBoundary({ error, retry }: { error?: Error; retry?: () => void }) {
  // Reporting waits until the page has been drawn and is tied to the error object: drawing again
  // with the same one reports nothing new, while another error, such as one after a retry, is
  // reported too.
  useEffect(() => {
    crashReporting.captureException(error);
  }, [error]);

  return (
    <View style={styles.page}>
      <NovariImage source={ImageIndex.LogoPurple} style={styles.logo} contentFit="contain" />
      <NovariText type="body" size="md" style={styles.text}>
        Oh no! Something went wrong. Please try again or go home. Our team has been notified :)
      </NovariText>
      <NovariButton title="Try Again" type="primary" size="lg" onPress={() => retry?.()} />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.spacing.md,
    padding: theme.spacing.md,
    backgroundColor: theme.colors.brand.white,
  },
  logo: { width: 132, height: 37 },
  text: { textAlign: 'center' },
}));
