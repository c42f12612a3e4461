/*
 * Fades in a picture and a title, then moves on to the swipe page after two seconds. The timer
 * hangs on the screen's focus and not on its mounting: it starts whenever the screen gains focus
 * and is cleared when focus goes.
 */
import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';

/** A greeting that goes on by itself. */
export function PreAccountWelcomeScreen() {
  const router = useRouter();
  // also for whoever comes back to it
  useFocusEffect(
    useCallback(() => {
      // Pushing keeps this page in the stack, so it can be returned to. The callback around the
      // timer must stay memoized, or a render while focused would start the two seconds again.
      const timer = setTimeout(() => router.push('/login/pre-account-creation/swipe'), 2000);
      return () => clearTimeout(timer);
    }, [router]),
  );

  // Both fades start together and end after 750 and 1250 ms, which leaves the finished greeting in
  // view for about 750 ms before the page changes.
  return (
    <View style={styles.screen}>
      <Animated.View entering={FadeIn.duration(750)}>
        <NovariImage source={ImageIndex.BrandAvatarDogTransparent} contentFit="contain" style={styles.avatar} />
      </Animated.View>
      <Animated.View entering={FadeIn.duration(1250)}>
        <NovariText
          type="display"
          size="md"
          weight="bold"
          role="heading"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.title}
        >
          Welcome to Novari!
        </NovariText>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm, padding: spacing.sm },
  avatar: { width: 94, height: 94, borderRadius: radius.full, backgroundColor: colors.brand.white },
  title: { color: colors.brand.white, textAlign: 'center' },
}));
