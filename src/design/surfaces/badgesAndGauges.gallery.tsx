/*
 * Shows badges, floating-picture buttons and gauges side by side in the states worth comparing.
 * One counter links the pressable samples: each is given the same handler, and the calendar badge
 * displays the total.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { ButtonWithFloatingThiing } from '@/design/buttons/ButtonWithFloatingThiing';
import { lightTheme } from '@/design/theme/lightTheme';
import { CircularGauge } from './CircularGauge';
import { NumberBadge } from './NumberBadge';
import { ThiingsBadge } from './ThiingsBadge';

const { success, warning, error, neutrals } = lightTheme.colors;

function Gallery() {
  const [presses, setPresses] = useState(0);
  // Adds to the latest count rather than the one from this render, so presses handled together are
  // each counted.
  const press = () => setPresses((count) => count + 1);
  // The disabled badge has the handler too, which shows that pressing it leaves the count alone.
  // The gauges cover both ends: at 0 just the track is drawn, at 100 the whole arc. In the first,
  // the radius is (140 - 10) / 2 = 65, the arc about 204 long, and 86% fills about 176 of it.
  return (
    <View style={styles.list}>
      <View style={styles.row}>
        <ThiingsBadge icon="mapPin" label="Maple Hills, NY" />
        <ThiingsBadge
          icon="calendar"
          label={`Pressed ${presses} times`}
          onPress={press}
          containerStyle={(pressed) => pressed && { opacity: 0.5 }}
        />
        <ThiingsBadge icon="school" label="Switched off" onPress={press} disabled />
        <NumberBadge>{7}</NumberBadge>
        <NumberBadge>{1250}</NumberBadge>
      </View>
      <ButtonWithFloatingThiing label="Common app" onPress={press} thiingSource={ThiingsIndex.stackOfPaper} />
      <ButtonWithFloatingThiing label="Without a picture" onPress={press} />
      <View style={styles.row}>
        <CircularGauge
          size={140}
          strokeWidth={10}
          percentage={86}
          tintColor={success[500]}
          backgroundColor={neutrals[200]}
        />
        <CircularGauge
          size={100}
          strokeWidth={8}
          percentage={45}
          tintColor={warning[500]}
          backgroundColor={neutrals[200]}
        />
        <CircularGauge
          size={52}
          strokeWidth={5}
          percentage={12}
          tintColor={error[500]}
          backgroundColor={neutrals[200]}
        />
        <CircularGauge
          size={52}
          strokeWidth={5}
          percentage={0}
          tintColor={error[500]}
          backgroundColor={neutrals[200]}
        />
        <CircularGauge
          size={52}
          strokeWidth={5}
          percentage={100}
          tintColor={success[500]}
          backgroundColor={neutrals[200]}
        />
      </View>
    </View>
  );
}

/**
 * `flex-end` sets samples of different heights on a common lower edge, and `flexWrap` moves them
 * to another line on a narrow screen.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  list: { gap: spacing.sm },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: spacing.xs },
}));

/**
 * Hands over the component itself, not a rendered element, so each place that mounts it starts
 * with its own count of 0.
 */
export default { title: 'Badges and gauges', Gallery };
