/*
 * Shows a picture with a single button at the foot. A press reads the stored referral code, puts
 * it into AnonymousContext and opens the login page; without a code the login page opens just the
 * same.
 */
import { useRouter } from 'expo-router';
import { useContext } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { Button } from '@/design/buttons/Button';
import { NovariImage } from '@/design/images/NovariImage';
import { AnonymousContext } from '../session/AnonymousContext';
import { readReferralCode } from '../session/readReferralCode';

/** Greets whoever comes from a friend's link, and takes the friend's code along to the new account. */
export function WelcomeScreen() {
  const router = useRouter();
  const { setReferralCode } = useContext(AnonymousContext);

  const start = () => {
    // Read at the press and not while rendering, so a code stored while this screen is open still
    // counts.
    const code = readReferralCode();
    if (code) setReferralCode(code);
    router.navigate('/login/login');
  };

  // Later siblings are painted over earlier ones: the picture has to come before the button, and
  // the shadow before the button it belongs to.
  return (
    <View style={styles.screen}>
      <NovariImage source={ImageIndex.BackgroundWelcomeDog} contentFit="cover" style={styles.picture} />
      <View style={styles.button}>
        <View style={styles.shadow} />
        <Button
          type="black"
          size="md"
          title="Get Started"
          testID="WELCOME_SCREEN: Get Started"
          onPress={start}
          style={styles.wide}
        />
      </View>
    </View>
  );
}

/**
 * The picture ends above the bottom inset, where the white background shows. The shadow is shifted
 * by 5 to the right and down, so it shows along two edges of the button.
 */
const styles = StyleSheet.create(({ colors, spacing }, rt) => ({
  screen: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingHorizontal: spacing.md,
    paddingBottom: rt.insets.bottom + spacing.lg,
    backgroundColor: colors.brand.white,
  },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, bottom: rt.insets.bottom },
  button: { width: '100%' },
  wide: { alignSelf: 'stretch' },
  shadow: {
    position: 'absolute',
    top: 5,
    left: 5,
    width: '100%',
    height: 56,
    borderRadius: 16,
    backgroundColor: colors.brand.white,
  },
}));
