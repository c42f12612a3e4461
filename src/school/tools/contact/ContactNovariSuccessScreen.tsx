import { useRouter } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';

export function ContactNovariSuccessScreen() {
  const router = useRouter();
  return (
    <View style={styles.page}>
      <View style={styles.avatar}>
        <NovariImage source={ImageIndex.BrandAvatarDogTransparent} contentFit="contain" style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <NovariText role="heading" type="body" size="lg" weight="bold" style={styles.title}>
          Thank you for your message!
        </NovariText>
        <NovariText type="body" size="md" weight="regular" style={styles.text}>
          Your message has been recorded and we’ll be reviewing and shortly getting back to you!
        </NovariText>
      </View>
      <NovariButton
        type="primary"
        size="xl"
        fullWidth
        title="Go back"
        containerStyle={styles.button}
        onPress={() => router.canGoBack() && router.back()}
      />
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.md,
    backgroundColor: colors.brand.white,
  },
  avatar: { width: 140, height: 140, padding: spacing.sm, borderRadius: 86, backgroundColor: colors.brand.boldPurple },
  picture: { width: '100%', height: '100%' },
  texts: { gap: spacing.xs },
  title: { color: colors.brand.solidBlack, textAlign: 'center' },
  text: { color: colors.neutrals[600], textAlign: 'center' },
  button: { alignSelf: 'stretch' },
}));
