/*
 * Draws a titled radio group of chips for options of any type, with the caller's functions
 * supplying the label and key of each. The choice lives in the caller: a press goes out through
 * onChange, and the new value has to come back in as a prop before its chip is marked.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { ChoiceChip } from '../parts/ChoiceChip';

type Props<Option> = {
  title: string;
  options: readonly Option[];
  value?: Option;
  onChange: (option: Option) => void;
  getDisplayText: (option: Option) => string;
  /**
   * Serves both as the React key and to tell which option is selected, so two options with the
   * same key would both show as selected.
   */
  getKey: (option: Option) => string | number | undefined;
};

/** One choice of several. It can be changed, not taken back. */
export function IdentificationOptionGroup<Option>({
  title,
  options,
  value,
  onChange,
  getDisplayText,
  getKey,
}: Props<Option>) {
  return (
    <View style={styles.group}>
      <NovariText type="body" size="md" weight="bold" color={lightTheme.colors.neutrals[600]} role="heading">
        {title}
      </NovariText>
      <View role="radiogroup" aria-label={title} style={styles.chips}>
        {options.map((option) => (
          <IdentificationChip
            key={getKey(option)}
            label={getDisplayText(option)}
            selected={value !== undefined && getKey(value) === getKey(option)}
            onPress={() => onChange(option)}
          />
        ))}
      </View>
    </View>
  );
}

type ChipProps = { label: string; selected: boolean; onPress: () => void };

export function IdentificationChip({ label, selected, onPress }: ChipProps) {
  // Disabling the selected chip is what keeps a choice from being taken back: a second press never
  // reaches onPress.
  return <ChoiceChip role="radio" label={label} selected={selected} disabled={selected} onPress={onPress} />;
}

const styles = StyleSheet.create(({ spacing }) => ({
  group: { gap: spacing.sm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
}));
