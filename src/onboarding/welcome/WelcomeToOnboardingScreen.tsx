/*
 * Draws the greeting page: a picture that takes whatever height the words leave, a white haze,
 * then the title, text and "Start" button. It keeps no state and saves nothing; the button only
 * navigates to the question page.
 */
import { useRouter } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImage } from '@/design/images/NovariImage';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { lightTheme } from '@/design/theme/lightTheme';
import { PageText } from '../PageText';

/** Greets a new student before the first question. */
export function WelcomeToOnboardingScreen() {
  const router = useRouter();
  return (
    <View style={styles.page}>
      <NovariImage
        source={ImageIndex.onboarding2026.tikoOnboardingAnimation}
        contentFit="contain"
        style={styles.picture}
      />
      <GradientView colors={['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.5)']} {...DOWN} style={styles.haze} />
      <View style={styles.content}>
        <PageText
          type="display"
          weight="bold"
          color={lightTheme.colors.brand.boldPurple}
          role="heading"
          style={styles.title}
        >
          Let's discover your future
        </PageText>
        <PageText type="body" size="md" weight="regular">
          {'No more endless searching...\n'}
          Let Novari find the perfect match for the next step in your education or career.
        </PageText>
        <NovariButton
          type="primary"
          size="xl"
          title="Start"
          IconTrailing={IconIndex.v2.ArrowRight}
          onPress={() => router.navigate('/onboarding/question')}
        />
      </View>
    </View>
  );
}

/**
 * The order in the JSX matters for `haze`: it covers the whole page, but is drawn after the
 * picture and before the content, so it pales the picture and not the words. With `pointerEvents:
 * 'none'` touches pass through it. The page's background is a fixed colour and stays the same in
 * every theme, while the bottom padding is the larger of the inset and `spacing.md`.
 */
const styles = StyleSheet.create(({ spacing }, { insets }) => ({
  page: { flex: 1, backgroundColor: '#F1E8EA', paddingBottom: Math.max(insets.bottom, spacing.md) },
  picture: { flex: 1, width: '100%' },
  haze: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  content: { gap: spacing.sm, paddingHorizontal: spacing.md },
  title: { fontSize: 42, lineHeight: 55 },
}));
