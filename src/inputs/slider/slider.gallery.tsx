/*
 * Shows the sliders with state of their own, to be tried by hand. The first image slider writes
 * each step it reports into a list below it, so a missing or doubled report can be seen. The
 * second has a single step, and the distance slider starts between two of its steps.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariText } from '@/design/text/NovariText';
import { NovariImageSlider } from './NovariImageSlider';
import { NovariSlider } from './NovariSlider';

const steps = [
  { thumbImage: ThiingsIndex.binoculars, label: "I haven't started" },
  { thumbImage: ThiingsIndex.magnifyingGlass, label: 'I have looked around' },
  { thumbImage: ThiingsIndex.trailMap, label: 'I have a few favorites' },
  { thumbImage: ThiingsIndex.jobApplicationForm, label: 'I am applying' },
  { thumbImage: ThiingsIndex.academicTerm, label: 'I know where I go' },
];

function Gallery() {
  const [value, setValue] = useState(0);
  // 60 / 25 is 2.4, so the thumb starts between two steps: the right key leads to 75 and the left
  // one to 50.
  const [miles, setMiles] = useState(60);
  const [reports, setReports] = useState<number[]>([]);
  return (
    <View style={styles.list}>
      <NovariImageSlider
        aria-label="How far are you?"
        steps={steps}
        value={value}
        onValueChange={(step) => {
          setValue(step);
          // The updater form keeps both steps when two reports arrive before the next render.
          setReports((before) => [...before, step]);
        }}
      />
      <NovariText type="body" size="sm" weight="regular">
        Reported: {reports.join(', ')}
      </NovariText>
      <NovariImageSlider aria-label="One step" steps={steps.slice(0, 1)} value={0} onValueChange={() => {}} />
      <NovariSlider aria-label="Distance" max={250} step={25} value={miles} onValueChange={setMiles} />
      <NovariText type="body" size="sm" weight="regular">{`${miles} miles`}</NovariText>
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({ list: { gap: theme.spacing.md, paddingTop: theme.spacing.sm } }));

export default { title: 'Sliders', Gallery };
