/*
 * Asks for the GPA and the scale it is out of, starting from what the store holds. The form keeps
 * the GPA as text and the scale as a whole option; gpaSchema turns both into plain numbers on
 * confirm. Only a grade that passes goes to the store, and then the high school page opens.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { FormProvider, useForm } from 'react-hook-form';
import { NovariInputV2Controlled } from '@/design/fields/NovariInputV2Controlled';
import { NovariBottomSheetPickerControlled } from '@/inputs/picker/NovariBottomSheetPickerControlled';
import { ConfirmButton } from '../parts/ConfirmButton';
import { FastTrackPage } from '../parts/FastTrackPage';
import { fieldBox } from '../parts/fieldBox';
import { useFastTrackFormStore } from '../useFastTrackFormStore';
import { useFastTrackPages } from '../useFastTrackPages';
import { gpaScales, gpaSchema } from './gpaSchema';

export function FastTrackerFormGpaScreen() {
  const { gpa, outOf } = useFastTrackFormStore((store) => store.form);
  const setFormFields = useFastTrackFormStore((store) => store.setFormFields);
  const pages = useFastTrackPages();
  // The input edits text, so the stored number becomes a string. The stored scale is only a
  // number, so 12 is matched back to the "12.0" option; a value in no option falls back to the
  // first, "4.00".
  const form = useForm({
    defaultValues: { gpa: String(gpa), outOf: gpaScales.find(({ value }) => value === outOf) ?? gpaScales[0] },
    resolver: zodResolver(gpaSchema),
  });
  // "3,5" out of 4 arrives here as { gpa: 3.5, outOf: 4 }.
  const confirm = form.handleSubmit((grade) => {
    setFormFields(grade);
    pages.open('high-school');
  });

  return (
    <FormProvider {...form}>
      <FastTrackPage
        title="Let’s confirm your details"
        footer={<ConfirmButton title="Confirm GPA" onPress={() => void confirm()} />}
      >
        <NovariInputV2Controlled name="gpa" label="GPA" inputMode="decimal" inputContainerStyle={fieldBox} />
        <NovariBottomSheetPickerControlled
          name="outOf"
          label="Out of"
          placeholder="Out of"
          options={gpaScales}
          keyExtractor={({ value }) => String(value)}
          getLabel={({ label }) => label}
        />
      </FastTrackPage>
    </FormProvider>
  );
}
