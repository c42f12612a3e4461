/*
 * Draws one pressable option for both the single and the multiple choice inputs. It holds no
 * choice of its own: the parent says whether it is chosen, and a press only calls back to the
 * parent. The role settles both what a screen reader hears and how the option looks.
 */
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

/**
 * The mark takes its colour as a prop, outside the style sheet, so the colours are read from the
 * light theme here.
 */
const { brand, neutrals } = lightTheme.colors;

type Props = {
  role: 'radio' | 'checkbox';
  label: string;
  isChosen: boolean;
  disabled: boolean;
  onPress: () => void;
};

/** A row with a round mark where one answer can be chosen, a chip where several can. */
export function OptionButton({ role, label, isChosen, disabled, onPress }: Props) {
  const isRow = role === 'radio';
  // The capital letter lets JSX use the picked icon as a component.
  const RadioMark = isChosen ? IconIndex.v2.RadioActive : IconIndex.v2.RadioInactive;
  return (
    <Pressable
      role={role}
      aria-checked={isChosen}
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.option,
        isRow ? styles.row : styles.chip,
        isChosen && styles.chosen,
        pressed && styles.pressed,
      ]}
    >
      <NovariText
        type="body"
        size="md"
        weight={isChosen ? 'bold' : 'regular'}
        style={[isRow && styles.rowText, isChosen ? styles.chosenText : styles.text]}
      >
        {label}
      </NovariText>
      {isRow && <RadioMark color={isChosen ? brand.boldPurple : neutrals[500]} />}
    </Pressable>
  );
}

/**
 * The button lists these so that later ones win: `chosen` replaces the border and fill of
 * `option`, while `pressed` changes just the border.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  option: {
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderWidth: 1,
    borderColor: colors.neutrals[50],
    backgroundColor: colors.neutrals[50],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 48, borderRadius: radius.mdlg },
  chip: { justifyContent: 'center', minHeight: 44, borderRadius: radius.xl },
  chosen: { borderColor: colors.brand.lightPurple, backgroundColor: colors.brand.lightBlue },
  pressed: { borderColor: colors.brand.lightPurple },
  rowText: { flex: 1 },
  text: { color: colors.neutrals[500] },
  chosenText: { color: colors.black },
}));
