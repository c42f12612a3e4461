/*
 * A gallery page for the buttons that animate with the press, the older Button, the back arrow and
 * the switch. The buttons raise one shared counter, while the switch has a state of its own.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { Button } from './Button';
import { NovariPressButton } from './NovariPressButton';
import { PressToScale } from './PressToScale';
import { SettingsBackArrow } from './SettingsBackArrow';
import { Switch } from './Switch';

function Gallery() {
  const [presses, setPresses] = useState(0);
  // The switch is controlled: it shows this value and reports a change through the setter, so
  // without the state it would have nothing to move it.
  const [isOn, setIsOn] = useState(true);
  // Uses the updater form so that quick presses aren't lost between two renders.
  const press = () => setPresses((count) => count + 1);

  // The 'own colours' example passes just the two pressed colours, which shows that custom styling
  // may be partial. Of the older buttons at the end, 'Loading' and 'Disabled' get the handler as
  // well but must leave the counter alone, since Button turns its Pressable off in both cases.
  // Small and large, filled and outlined stand next to each other for comparison.
  return (
    <View style={styles.list}>
      <NovariText type="body" size="sm" weight="regular">
        Pressed {presses} times
      </NovariText>
      <NovariPressButton type="primary" size="lg" title="Press: primary" onPress={press} />
      {(['color', 'gray', 'transparent', 'brand-gradient'] as const).map((color) => (
        <NovariPressButton
          key={color}
          type="secondary"
          color={color}
          size="xl"
          title={`Press: ${color}`}
          IconLeading={IconIndex.v2.Bookmark}
          onPress={press}
        />
      ))}
      <NovariPressButton
        type="primary"
        size="lg"
        title="Press: own colours"
        IconTrailing={IconIndex.v2.ArrowRight}
        customStyling={{ backgroundColorActive: '#FFB68D', textColorActive: '#232323' }}
        onPress={press}
      />
      <NovariPressButton type="primary" size="lg" title="Press: disabled" disabled onPress={press} />
      <PressToScale onPress={press} style={styles.tile}>
        <NovariText type="body" size="md" weight="medium">
          Press to scale
        </NovariText>
      </PressToScale>
      <SettingsBackArrow customOnPress={press} />
      <Switch aria-label="Reminders" value={isOn} onValueChange={setIsOn} />
      <Button type="primary" title="Older button" onPress={press} />
      <Button type="primary" title="Outline" outline Icon={IconIndex.v2.ArrowRight} onPress={press} />
      <Button type="green" title="Small" size="sm" onPress={press} />
      <Button type="primary" title="Loading" loading onPress={press} />
      <Button type="primary" title="Disabled" disabled onPress={press} />
    </View>
  );
}

/**
 * The tile brings its own padding and background because PressToScale is given bare text here,
 * with no button look around it.
 */
const styles = StyleSheet.create((theme) => ({
  list: { gap: theme.spacing.xs },
  tile: {
    padding: theme.spacing.md,
    borderRadius: theme.radius.lg,
    alignItems: 'center',
    backgroundColor: theme.colors.orange[200],
  },
}));

export default { title: 'Buttons: press animation, older button, switch', Gallery };
