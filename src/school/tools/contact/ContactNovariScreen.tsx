import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation, useRouter } from 'expo-router';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { z } from 'zod';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariInputV2Controlled } from '@/design/fields/NovariInputV2Controlled';
import { NovariText } from '@/design/text/NovariText';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useContactMutation } from '@/services/user/useContactMutation';
import { ElementRegularBodyGrey } from '../ElementText';
import { ToolPage } from '../ToolPage';

const MAX_LENGTH = 300;
const schema = z.object({ message: z.string().min(10).max(MAX_LENGTH) });

/** A question about the school, for the people behind the app. */
export function ContactNovariScreen() {
  const router = useRouter();
  const navigation = useNavigation();
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const form = useForm({ defaultValues: { message: '' }, resolver: zodResolver(schema), mode: 'onChange' });
  const message = useWatch({ control: form.control, name: 'message' });
  const { isDirty, isValid } = form.formState;

  const { mutate, isPending } = useContactMutation({
    onError: () =>
      Toast.show({
        type: 'error',
        text1: 'Your message could not be sent',
        text2: 'It is still here. Please try again when you are online.',
      }),
  });
  const send = form.handleSubmit(({ message: comment }) => {
    mutate(
      { school_id: schoolData.INUN_ID, comment },
      {
        onSuccess: () => {
          // who has gone on meanwhile isn't called back
          if (!navigation.isFocused()) return;
          router.replace({ pathname: '/school/[id]/contact/success', params: { id: String(schoolData.INUN_ID) } });
        },
      },
    );
  });

  return (
    <ToolPage title="Contact Novari">
      <View style={styles.intro}>
        <NovariText role="heading" type="body" size="lg" weight="bold">
          Got questions?
        </NovariText>
        <ElementRegularBodyGrey>
          Ask us anything and we'll try to find and answer or get you in touch with someone from the school!
        </ElementRegularBodyGrey>
      </View>
      <FormProvider {...form}>
        <NovariInputV2Controlled
          name="message"
          label="Your message"
          placeholder="Type here"
          multiline
          maxLength={MAX_LENGTH}
          customHint
          inputContainerStyle={styles.field}
        />
      </FormProvider>
      <NovariText type="body" size="sm" weight="bold" style={styles.counter}>
        {`${message.length} / ${MAX_LENGTH} characters`}
      </NovariText>
      <NovariButton
        type="primary"
        size="xl"
        title={isPending ? 'Sending...' : 'Send'}
        IconLeading={IconIndex.v2.Navigation}
        disabled={!isDirty || !isValid || isPending}
        onPress={() => send()}
      />
    </ToolPage>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  intro: { gap: spacing.xxs, paddingBottom: spacing.sm },
  field: { height: 180, alignItems: 'flex-start' },
  counter: { color: colors.neutrals[600] },
}));
