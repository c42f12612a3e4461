/*
 * Shows the autocomplete field in both layouts, one that pushes the following content down and one
 * that floats over it. The two fields share a single choice, so picking or clearing in one changes
 * the other and the text below them.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { type AutocompleteEntry, NovariAutocomplete } from './NovariAutocomplete';

/**
 * The title doubles as the id, so titles have to stay unique: the id keys a row and decides which
 * one is marked.
 */
const fruits = ['Apple', 'Apricot', 'Banana', 'Cherry', 'Grape', 'Grapefruit', 'Lemon'].map((title) => ({
  id: title,
  title,
}));

function Gallery() {
  const [selected, setSelected] = useState<AutocompleteEntry | undefined>(fruits[2]);
  const field = {
    entries: fruits,
    selected,
    onSelect: setSelected,
    onClear: () => setSelected(undefined),
    placeholder: 'Search for a fruit',
  };
  return (
    <View style={styles.list}>
      <NovariAutocomplete {...field} label="Suggestions move on what follows" />
      <NovariAutocomplete {...field} label="Suggestions lie over what follows" isFloating />
      <NovariText type="body" size="sm">{`Chosen: ${selected?.title ?? 'nothing'}`}</NovariText>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({ list: { gap: theme.spacing.md, minHeight: 480 } }));

export default { title: 'Autocomplete field', Gallery };
