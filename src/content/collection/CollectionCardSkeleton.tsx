/*
 * Draws grey placeholders in the outline of a collection card: a large block above two half-width
 * ones. It takes no props and fills the width it is given.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { lightTheme } from '@/design/theme/lightTheme';

export function CollectionCardSkeleton() {
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <Skeleton width="100%" height="100%" radius={lightTheme.radius.lg} />
      </View>
      <View style={styles.footer}>
        <View style={styles.button}>
          <Skeleton width="100%" height="100%" />
        </View>
        <View style={styles.button}>
          <Skeleton width="100%" height="100%" />
        </View>
      </View>
    </View>
  );
}

/**
 * The heights add up to 98%, and space-between turns the remaining 2% into the gap: a 300 point
 * square splits into 264, 6 and 30.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  card: { width: '100%', aspectRatio: 1, justifyContent: 'space-between' },
  picture: { height: '88%' },
  footer: { height: '10%', flexDirection: 'row', gap: spacing.xs },
  button: { flex: 1 },
}));
