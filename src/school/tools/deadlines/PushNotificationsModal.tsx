import { Portal } from '@gorhom/portal';
import { useIsFocused } from 'expo-router';
import { Pressable, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { Dialog } from '@/design/surfaces/Dialog';
import { BodyText } from '@/design/text/BodyText';
import { H3 } from '@/design/text/H3';
import { LabelText } from '@/design/text/LabelText';
import { NovariText } from '@/design/text/NovariText';
import { plainStyle } from '@/design/theme/plainStyle';
import { marketing } from '@/platform/marketing';
import { useBackPress } from '@/platform/useBackPress';

const FADE = 360;

type Props = {
  isVisible: boolean;
  /** Whether the system lets notifications through now. The owner hides the page. */
  onClose: (isAllowed: boolean) => void;
};

/** Asks for notifications before the system does, over the whole window. */
export function PushNotificationsModal({ isVisible, onClose }: Props) {
  const insets = useSafeAreaInsets();
  const refuse = () => onClose(false);
  useBackPress(isVisible, refuse);
  // a link may open another page, and that one must not be covered
  const isInFront = useIsFocused();

  return (
    <Portal>
      {isVisible && isInFront && (
        <Animated.View entering={FadeIn.duration(FADE)} exiting={FadeOut.duration(FADE)} style={layer}>
          <Dialog aria-label="Allow notifications" style={styles.page}>
            <NovariImage source={ImageIndex.BackgroundOnboarding} contentFit="cover" style={StyleSheet.absoluteFill} />
            <View style={styles.upper}>
              <H3 color={ColorIndex.black2} customTextStyle={styles.centred}>
                Allow push notifications to learn about your best-fit programs
              </H3>
              <BodyText size="sm" color={ColorIndex.grey800} customTextStyle={styles.centred}>
                Novari uses push notifications to help you discover more about schools.
              </BodyText>
            </View>
            <View style={styles.middle}>
              <View style={styles.card}>
                <View style={styles.question}>
                  <NovariText type="body" size="md" weight="bold" color={ColorIndex.grey800} style={styles.centred}>
                    Allow notifications
                  </NovariText>
                  <BodyText size="sm" customTextStyle={styles.centred}>
                    Allow them on your device to stay up to date. You can always toggle notifications in your settings
                    on your device!
                  </BodyText>
                </View>
                <View style={styles.buttons}>
                  <Pressable role="button" onPress={refuse} style={[styles.button, styles.first]}>
                    <LabelText size="lg" color={ColorIndex.grey900}>
                      Maybe later
                    </LabelText>
                  </Pressable>
                  <Pressable
                    role="button"
                    onPress={async () => onClose(await marketing.requestPushPermission().catch(() => false))}
                    style={styles.button}
                  >
                    <LabelText size="lg" color={ColorIndex.grey900}>
                      Allow
                    </LabelText>
                  </Pressable>
                </View>
              </View>
            </View>
            <View style={styles.lower} />
            <Pressable
              role="button"
              aria-label="Close"
              hitSlop={12}
              onPress={refuse}
              style={[styles.close, { top: insets.top + 16 }]}
            >
              <IconIndex.v2.Close color={ColorIndex.black1} />
            </Pressable>
          </Dialog>
        </Animated.View>
      )}
    </Portal>
  );
}

const layer = plainStyle({ position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, zIndex: 1000 });

const styles = StyleSheet.create(({ colors, spacing }) => ({
  // the picture comes a moment later than the texts, which can't be read over the page below
  page: { flex: 1, paddingHorizontal: spacing.md, backgroundColor: colors.brand.white },
  centred: { textAlign: 'center' },
  upper: { flex: 1, justifyContent: 'flex-end', gap: spacing.xs },
  middle: { flex: 1, justifyContent: 'center' },
  lower: { flex: 1 },
  card: { borderRadius: 20, backgroundColor: ColorIndex.grey200 },
  question: { gap: spacing.xxs, padding: spacing.sm },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderColor: ColorIndex.grey400 },
  button: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  first: { borderRightWidth: 1, borderColor: ColorIndex.grey400 },
  close: { position: 'absolute', right: spacing.sm },
}));
