/*
 * Draws a wrapping row of badges, one per entry of `NOTE_ATTRIBUTES`, and reports a press by its
 * key. It keeps no state: the caller owns the selection and passes the changed one back in.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { NOTE_ATTRIBUTES, type Selection } from './noteAttributes';

type Props = { selection: Selection; onToggle: (key: string) => void };

/**
 * A key missing from the selection counts as not chosen. Stored keys outside the fixed list get no
 * badge.
 */
export function AttributeBadges({ selection, onToggle }: Props) {
  return (
    <View role="group" aria-label="What do you like about this school?" style={styles.badges}>
      {NOTE_ATTRIBUTES.map(({ label, key }) => (
        <BadgeV2
          key={key}
          label={label}
          size="md"
          color={selection[key] ? 'purple' : 'gray'}
          isChecked={Boolean(selection[key])}
          onPress={() => onToggle(key)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
}));
