import { type StyleProp, type TextStyle, TouchableOpacity, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';

type Props = {
  selected: boolean;
  setSelected: (selected: boolean) => void;
  /** Any other value than "check" draws a radio mark. */
  type?: 'check' | (string & {});
  colorChecked?: string;
  colorEmpty?: string;
  text?: string;
  textSelectedStyle?: StyleProp<TextStyle>;
  textNotSelectedStyle?: StyleProp<TextStyle>;
  /** Only shows the state, inside a larger row that takes the press. */
  readOnly?: boolean;
  /** For a box without a text. */
  'aria-label'?: string;
};

/** A plain tick box, or a radio mark, with or without a text beside it. */
export function CheckBox({
  selected,
  setSelected,
  type = 'check',
  colorChecked = ColorIndex.grey800,
  colorEmpty = ColorIndex.grey500,
  text,
  textSelectedStyle,
  textNotSelectedStyle,
  readOnly = false,
  'aria-label': label = text,
}: Props) {
  const [Checked, Empty] =
    type === 'check'
      ? [IconIndex.CheckboxChecked, IconIndex.CheckboxEmpty]
      : [IconIndex.RadioActive, IconIndex.RadioInactive];

  const content = (
    <>
      {selected ? <Checked color={colorChecked} /> : <Empty color={colorEmpty} />}
      {text ? (
        <NovariText
          type="body"
          size="md"
          weight="regular"
          style={[
            styles.text,
            { color: selected ? ColorIndex.grey800 : ColorIndex.grey500 },
            selected ? textSelectedStyle : textNotSelectedStyle,
          ]}
        >
          {text}
        </NovariText>
      ) : null}
    </>
  );
  if (readOnly) {
    return (
      <View aria-hidden style={styles.row}>
        {content}
      </View>
    );
  }
  return (
    <TouchableOpacity
      role={type === 'check' ? 'checkbox' : 'radio'}
      aria-checked={selected}
      aria-label={label}
      onPress={() => setSelected(!selected)}
      style={styles.row}
    >
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  text: { marginLeft: 8, flexShrink: 1 },
});
