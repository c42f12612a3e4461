/*
 * Draws a chevron with a line of text as a single button that leaves the page. The caller gives
 * both the wording and the way out for a page without history.
 */
import { useCanGoBack, useRouter } from 'expo-router';
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

/** `backTo` names the page behind this one; one opened by a link has none behind it and leads to `home`. */
export function MyInterestsBackButton({ backTo, home }: { backTo: string; home: '/settings' | '/settings/interests' }) {
  const router = useRouter();
  const canGoBack = useCanGoBack();
  // Replacing, not pushing, keeps the linked page out of the history, so going back from `home`
  // doesn't return to it.
  return (
    <Pressable
      role="button"
      hitSlop={12}
      onPress={() => (canGoBack ? router.back() : router.replace(home))}
      style={styles.link}
    >
      <IconIndex.v2.ChevronLeft width={20} height={20} color={lightTheme.colors.neutrals[500]} />
      <NovariText type="body" size="sm" weight="regular">
        {`Back to ${backTo}`}
      </NovariText>
    </Pressable>
  );
}

/**
 * `flex-start` keeps the button as wide as its content, not the whole row.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: spacing.xxs },
}));
