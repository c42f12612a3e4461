/*
 * Lines up two kinds of tick box in their various states, among them an error, disabled, read-only
 * and a radio mark. They share one boolean, so pressing an active one flips the whole column and
 * also shows how the disabled and read-only ones look when ticked.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { CheckBox } from './CheckBox';
import { NovariCheckbox } from './NovariCheckbox';

/**
 * Having links, this label stays open to a screen reader, unlike "Not now", which is read as the
 * name of its box alone.
 */
const terms = 'I accept the [terms](https://novari.test/terms) and the [privacy policy](https://novari.test/privacy).';

function Gallery() {
  const [isOn, setOn] = useState(false);
  return (
    <View style={styles.list}>
      <NovariCheckbox label="Don't ask me again" selected={isOn} onChange={setOn} />
      <NovariCheckbox label={terms} selected={isOn} onChange={setOn} hint="You can read them at any time" />
      <NovariCheckbox
        label={`A **bold** word, and a label that goes on for long enough to need a second line. ${terms}`}
        selected={isOn}
        onChange={setOn}
        error
        hint="Please accept the terms"
      />
      <NovariCheckbox label="Not now" selected={isOn} onChange={setOn} disabled hint="Switched off" />
      <CheckBox text="Include in PDF" selected={isOn} setSelected={setOn} />
      <CheckBox text="As a radio mark" type="radio" selected={isOn} setSelected={setOn} />
      <CheckBox text="Read only" selected={isOn} setSelected={setOn} readOnly />
      <CheckBox aria-label="Without a text" selected={isOn} setSelected={setOn} />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({ list: { gap: theme.spacing.sm } }));

export default { title: 'Checkboxes', Gallery };
