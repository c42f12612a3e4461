import { type StyleProp, Text, type TextStyle } from 'react-native';
import { findHighlights } from './findHighlights';

type Props = {
  text: string;
  style?: StyleProp<TextStyle>;
  /** On top of `style`, for what `findHighlights` finds. */
  customParsedTextStyle?: StyleProp<TextStyle>;
};

/** A text from an editor, with what matters in it set apart. */
export function CustomText({ text, style, customParsedTextStyle }: Props) {
  return (
    <Text style={style}>
      {findHighlights(text).map((part, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no names, and change only all together
        <Text key={index} style={part.isHighlighted && customParsedTextStyle}>
          {part.text}
        </Text>
      ))}
    </Text>
  );
}
