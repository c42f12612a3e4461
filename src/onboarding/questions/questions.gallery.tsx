/*
 * Shows the parts of the questions with sample data, each in one or more of its states, and a
 * whole question at the end. Local state stands behind the inputs, so they can be tried without a
 * profile or a questionnaire.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { OqOnboardingComplete } from './OqOnboardingComplete';
import { MedalGroup } from './parts/MedalGroup';
import { NumberBox } from './parts/NumberBox';
import { OnboardingCheckBox } from './parts/OnboardingCheckBox';
import { OnboardingQuestionHeader } from './parts/OnboardingQuestionHeader';

/**
 * `as const` keeps the icon names as literals; otherwise `icon` would be any string.
 */
const medals = [
  { id: 'art', title: 'Art', icon: 'artWorkshop' },
  { id: 'business', title: 'Business', icon: 'briefcase' },
  { id: 'health', title: 'Health Sciences', icon: 'healthSciences' },
] as const;

function Gallery() {
  const [isOn, setIsOn] = useState(false);
  const [chosen, setChosen] = useState<string[]>(['art']);
  // Shared by both number boxes. The second has a fixed value, so its error stays in view whatever
  // is typed.
  const [score, setScore] = useState('');
  const card = { title: 'Jobs', subtitle: 'Explore employment opportunities', icon: 'briefcase' } as const;
  return (
    <View style={styles.list}>
      <OnboardingQuestionHeader title="A question" subtitle="With a second line" />
      <OnboardingCheckBox {...card} selected={isOn} onPress={() => setIsOn(!isOn)} />
      <OnboardingCheckBox {...card} selected locked onPress={() => setIsOn(!isOn)} />
      <MedalGroup options={medals} chosen={chosen} onChange={setChosen} />
      <NumberBox aria-label="A score" placeholder="0" value={score} onChangeText={setScore} hint="Any number" />
      <NumberBox aria-label="A wrong score" value="4.5" onChangeText={setScore} error="Enter a value between 0 and 4" />
      <View style={styles.page}>
        <OqOnboardingComplete handleNext={async () => {}} setHeader={ignore} />
      </View>
    </View>
  );
}

/**
 * Made once, outside the component, so an effect that depends on `setHeader` doesn't run again
 * with each render of the gallery.
 */
const ignore = () => {};

/**
 * The whole question gets a fixed height, as it stands in a list here and not on a screen of its
 * own.
 */
const styles = StyleSheet.create((theme) => ({ list: { gap: theme.spacing.md }, page: { height: 720 } }));

export default { title: 'Onboarding questions', Gallery };
