/*
 * Shows the picker bare, with a heading and an error, and inside a form. The first two share one
 * choice, so choosing in either changes both. The third keeps its choice in the form, where the
 * button below sets or clears its error.
 */
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { states } from '@/inputs/regions/states';
import { NovariBottomSheetPicker } from './NovariBottomSheetPicker';
import { NovariBottomSheetPickerControlled } from './NovariBottomSheetPickerControlled';

const scales = ['4.0', '5.0', '10', '100'];

function Gallery() {
  // Starts undefined, so both fields show their placeholders at first.
  const [scale, setScale] = useState<string>();
  const form = useForm();
  // The options are strings, so `String` returns each one unchanged as its key and its label.
  const plain = { options: scales, keyExtractor: String, getLabel: String, selected: scale, onSelect: setScale };
  return (
    <View style={styles.list}>
      <NovariBottomSheetPicker {...plain} />
      <NovariBottomSheetPicker {...plain} placeholder="Out of" title="Grading scale" error="Choose a scale" />
      <FormProvider {...form}>
        <NovariBottomSheetPickerControlled
          name="state"
          label="State"
          placeholder="Select your state"
          hint="Where you live"
          options={states}
          keyExtractor={(state) => state.abbreviation}
          getLabel={(state) => state.name}
        />
        <NovariButton
          type="primary"
          size="lg"
          title="Check the form"
          onPress={() => {
            // The field holds the whole state object, so any choice is truthy. No validation rules
            // are given to the form, which is why the error is set by hand.
            if (form.getValues('state')) form.clearErrors();
            else form.setError('state', { message: 'Choose your state' });
          }}
        />
      </FormProvider>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({ list: { gap: theme.spacing.sm } }));

export default { title: 'Picker', Gallery };
