/*
 * Shows a centred message and, when the caller can try again, a button under it. The caller does
 * the loading and decides when this is shown.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';

type Props = {
  text: string;
  /** Absent where trying again changes nothing. */
  onRetry?: () => void;
};

/** In place of what could not be loaded. */
export function LoadFailure({ text, onRetry }: Props) {
  // The arrow function calls `onRetry` without arguments, so a press event can't reach it as a
  // parameter.
  return (
    <View role="alert" style={styles.block}>
      <NovariText type="body" size="md" weight="regular" style={styles.text}>
        {text}
      </NovariText>
      {onRetry && <NovariButton type="secondary" color="color" size="sm" title="Try again" onPress={() => onRetry()} />}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  block: { alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.lg },
  text: { textAlign: 'center', color: colors.neutrals[600] },
}));
