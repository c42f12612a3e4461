/*
 * Lets the student tick help topics and write a question under each, then passes the result to the
 * next page of the contact flow. One react-hook-form instance holds ticks and texts, and the
 * schema from `whatYouNeed` judges them. `FormProvider` hands that form down, so the inputs and
 * counters find their fields by name. A valid submit first puts the questions into the shared
 * store and then navigates; a failed one may show a toast.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useRouter } from 'expo-router';
import { FormProvider, useController, useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariInputV2Controlled } from '@/design/fields/NovariInputV2Controlled';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
import { ConciergePage } from './ConciergePage';
import { SelectableV2 } from './SelectableV2';
import { useProviderContactStore } from './useProviderContactStore';
import {
  emptyForm,
  helpCategories,
  MAX_QUESTION_LENGTH,
  toQuestions,
  type WhatYouNeedForm,
  whatYouNeedFormSchema,
} from './whatYouNeed';

const { error, neutrals } = lightTheme.colors;

/** What the student wants to know of the provider. */
export function WhatYouNeedScreen() {
  const router = useRouter();
  const { provider_id } = useEmergingPathwayData().emergingPathway;
  const setQuestions = useProviderContactStore((store) => store.setQuestions);
  // Each question starts as an empty string, so its counter begins at 0 and the field has a value
  // before the first keystroke.
  const form = useForm<WhatYouNeedForm>({ defaultValues: emptyForm, resolver: zodResolver(whatYouNeedFormSchema) });
  // An untouched form is invalid, yet Continue stays enabled because `isDirty` and `isSubmitted`
  // are both false; pressing it then brings up the message about selecting something. Once "Other"
  // is ticked with no text, the form is dirty and invalid, and the button is disabled until the
  // question is filled in.
  const { isValid, isDirty, isSubmitted } = form.formState;
  const values = useWatch({ control: form.control });

  // Flips the tick as it stood in the latest render. The tick decides whether the input is mounted
  // at all, while the typed text has a field of its own.
  const toggle = (category: (typeof helpCategories)[number]) => {
    // `shouldValidate` refreshes the errors of the tick itself. The error for a missing question
    // sits on another field, so after a submit that field has to be triggered separately; before
    // the first submit a newly ticked topic shows no complaint.
    form.setValue(category.key, !values[category.key], { shouldDirty: true, shouldValidate: true });
    // its question is wanted now, or no longer
    if (isSubmitted) void form.trigger(category.question);
  };
  const goOn = form.handleSubmit(
    (filled) => {
      Toast.hide(); // it is about the last attempt
      setQuestions(toQuestions(filled));
      router.navigate({ pathname: '/institution/[id]/contact-form/confirm-contact', params: { id: provider_id } });
    },
    ({ root }) => {
      // `root` carries a message when no topic is ticked. Errors on a single question belong to
      // its field and raise no toast.
      if (root?.message) Toast.show({ type: 'error', text1: root.message });
    },
  );

  return (
    <FormProvider {...form}>
      <ConciergePage
        title="What do you need help with?"
        subtitle="Select all that apply"
        footer={
          <NovariButton
            type="primary"
            size="xl"
            fullWidth
            title="Continue"
            IconTrailing={IconIndex.v2.ArrowRight}
            disabled={!isValid && (isDirty || isSubmitted)}
            onPress={() => void goOn()}
          />
        }
      >
        {helpCategories.map((category) => (
          <View key={category.key} style={styles.category}>
            <SelectableV2
              text={category.name}
              selected={values[category.key] ?? false}
              onPress={() => toggle(category)}
            />
            {values[category.key] && (
              <>
                <NovariInputV2Controlled
                  name={category.question}
                  label={`Add detail to ${category.name}`}
                  placeholder="Type here...."
                  multiline
                  customHint
                  inputContainerStyle={styles.detail}
                />
                <Counter name={category.question} />
              </>
            )}
          </View>
        ))}
      </ConciergePage>
    </FormProvider>
  );
}

/**
 * Has to be rendered inside `FormProvider`, since `useController` gets no `control` here and takes
 * it from the context. The colour follows the field's error state, not the count.
 */
function Counter({ name }: { name: (typeof helpCategories)[number]['question'] }) {
  const { field, fieldState } = useController<WhatYouNeedForm>({ name });
  const color = fieldState.invalid ? error[700] : neutrals[600];
  return (
    <NovariText type="body" size="sm" weight="regular" color={color}>
      <NovariText type="body" size="sm" color={color} style={styles.count}>
        {String(field.value).length}
      </NovariText>
      {` / ${MAX_QUESTION_LENGTH} characters`}
    </NovariText>
  );
}

/**
 * The input grows with the system font but never shrinks below 85: a `fontScale` of 1.5 gives
 * 127.5, and 0.8 still gives 85.
 */
const styles = StyleSheet.create(({ spacing }, { fontScale }) => ({
  category: { gap: spacing.xs },
  detail: { height: 85 * Math.max(1, fontScale), alignItems: 'flex-start' },
  count: { fontFamily: FontIndex.DMSans.Bold_700 },
}));
