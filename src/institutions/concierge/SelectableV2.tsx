/*
 * Draws one selectable row with an optional mark, a text and an optional help button. The row
 * keeps no selection of its own: the parent passes selected and changes it in response to onPress.
 * The icon setting decides both the drawn mark and the role announced to screen readers.
 */
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { lightPurple, solidBlack } = lightTheme.colors.brand;
const { CheckboxChecked, CheckboxEmpty, RadioActive, RadioInactive, InputHelp } = IconIndex;

type Props = {
  selected: boolean;
  /** Without it the row can't be pressed. */
  onPress?: () => void;
  /** Shows a help button at the end of the row. */
  onInfoPress?: () => void;
  text: string;
  /**
   * Hides only the drawn mark. The role and the checked state are still announced, and the border
   * still shows the selection.
   */
  showCheckbox?: boolean;
  /** Any other value than "check" draws a radio mark. */
  icon?: 'check' | (string & {});
};

/** A white row to choose. */
export function SelectableV2({ selected, onPress, onInfoPress, text, showCheckbox = true, icon = 'check' }: Props) {
  const isCheck = icon === 'check';
  // The pair is chosen once by kind, then selected picks from it. The names are capitalised
  // because JSX treats lower-case tags as built-in elements.
  const [On, Off] = isCheck ? [CheckboxChecked, CheckboxEmpty] : [RadioActive, RadioInactive];
  // The help button is nested in the row, but the innermost pressable takes the touch, so asking
  // for help doesn't also select the row.
  return (
    <Pressable
      role={isCheck ? 'checkbox' : 'radio'}
      aria-checked={selected}
      aria-label={text}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.row, selected && styles.selected, pressed && styles.pressed]}
    >
      {showCheckbox && (selected ? <On color={lightPurple} /> : <Off color={solidBlack} />)}
      <NovariText type="label" size="lg" weight="bold" color={solidBlack} style={styles.text}>
        {text}
      </NovariText>
      {onInfoPress && (
        <Pressable role="button" aria-label={`About ${text}`} hitSlop={12} onPress={onInfoPress}>
          <InputHelp color={lightTheme.colors.neutrals[400]} />
        </Pressable>
      )}
    </Pressable>
  );
}

/**
 * An unselected row has a border too, white on white. Selection changes only its colour, so the
 * row keeps its size and its neighbours don't shift.
 */
const styles = StyleSheet.create(({ colors, radius, spacing, opacity }) => ({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    padding: spacing.sm,
    borderWidth: 1,
    borderColor: colors.brand.white,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.white,
  },
  selected: { borderColor: colors.brand.lightPurple },
  pressed: { opacity: opacity[80] },
  text: { flex: 1 },
}));
