import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { SettingsBackArrow } from '@/design/buttons/SettingsBackArrow';
import { NovariImage, type PictureSource } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { useBackPress } from '@/platform/useBackPress';

type Props = {
  picture: PictureSource;
  title: string;
  text: string;
  /** Where the arrow leads; one page back when absent. */
  onBack?: () => void;
  /** Something runs that can't be stopped: no way leads back until it has ended. */
  isBusy?: boolean;
  /** The buttons. */
  children: ReactNode;
};

/** A page with one thing to say or to ask: picture, headline and explanation in the middle, the answers below. */
export function MessagePage({ picture, title, text, onBack, isBusy = false, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  useBackPress(isBusy, stay);

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content(top, bottom)} alwaysBounceVertical={false}>
      <View style={styles.back}>
        <SettingsBackArrow customOnPress={isBusy ? stay : onBack} />
      </View>
      <View style={styles.message}>
        <NovariImage source={picture} style={styles.picture} contentFit="contain" />
        <NovariText type="body" size="xl" weight="bold" role="heading" style={styles.title}>
          {title}
        </NovariText>
        <NovariText type="body" size="md" weight="regular" style={styles.text}>
          {text}
        </NovariText>
      </View>
      <View style={styles.buttons}>{children}</View>
    </ScrollView>
  );
}

const stay = () => {};

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  // grows beyond the screen only with a large font
  content: (topInset: number, bottomInset: number) => ({
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: spacing.md,
    paddingTop: topInset + spacing.xxs,
    paddingBottom: Math.max(bottomInset, spacing.sm),
    paddingHorizontal: spacing.sm,
  }),
  back: { alignSelf: 'flex-start' },
  message: { alignItems: 'center', gap: spacing.xs, paddingHorizontal: spacing.xs },
  picture: { width: 100, height: 100, marginBottom: spacing.xs },
  title: { textAlign: 'center', color: colors.black },
  text: { textAlign: 'center' },
  buttons: { gap: spacing.xs },
}));
