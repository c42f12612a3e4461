/*
 * Lets one step through the onboarding header's states by hand, to see how it moves from one to
 * the next. The same header stays mounted throughout, so each press plays the real transitions.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import type { OnboardingHeaderConfig } from '../questions/OnboardingQuestionProps';
import { OnboardingHeader } from './OnboardingHeader';

/**
 * The order matters for what can be seen: the badge leaves at 20 and comes back counting up from
 * nothing to 78, and the hidden state closes the whole strip.
 */
const states: readonly { config: OnboardingHeaderConfig; matchRate: number }[] = [
  {
    config: { mode: 'tiko-with-match', bubble: { title: 'Where are you based?', subtitle: 'This helps us.' } },
    matchRate: 15,
  },
  { config: { mode: 'tiko', bubble: { subtitle: 'Most students start in 11th grade.' } }, matchRate: 20 },
  {
    config: { mode: 'tiko-with-match', bubble: { title: 'A title that is long enough to need a second line' } },
    matchRate: 78,
  },
  { config: { mode: 'hidden' }, matchRate: 0 },
];

function Gallery() {
  const [index, setIndex] = useState(0);
  // The index stays within the list, as the remainder wraps 3 back to 0; the fallback only
  // satisfies the type of an indexed read.
  const { config, matchRate } = states[index] ?? { config: { mode: 'hidden' }, matchRate: 0 };
  return (
    <View style={styles.list}>
      <OnboardingHeader tikoConfig={config} matchRate={matchRate} onBackPress={() => setIndex(0)} />
      <NovariButton type="primary" title="Next header" onPress={() => setIndex((index + 1) % states.length)} />
    </View>
  );
}

const styles = StyleSheet.create((theme) => ({ list: { gap: theme.spacing.md } }));

export default { title: 'Onboarding header', Gallery };
