import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';

type Props = {
  selected: boolean;
  setSelected: (selected: boolean) => void;
  readOnly?: boolean;
  text: string;
  date: string;
};

/** A deadline that can be ticked, with its day at the end of the row. */
export function DeadlinesCheckBox({ selected, setSelected, readOnly = false, text, date }: Props) {
  const isActive = selected && !readOnly;
  const Mark = selected ? IconIndex.v2.CheckboxChecked : IconIndex.v2.CheckboxEmpty;
  const color = isActive ? ColorIndex.buttonBlue : ColorIndex.grey1;
  const weight = isActive ? 'bold' : 'regular';
  return (
    <Pressable
      role="checkbox"
      aria-checked={selected}
      aria-label={`${text}, ${date || 'no date'}`}
      disabled={readOnly}
      onPress={() => setSelected(!selected)}
      style={[styles.row, isActive && styles.active, readOnly && styles.readOnly]}
    >
      <Mark color={selected ? ColorIndex.grey800 : ColorIndex.grey500} />
      <NovariText type="body" size="smmd" weight={weight} color={color} style={styles.title}>
        {text}
      </NovariText>
      <NovariText type="body" size="smmd" weight={weight} color={color}>
        {date || ' - '}
      </NovariText>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: 56,
    paddingHorizontal: spacing.sm,
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: ColorIndex.grey400,
    backgroundColor: ColorIndex.grey50,
  },
  active: { borderColor: ColorIndex.buttonBlue, backgroundColor: ColorIndex.white },
  readOnly: { opacity: 0.5 },
  title: { flex: 1 },
}));
