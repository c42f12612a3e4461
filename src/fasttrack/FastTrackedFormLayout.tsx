import { Stack, useSegments } from 'expo-router';
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { getFastTrackStep } from '@/services/fasttrack/getFastTrackStep';
import { useFastTrackFormStore } from './useFastTrackFormStore';
import { useFastTrackPages } from './useFastTrackPages';

/** How many steps are done when a page opens. Those after the decision have no bar. */
const doneSteps: Record<string, number> = {
  'fast-tracked-form': 0,
  'opt-in': 0,
  name: 1,
  gpa: 2,
  'high-school': 3,
  program: 4,
  'high-school-years': 5,
  contact: 6,
};
const TOTAL_STEPS = 7;

/** The pages of the fast track over a bar that shows how far the student is. */
export function FastTrackedFormLayout() {
  const page = useSegments().at(-1) ?? '';
  const isSent = useFastTrackFormStore((store) => store.isSent);
  const step = doneSteps[page];

  // a school decides once: whoever comes back to a question, by a link or backwards, is led on to its answer
  const { userFastTrackData } = useSchoolData({ schoolDataGuaranteed: true });
  const decidedPage = getFastTrackStep(userFastTrackData);
  const isAskedAgain = step !== undefined && !isSent && decidedPage !== undefined;
  const pages = useFastTrackPages();
  useEffect(() => {
    // the last question says so when it comes back from behind another page, a moment before this
    if (isAskedAgain && !useFastTrackFormStore.getState().isSent) pages.replace(decidedPage);
  }, [isAskedAgain, decidedPage, pages]);
  return (
    <View style={styles.screen}>
      <Stack screenOptions={{ headerShown: false, gestureEnabled: false }} />
      {step !== undefined && <StepBar step={isSent ? TOTAL_STEPS : step} />}
    </View>
  );
}

function StepBar({ step }: { step: number }) {
  return (
    <View
      role="progressbar"
      aria-label="Fast track"
      aria-valuemin={0}
      aria-valuemax={TOTAL_STEPS}
      aria-valuenow={step}
      style={styles.track}
    >
      <Animated.View
        style={[bar, cssTransition('width', { width: `${(step / TOTAL_STEPS) * 100}%` }, { duration: 300 })]}
      />
    </View>
  );
}

export const STEP_BAR_HEIGHT = 8;

// an animated view in a browser takes plain styles only
const bar = { height: '100%', borderRadius: 4, backgroundColor: lightTheme.colors.brand.lightPurple } as const;

const styles = StyleSheet.create(({ colors }) => ({
  screen: { flex: 1 },
  track: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: STEP_BAR_HEIGHT,
    backgroundColor: `${colors.brand.lightPurple}1A`,
  },
}));
