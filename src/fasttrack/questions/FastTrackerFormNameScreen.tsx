/*
 * Asks for the first and last name, filled in from the store. Both fields share one rule and one
 * set of input props. On confirm the schema checks the names; when both pass they go to the store
 * and the GPA page opens, otherwise the page stays.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { FormProvider, useForm } from 'react-hook-form';
import { z } from 'zod';
import { NovariInputV2Controlled } from '@/design/fields/NovariInputV2Controlled';
import { ConfirmButton } from '../parts/ConfirmButton';
import { FastTrackPage } from '../parts/FastTrackPage';
import { fieldBox } from '../parts/fieldBox';
import { useFastTrackFormStore } from '../useFastTrackFormStore';
import { useFastTrackPages } from '../useFastTrackPages';

/**
 * Used by both the inputs and the schema, so typing stops at 20 characters, the most that the
 * check accepts.
 */
const MAX_LENGTH = 20;
const name = z.string().min(2).max(MAX_LENGTH);
const schema = z.object({ firstName: name, lastName: name });

/**
 * "as const" keeps 'words' a literal type instead of a plain string when the props are spread.
 */
const field = {
  autoCorrect: false,
  autoCapitalize: 'words',
  maxLength: MAX_LENGTH,
  inputContainerStyle: fieldBox,
} as const;

export function FastTrackerFormNameScreen() {
  const { firstName, lastName } = useFastTrackFormStore((store) => store.form);
  const setFormFields = useFastTrackFormStore((store) => store.setFormFields);
  const pages = useFastTrackPages();
  const form = useForm({ defaultValues: { firstName, lastName }, resolver: zodResolver(schema) });
  const confirm = form.handleSubmit((names) => {
    setFormFields(names);
    pages.open('gpa');
  });

  return (
    <FormProvider {...form}>
      <FastTrackPage footer={<ConfirmButton title="Confirm name" onPress={() => void confirm()} />}>
        <NovariInputV2Controlled name="firstName" label="First Name" autoComplete="given-name" {...field} />
        <NovariInputV2Controlled name="lastName" label="Last Name" autoComplete="family-name" {...field} />
      </FastTrackPage>
    </FormProvider>
  );
}
