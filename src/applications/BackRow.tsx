/*
 * Draws an arrow and a title that together lead one page back in the router's history. Where there
 * is no history it draws nothing, so `router.back()` is never offered in vain.
 */
import { useCanGoBack, useRouter } from 'expo-router';
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { boldPurple } = lightTheme.colors.brand;

/** The way back from a page over the tabs. Without a page behind it there is none. */
export function BackRow({ title }: { title: string }) {
  const router = useRouter();
  if (!useCanGoBack()) return null;
  return (
    <Pressable
      role="button"
      aria-label={`Back, ${title}`}
      hitSlop={8}
      onPress={() => router.back()}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <IconIndex.v2.ArrowLeft color={boldPurple} />
      <NovariText type="body" size="md" weight="medium" color={boldPurple}>
        {title}
      </NovariText>
    </Pressable>
  );
}

/**
 * The row is at least 40 high, and the `hitSlop` of 8 above and below makes that 56 to the finger.
 */
const styles = StyleSheet.create(({ opacity, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xs,
    minHeight: 40,
    paddingHorizontal: spacing.sm,
  },
  pressed: { opacity: opacity[50] },
}));
