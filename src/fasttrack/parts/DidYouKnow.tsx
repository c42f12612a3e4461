import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';

/** What is good to know before going on. */
export function DidYouKnow({ title, description }: { title: string; description: string }) {
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <NovariText type="body" size="md" weight="medium" style={styles.title}>
          {title}
        </NovariText>
        <NovariImage source={ImageIndex.lightBulb} contentFit="contain" style={styles.picture} />
      </View>
      <NovariText type="body" size="sm" weight="regular" style={styles.description}>
        {description}
      </NovariText>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: { gap: spacing.xs, padding: spacing.sm, borderRadius: radius.lg, backgroundColor: colors.brand.white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  title: { flexShrink: 1, color: colors.brand.solidBlack },
  picture: { width: 42, height: 42 },
  description: { color: colors.neutrals[800] },
}));
