/*
 * Collects the phone and email for the provider's answer and sends them together with the
 * questions kept in the contact store. The form starts from the store's default values, and zod
 * checks it before the mutation runs. On success the returned letter goes into the store, where
 * the all-set page reads it, and the student is taken there if this page is still in front. On
 * failure the page stays as it is, so the student can press again.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation, useRouter } from 'expo-router';
import { FormProvider, useForm } from 'react-hook-form';
import Toast from 'react-native-toast-message';
import { z } from 'zod';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { IconIndex } from '@/design/assets/IconIndex';
import { ButtonSpinner } from '@/design/buttons/ButtonSpinner';
import { NovariButton } from '@/design/buttons/NovariButton';
import { EmailInputControlled } from '@/design/fields/EmailInputControlled';
import { BulbCard } from '@/design/surfaces/BulbCard';
import { isValidPhone, PhoneInputControlled } from '@/inputs/phone/PhoneInputControlled';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
import { ConciergePage } from './ConciergePage';
import { useContactProviderMutation } from './useContactProviderMutation';
import { useProviderContactStore } from './useProviderContactStore';

const schema = z.object({ email: z.email(), phone: z.string().refine(isValidPhone, 'The phone is not valid') });

/** Where the answer goes. From here the questions are sent. */
export function ConfirmContactScreen() {
  const router = useRouter();
  const navigation = useNavigation();
  const { provider_id, name, novari_short_name } = useEmergingPathwayData().emergingPathway;
  const { data: user } = useGetUserQuery();
  // The form takes these defaults when it is first created, so they must be in the store before
  // this screen mounts. ProviderContactIndexScreen calls init before it navigates for that reason.
  const { defaultValues, questions, setEmailResponse } = useProviderContactStore();
  const form = useForm({ defaultValues, resolver: zodResolver(schema) });
  // Reading both flags during render subscribes the screen to them. The button stays pressable
  // before the first attempt, so pressing it can bring up the field errors; after that it is
  // disabled until the input is valid.
  const { isValid, isSubmitted } = form.formState;

  const { mutate, isPending } = useContactProviderMutation({
    onSuccess: ({ response }) => {
      // The user may not have loaded yet; the event then carries null as its user id.
      BrazeCustomEvents.schoolContacted(provider_id, name, user?.id ?? null);
      // Stored before the navigation, because the all-set page takes its preview from the store.
      setEmailResponse(response);
      if (navigation.isFocused()) {
        router.navigate({ pathname: '/institution/[id]/contact-form/all-set', params: { id: provider_id } });
      } else {
        // who has gone on meanwhile isn't called back
        Toast.show({ type: 'success', text1: 'Your questions are on their way', text2: `to ${name}` });
      }
    },
    onError: () =>
      Toast.show({
        type: 'error',
        text1: 'There was a problem processing your request, please try again later.',
      }),
  });
  // handleSubmit calls this only with values that passed the schema. The questions aren't form
  // fields; they come from the store as of the latest render.
  const send = form.handleSubmit(({ email, phone }) => {
    mutate({ id: provider_id, payload: { email, phone, questions } });
  });

  return (
    <FormProvider {...form}>
      <ConciergePage
        title="Confirm your contact"
        subtitle={`This helps us connect you with ${novari_short_name}`}
        footer={
          <>
            <BulbCard
              title="The legal stuff"
              text={`By providing your contact information, you agree to receive important updates about your submission from ${name}. For SMS messages, standard rates may apply.`}
            />
            <NovariButton
              type="primary"
              size="xl"
              fullWidth
              title="Confirm contact"
              IconTrailing={isPending ? ButtonSpinner : IconIndex.v2.ArrowRight}
              disabled={isPending || (isSubmitted && !isValid)}
              onPress={() => void send()}
            />
          </>
        }
      >
        <PhoneInputControlled name="phone" />
        <EmailInputControlled />
      </ConciergePage>
    </FormProvider>
  );
}
