/*
 * Confirms that a message was sent. The arrow at the top and the button at the bottom share one
 * way back: to the page named by `returnTo`, or to the settings.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { supportEmail } from '@/core/settings/config';
import { isPage } from '@/core/utils/isPage';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { SettingsBackArrow } from '@/design/buttons/SettingsBackArrow';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';

export function ContactSentScreen() {
  const { returnTo } = useLocalSearchParams<{ returnTo?: string }>();
  const { top, bottom } = useSafeAreaInsets();
  // `returnTo` comes from the route, so it may be absent or name no page; `isPage` decides.
  // `dismissTo` goes back to that page in the stack and removes the screens above it, the form
  // among them. `replace` puts the settings in this screen's place, so that going back from there
  // doesn't show the confirmation again.
  const goBack = () => (isPage(returnTo) ? router.dismissTo(returnTo) : router.replace('/settings'));

  return (
    <View style={styles.page(top, bottom)}>
      <SettingsBackArrow customOnPress={goBack} />
      <View style={styles.middle}>
        <NovariImage source={ThiingsIndex.message} contentFit="contain" style={styles.picture} />
        <NovariText type="body" size="xl" weight="bold" role="heading" style={styles.text}>
          Your message has been sent!
        </NovariText>
        <NovariText type="body" size="md" weight="regular" style={styles.text}>
          {`We'll review your question and get back to you via email. Please feel free to reach out directly to ${supportEmail} if this is urgent.`}
        </NovariText>
      </View>
      <NovariButton type="primary" size="xl" title="Back" onPress={goBack} />
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  // At the top the inset and the spacing add up, which keeps the arrow below the status bar. At
  // the bottom the larger of the two is enough.
  page: (topInset: number, bottomInset: number) => ({
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    padding: spacing.sm,
    paddingTop: topInset + spacing.xs,
    paddingBottom: Math.max(bottomInset, spacing.sm),
    backgroundColor: colors.brand.white,
  }),
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
  picture: { width: 100, height: 100 },
  text: { textAlign: 'center' },
}));
