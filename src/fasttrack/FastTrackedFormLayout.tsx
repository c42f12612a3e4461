import { Stack, useIsFocused, useSegments } from 'expo-router';
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { FormStepBar } from '@/assistant/forms/FormStepBar';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { getFastTrackStep } from '@/services/fasttrack/getFastTrackStep';
import { useFastTrackFormStore } from './useFastTrackFormStore';
import { useReplaceForm } from './useReplaceForm';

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
  const segments: string[] = useSegments();
  const isSent = useFastTrackFormStore((store) => store.isSent);
  // another page may lie over the form, and end on the same word: "/contact"
  const step = segments.includes('fast-tracked-form') ? doneSteps[segments.at(-1) ?? ''] : undefined;
  return (
    <View style={styles.screen}>
      <Stack screenOptions={{ headerShown: false, gestureEnabled: false }} screenLayout={renderPage} />
      <FormStepBar step={step !== undefined && isSent ? TOTAL_STEPS : step} steps={TOTAL_STEPS} />
    </View>
  );
}

type PageProps = { route: { name: string }; children: ReactNode };
const renderPage = ({ route, children }: PageProps) => <AskedOnce route={route}>{children}</AskedOnce>;

/** A school decides once: whoever comes back to a question, by a link or backwards, is led on to its answer. */
function AskedOnce({ route, children }: PageProps) {
  const { userFastTrackData } = useSchoolData({ schoolDataGuaranteed: true });
  const decidedPage = getFastTrackStep(userFastTrackData);
  const isQuestion = route.name in doneSteps || route.name === 'index';
  const isAskedAgain = useIsFocused() && decidedPage !== undefined && isQuestion;
  const replaceForm = useReplaceForm();
  useEffect(() => {
    // not while the last question waits for that answer
    if (isAskedAgain && !useFastTrackFormStore.getState().isSent) replaceForm(decidedPage);
  }, [isAskedAgain, decidedPage, replaceForm]);
  // on a new device the answer may still be on its way
  return isQuestion && userFastTrackData === undefined ? <LottieSpinner /> : children;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
