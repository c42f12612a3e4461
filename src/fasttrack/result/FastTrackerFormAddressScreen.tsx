/*
 * Takes a mailing address, sends it and moves on to the share page. Confirming first writes the
 * address to the store, then shows the loader during a fixed wait and the request. Success doesn't
 * navigate directly: it sets a flag, and an effect replaces the page once this one is in focus. A
 * failure brings the form back with a toast. Skipping goes to the share page without storing or
 * sending the address.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import Toast from 'react-native-toast-message';
import { z } from 'zod';
import { WriterLoader } from '@/assistant/typewriter/WriterLoader';
import { Utils } from '@/core/utils/Utils';
import { NovariInputV2Controlled } from '@/design/fields/NovariInputV2Controlled';
import { NovariBottomSheetPickerControlled } from '@/inputs/picker/NovariBottomSheetPickerControlled';
import { states } from '@/inputs/regions/states';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useSubmitFastTrackPatchMutation } from '@/services/fasttrack/useSubmitFastTrackPatchMutation';
import { ConfirmButton } from '../parts/ConfirmButton';
import { FastTrackPage } from '../parts/FastTrackPage';
import { fieldBox } from '../parts/fieldBox';
import { useFastTrackFormStore } from '../useFastTrackFormStore';
import { useFastTrackPages } from '../useFastTrackPages';

/** So long Tiko seems to be at work (ms). */
const WAIT = 2000;
/**
 * Shared by the schema and the input, so no sixth character can be typed.
 */
const ZIP_LENGTH = 5;
const limits = { addressLine1: 60, city: 30 };

const schema = z.object({
  addressLine1: z.string().min(4).max(limits.addressLine1),
  city: z.string().min(2).max(limits.city),
  state: z.object({ abbreviation: z.string() }),
  zipCode: z.string().length(ZIP_LENGTH),
});
type Address = z.infer<typeof schema>;

/** Where the school sends its congratulations. */
export function FastTrackerFormAddressScreen() {
  const { schoolId } = useSchoolData({ schoolDataGuaranteed: true });
  const { addressLine1, city, state, zipCode } = useFastTrackFormStore((store) => store.form);
  const setFormFields = useFastTrackFormStore((store) => store.setFormFields);
  const { mutateAsync: patch } = useSubmitFastTrackPatchMutation();
  const [isSending, setIsSending] = useState(false);
  const [isSent, setIsSent] = useState(false);
  const pages = useFastTrackPages();
  // not over another page that the student has gone to meanwhile
  const isFocused = useIsFocused();
  // The request may finish while another page is on top; the flag then waits, and coming back
  // triggers the replace. As this page is replaced, going back from the share page doesn't return
  // to the address.
  useEffect(() => {
    if (isSent && isFocused) pages.replace('share');
  }, [isSent, isFocused, pages]);

  // The stored state is an abbreviation, so it is matched back to its option; with no match the
  // field starts empty and the form is invalid. Checking on each change keeps the confirm button
  // up to date.
  const form = useForm<Address>({
    mode: 'onChange',
    defaultValues: {
      addressLine1,
      city,
      state: states.find(({ abbreviation }) => abbreviation === state),
      zipCode,
    },
    resolver: zodResolver(schema),
  });

  const send = async (address: Address) => {
    const { abbreviation } = address.state;
    // Saved before sending, so a failed request doesn't lose it. The spread brings the state as an
    // object, which the abbreviation must come after to replace.
    setFormFields({ ...address, state: abbreviation });
    setIsSending(true);
    try {
      // The request starts only after the wait, so one that takes 500 ms keeps the loader up for
      // about 2500 ms.
      await Utils.wait(WAIT);
      await patch({
        schoolId,
        patch_payload: {
          mailing_address: address.addressLine1,
          city: address.city,
          state: abbreviation,
          zipcode: address.zipCode,
        },
      });
      // isSending stays true, so the loader remains until the page is replaced, and the form can't
      // be sent again meanwhile.
      setIsSent(true);
    } catch {
      setIsSending(false);
      Toast.show({ type: 'error', text1: 'Your address could not be sent', text2: 'Please try again.' });
    }
  };

  // Stands after the hooks, which must run in the same order on each render. The form object lives
  // in this component, so its values outlast the loader.
  if (isSending) return <WriterLoader />;
  return (
    <FormProvider {...form}>
      <FastTrackPage
        title="Enter your address"
        subtitle="We'll send you a congratulations!"
        skipAction={() => pages.replace('share')}
        footer={
          <ConfirmButton
            title="Confirm address"
            disabled={!form.formState.isValid}
            onPress={() => void form.handleSubmit(send)()}
          />
        }
      >
        <NovariInputV2Controlled
          name="addressLine1"
          label="Address Line 1"
          placeholder="Enter your address"
          autoComplete="address-line1"
          maxLength={limits.addressLine1}
          inputContainerStyle={fieldBox}
        />
        <NovariInputV2Controlled
          name="city"
          label="City"
          placeholder="Enter your city"
          maxLength={limits.city}
          inputContainerStyle={fieldBox}
        />
        <NovariBottomSheetPickerControlled
          name="state"
          label="State"
          placeholder="Select your state"
          options={states}
          keyExtractor={({ abbreviation }) => abbreviation}
          getLabel={({ name }) => name}
        />
        <NovariInputV2Controlled
          name="zipCode"
          label="Zip Code"
          placeholder="Enter your zip code"
          inputMode="numeric"
          autoComplete="postal-code"
          maxLength={ZIP_LENGTH}
          inputContainerStyle={fieldBox}
        />
      </FastTrackPage>
    </FormProvider>
  );
}
