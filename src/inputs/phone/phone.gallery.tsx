/*
 * Shows the phone field in three states: empty with its reported number below, prefilled with a
 * French number, and with an error and a tooltip. The first and the last field share one national
 * number, so typing in either changes the value of both.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { PhoneInput } from './PhoneInput';

function Gallery() {
  const [number, setNumber] = useState('');
  // Only the national part: the country comes from `defaultCountry`.
  const [stored, setStored] = useState('612345678');
  // The last field has no `onPhoneChanged`, so only the first one reports here.
  const [full, setFull] = useState('');
  return (
    <View style={styles.list}>
      <PhoneInput
        value={number}
        onChangeText={(_, nationalNumber) => setNumber(nationalNumber)}
        onPhoneChanged={({ fullPhoneNumber }) => setFull(fullPhoneNumber)}
      />
      <NovariText type="body" size="sm" weight="regular">
        Reported: {full}
      </NovariText>
      <PhoneInput
        value={stored}
        defaultCountry="FR"
        onChangeText={(_, nationalNumber) => setStored(nationalNumber)}
        showValidCheck
      />
      <PhoneInput
        value={number}
        onChangeText={(_, nationalNumber) => setNumber(nationalNumber)}
        hasError
        errorMessage="Please enter a valid phone number"
        tooltip={{ modalRef: { current: null }, title: 'Why we ask', body: 'Schools may call you.' }}
      />
    </View>
  );
}

/**
 * The negative margin cancels the padding at the sides: the background reaches further out while
 * the fields keep their place.
 */
const styles = StyleSheet.create((theme) => ({
  list: {
    gap: theme.spacing.sm,
    padding: theme.spacing.sm,
    marginHorizontal: -theme.spacing.sm,
    backgroundColor: theme.colors.brand.lightBlue,
  },
}));

export default { title: 'Phone number', Gallery };
