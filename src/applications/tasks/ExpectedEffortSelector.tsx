/*
 * Draws one pressable face for each effort level and reports the pressed level to the parent. It
 * holds no choice itself, so the faces change only when the parent passes a new value.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { EFFORT_EMOJI, effortLevels } from './effortLevels';

type Props = {
  /** 0 or none: nothing chosen */
  value: number | null | undefined;
  onChange: (value: number | null) => void;
};

/** Up to three tired faces. A press on the last one takes the choice back. */
export function ExpectedEffortSelector({ value, onChange }: Props) {
  // With a value of 2, faces 1 and 2 are full and 3 is faint, but only 2 is checked for screen
  // readers. Pressing 2 reports null, pressing 1 reports 1.
  return (
    <View style={styles.row}>
      {effortLevels.map((level) => (
        <Pressable
          key={level}
          role="radio"
          aria-checked={level === value}
          aria-label={`${level} of 3`}
          hitSlop={6}
          onPress={() => onChange(level === value ? null : level)}
        >
          <NovariText type="body" size="xl" weight="regular" style={(value ?? 0) < level && styles.faint}>
            {EFFORT_EMOJI}
          </NovariText>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ opacity, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.xs, paddingHorizontal: spacing.xs },
  faint: { opacity: opacity[30] },
}));
