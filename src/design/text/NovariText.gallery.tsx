/*
 * Draws sample texts one below another, so that the looks can be compared by eye. Sizes are shown
 * at a fixed weight and weights at a fixed size, followed by a text with its own colour, one with
 * parsed bold words and one in markdown. The default export pairs the component with a title.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BodyTextStyles } from './BodyText';
import { CustomText } from './CustomText';
import { FontIndex } from './FontIndex';
import { NovariMarkdown } from './NovariMarkdown';
import { NovariText } from './NovariText';

function Gallery() {
  // Keys have to be unique only within their own array, so `sm` and `medium` can come back in
  // several lists. Display's `xl` has no sample: its font size is 42, the same as that of `lg`.
  // Just the largest label is underlined, which shows both values of the label's `underline`
  // variant.
  return (
    <View style={styles.list}>
      {(['xs', 'sm', 'md', 'mdlg', 'lg'] as const).map((size) => (
        <NovariText key={size} type="display" size={size} weight="medium">
          Display {size}
        </NovariText>
      ))}
      {(['light', 'regular', 'medium', 'bold'] as const).map((weight) => (
        <NovariText key={weight} type="display" size="sm" weight={weight}>
          Display {weight}
        </NovariText>
      ))}
      {(['sm', 'smmd', 'md', 'lg', 'xl'] as const).map((size) => (
        <NovariText key={size} type="body" size={size} weight="regular">
          Body {size}: find the college that fits you
        </NovariText>
      ))}
      {(['regular', 'medium', 'bold'] as const).map((weight) => (
        <NovariText key={weight} type="body" size="md" weight={weight}>
          Body {weight}: find the college that fits you
        </NovariText>
      ))}
      {(['xs', 'sm', 'md', 'lg'] as const).map((size) => (
        <NovariText key={size} type="label" size={size} weight="bold" underline={size === 'lg'}>
          Label {size}
        </NovariText>
      ))}
      <NovariText type="body" size="md" weight="bold" color="#503EF1">
        With a colour of its own
      </NovariText>
      <CustomText
        text="•  Notification: Usually in **December**."
        style={BodyTextStyles.textMd}
        customParsedTextStyle={{ fontFamily: FontIndex.DMSans.Bold_700 }}
      />
      <NovariMarkdown
        size="md"
        weight="regular"
        text={'With **markdown**, *slanted* and [linked](https://example.com):\n- one thing\n- another'}
      />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({ list: { gap: theme.spacing.xs } }));

export default { title: 'Text', Gallery };
