/*
 * Draws a labelled GPA box with a slot beside it for the scale, which the parent fills with a
 * picker or a fixed label. Text goes to the parent as a string with its first comma turned into a
 * point, so '3,7' arrives as '3.7'. It is not checked here: '3,5,7' becomes '3.5,7', which
 * findGpaErrors turns down.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { NumberBox } from '../parts/NumberBox';

type Props = {
  label: string;
  value: string;
  onChange: (value: string) => void;
  error?: string;
  scalePickerSlot: ReactNode;
};

/** A GPA beside the scale that it is measured on. */
export function GpaInput({ label, value, onChange, error, scalePickerSlot }: Props) {
  return (
    <View style={styles.field}>
      <NovariText type="body" size="md" weight="medium">
        {label}
      </NovariText>
      <NumberBox
        aria-label={label}
        value={value}
        // the keypad of many countries has a comma only
        onChangeText={(text) => onChange(text.replace(',', '.'))}
        error={error}
        placeholder="0.00"
        keyboardType="decimal-pad"
        isBold
        aside={scalePickerSlot}
      />
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ field: { gap: spacing.xs } }));
