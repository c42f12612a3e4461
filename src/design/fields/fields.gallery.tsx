/*
 * Shows the text, form and date fields in their variants as one section of the gallery page. The
 * fields outside the form share one text state and the date pickers share one date, so a change in
 * one appears in its siblings. The two fields in the form find it through `FormProvider` and keep
 * their values there, apart from that shared state.
 */
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { FixedField } from './FixedField';
import { NovariDatePicker } from './NovariDatePicker';
import { NovariInputV2 } from './NovariInputV2';
import { NovariInputV2Controlled } from './NovariInputV2Controlled';
import { SettingsHeader } from './SettingsHeader';

function Gallery() {
  const [text, setText] = useState('');
  // Undefined at first, so the pickers also show how they look without a date.
  const [date, setDate] = useState<Date>();
  // Each name given to a field inside the provider has its default here; the fixed field has no
  // other source for its number in this gallery.
  const form = useForm({ defaultValues: { email: '', phone: '(219)-555-0114' } });
  // Spread first in each field below, so a prop written after it wins, as the placeholder "With
  // icons" does.
  const field = { value: text, setValue: setText, placeholder: 'Type here' };

  return (
    <View style={styles.list}>
      <SettingsHeader imageSrc={ThiingsIndex.toolbox} title="Settings header" subtitle="With a line below" />
      <NovariInputV2 {...field} label="Field" hint="Help for the field" icon />
      <NovariInputV2 {...field} label="With an error" hint="Something is wrong" status="error" icon />
      <NovariInputV2 {...field} label="With success" hint="All is well" status="success" icon />
      <NovariInputV2 {...field} label="Disabled" hint="Not now" disabled icon />
      <NovariInputV2
        {...field}
        IconLeading={IconIndex.v2.Search}
        placeholder="With icons"
        IconTrailing={IconIndex.v2.Close}
      />
      <NovariInputV2 {...field} label="Several lines" multiline numberOfLines={3} />
      <View style={styles.place}>
        <NovariInputV2
          {...field}
          label="Fills its place"
          multiline
          containerStyle={styles.filling}
          inputContainerStyle={styles.filling}
        />
      </View>
      <FormProvider {...form}>
        <NovariInputV2Controlled name="email" label="In a form" placeholder="name@example.com" />
        <FixedField name="phone" label="Fixed, in a form" />
        <NovariButton
          type="primary"
          size="lg"
          title="Check the form"
          onPress={() => {
            // A press sets or clears the error by hand, without submitting. The default '' holds
            // no "@", so a first press on the untouched form shows the message and asks for focus
            // on the field; "a@b" clears it.
            if (form.getValues('email').includes('@')) form.clearErrors();
            else form.setError('email', { message: 'Enter an email address' }, { shouldFocus: true });
          }}
        />
      </FormProvider>
      <NovariDatePicker label="Date" value={date} onChange={setDate} hint="Any day" />
      <NovariDatePicker label="Date with an error" value={date} onChange={setDate} hint="Choose a day" error />
      <NovariDatePicker label="Disabled date" value={date} onChange={setDate} disabled />
    </View>
  );
}

/**
 * `filling` has an effect only inside a parent of known height, which `place` provides.
 */
const styles = StyleSheet.create((theme) => ({
  list: { gap: theme.spacing.sm },
  place: { height: 180 },
  filling: { flex: 1 },
}));

/**
 * The gallery screen reads this default export: it filters and sorts by `title` and also uses it
 * as the React key, so no two sections may share one.
 */
export default { title: 'Fields', Gallery };
