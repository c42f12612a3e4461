/*
 * Asks whether the student wants push notifications, saves the answer and goes on to the swipe
 * page. Both buttons run through `finish`, which takes a function that yields the answer:
 * `askForPermission` for the first, a fixed 'deferred' for the second. Saving comes before
 * navigating, so a rejected save keeps the student on this page, where either button can be tried
 * again. One ref, shared by both buttons, lets a single run go on at a time.
 */
import pushAnimation from '@assets/animations/notifications.json';
import { colord } from 'colord';
import { useRouter } from 'expo-router';
import { useRef } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariPressButton } from '@/design/buttons/NovariPressButton';
import { PressToScale } from '@/design/buttons/PressToScale';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { LottiePlayer } from '@/platform/LottiePlayer';
import { notifications } from '@/platform/notifications';
import { PageText } from '../PageText';
import { useOnboardingAnswer } from '../useOnboardingAnswer';

/**
 * Read once from the light theme, so these colours don't follow a change of theme as those in
 * `styles` do.
 */
const { brand } = lightTheme.colors;

/** What the student, or the system in their name, has answered. */
async function askForPermission(): Promise<'granted' | 'denied' | 'cant-ask'> {
  const { status, canAskAgain } = await notifications.getPermissions();
  if (status === 'granted') return 'granted';
  // Kept apart from 'denied' because the student saw no question this time: the system wouldn't
  // show one.
  if (!canAskAgain) return 'cant-ask';
  const answer = await notifications.requestPermissions();
  // Whatever isn't 'granted' counts as 'denied', an undecided status included.
  return answer.status === 'granted' ? 'granted' : 'denied';
}

/** The last page before the feed. */
export function PushNotificationsPreferenceScreen() {
  const router = useRouter();
  const { saveAnswer } = useOnboardingAnswer();
  // A ref changes at once, while state would still be false for a second tap that comes before the
  // next render.
  const isBusy = useRef(false);

  // Takes a function and not a promise, so that a tap during a run is dropped before it can open
  // the system's question.
  const finish = async (decide: () => Promise<string>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await saveAnswer('push_notifications', await decide());
      // "replace" would lay a second tab bar over an open one
      router.dismissTo('/explore/swipes?start_tutorial=true');
    } catch (error) {
      // A failed save ends up here as well. Since the error goes no further, the buttons can drop
      // the promise with `void`.
      console.error('[PushNotificationsPreferenceScreen] permission could not be asked for:', error);
    } finally {
      isBusy.current = false;
    }
  };

  return (
    <View style={styles.page}>
      <View style={styles.texts}>
        <PageText type="display" size="md" weight="bold" color={brand.white} role="heading" style={styles.text}>
          Never miss a match!
        </PageText>
        <PageText type="body" size="lg" weight="regular" color={brand.white} style={styles.text}>
          Get notified when we find programs or schools that match your interests!
        </PageText>
      </View>
      <View style={styles.animation} aria-hidden>
        <LottiePlayer source={pushAnimation} style={styles.player} />
      </View>
      <View style={styles.answers}>
        <NovariText type="body" size="sm" weight="regular" color={colord(brand.lightBlue).alpha(0.6).toRgbString()}>
          No spam! We pinky promise
        </NovariText>
        <View style={styles.button}>
          <NovariPressButton
            type="secondary"
            color="color"
            size="xl"
            title="Turn on Notifications"
            textStyle={{ fontFamily: FontIndex.DMSans.Regular_400 }}
            onPress={() => void finish(askForPermission)}
          />
        </View>
        <PressToScale hitSlop={12} onPress={() => void finish(async () => 'deferred')}>
          <NovariText type="body" size="md" weight="medium" color={brand.white}>
            Maybe Later
          </NovariText>
        </PressToScale>
      </View>
    </View>
  );
}

/**
 * The bottom padding is the larger of inset and spacing, not their sum: 34 and 16 would give 34.
 * The page's `zIndex: 0` keeps the animation, at -1, behind the words but in front of the page's
 * background.
 */
const styles = StyleSheet.create(({ colors, spacing }, { insets }) => ({
  page: {
    flex: 1,
    zIndex: 0,
    paddingTop: insets.top + spacing.lg,
    paddingHorizontal: spacing.md,
    paddingBottom: Math.max(insets.bottom, spacing.md),
    backgroundColor: colors.brand.boldPurple,
  },
  // as large as fits between the words; only its faint rings reach behind them
  animation: {
    flex: 1,
    marginTop: { xs: -spacing.sm, iPhone: -spacing['3xl'] },
    marginBottom: -spacing.xs,
    marginHorizontal: -spacing.md,
    zIndex: -1,
  },
  player: { width: '100%', height: '100%' },
  texts: { gap: spacing.xs },
  text: { textAlign: 'center' },
  answers: { alignItems: 'center', gap: spacing.sm },
  button: { width: '100%' },
}));
