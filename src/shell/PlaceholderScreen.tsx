import { usePathname } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';

/** Stands on every route whose screen isn't built yet, and names itself. */
export function PlaceholderScreen({ name }: { name?: string }) {
  const path = usePathname();
  return (
    <View style={styles.page}>
      <NovariText type="body" size="lg" weight="bold">
        {name ?? path}
      </NovariText>
      <NovariText type="body" size="md">
        This page is on its way.
      </NovariText>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.spacing.xs,
    padding: theme.spacing.md,
    backgroundColor: theme.colors.brand.white,
  },
}));
