/*
 * Shows options as chips and keeps no choice of its own: a press passes the list that toggle makes
 * from chosen to onChange, and the chips change once the owner passes a new chosen back.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { OnboardingPressableMedal } from './OnboardingPressableMedal';
import { toggle } from './toggle';

type Props = {
  options: readonly { id: string; title: string; icon: keyof typeof ThiingsIndex }[];
  /** In the order in which they were chosen. */
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
  'aria-label'?: string;
};

/** Chips in rows that wrap. */
export function MedalGroup({ options, chosen, onChange, 'aria-label': label }: Props) {
  // The id serves as React key and as the value in chosen, so it has to be unique among the
  // options.
  return (
    <View role="group" aria-label={label} style={styles.group}>
      {options.map(({ id, title, icon }) => (
        <OnboardingPressableMedal
          key={id}
          title={title}
          icon={icon}
          selected={chosen.includes(id)}
          onPress={() => onChange(toggle(chosen, id))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  group: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.xs * 1.5 },
}));
