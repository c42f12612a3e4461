import { Pressable } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { lightTheme } from '@/design/theme/lightTheme';
import { useIsOpen } from '../useIsOpen';

type Props = { expanded: SharedValue<number>; onPress: () => void };

/** Closes the open card, from just below it. */
export function BottomCloseButton({ expanded, onPress }: Props) {
  const isOpen = useIsOpen(expanded);
  if (!isOpen) return null;
  return (
    <Pressable role="button" aria-label="Close the card" hitSlop={10} onPress={onPress} style={styles.button}>
      <IconIndex.v2.Close width={16} height={16} color={lightTheme.colors.neutrals[400]} />
    </Pressable>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  button: {
    ...shadowStyle,
    // in room that is always kept for it: the card would jump when it comes
    position: 'absolute',
    bottom: 0,
    width: spacing.lg,
    height: spacing.lg,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.brand.white,
  },
}));
