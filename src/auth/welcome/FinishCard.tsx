/*
 * Draws the closing page of the intro, a greeting at the top and a button at the foot. It keeps no
 * state and doesn't navigate: the press goes to onContinuePress, where the swipe screen fades
 * itself out and leaves.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';

export function FinishCard({ onContinuePress }: { onContinuePress: () => void }) {
  return (
    <View style={styles.card}>
      <View style={styles.greeting}>
        <NovariImage source={ImageIndex.BrandAvatarDog} style={styles.avatar} />
        <NovariText type="body" size="xl" weight="medium" role="heading">
          Let's get started
        </NovariText>
      </View>
      <NovariButton type="primary" size="xl" title="Create an account" onPress={onContinuePress} />
    </View>
  );
}

/**
 * The card must fill its page for space-between to push the button down to the foot.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  card: { flex: 1, justifyContent: 'space-between' },
  greeting: { alignItems: 'center', gap: spacing.sm },
  avatar: { width: 79, height: 79, borderRadius: radius.full },
}));
