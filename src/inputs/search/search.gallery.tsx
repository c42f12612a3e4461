/*
 * Shows the search field in two forms that share one text, so typing in one fills the other. The
 * return key copies the text to `submitted`, which is displayed below.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { NovariSearch } from './NovariSearch';

function Gallery() {
  const [text, setText] = useState('');
  const [submitted, setSubmitted] = useState('');
  const search = {
    searchText: text,
    setSearchText: setText,
    onSubmitEditing: setSubmitted,
    placeholder: 'Search for a school or major...',
    // The field leaves the emptying to its owner; resetting only the text would keep the last term
    // on display.
    onClearPress: () => {
      setText('');
      setSubmitted('');
    },
  };
  // The length must exceed `minLength`: with 2, "la" is not submitted but "lak" is.
  return (
    <View style={styles.list}>
      <NovariSearch {...search} label="School" hint="From three letters on" minLength={2} />
      <NovariSearch {...search} loading />
      <NovariText type="body" size="sm" weight="regular">
        Searched for: {submitted}
      </NovariText>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({ list: { gap: theme.spacing.sm } }));

export default { title: 'Search field', Gallery };
