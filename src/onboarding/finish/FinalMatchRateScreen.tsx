/*
 * Ends the questionnaire in two steps, first the match rate and then a short wait, before moving
 * on to the notification preferences. `Finish` mounts only when the questionnaire is ready and the
 * database is open, because it reads the profile at mount. Its `step` goes from `reveal` through
 * `completing` to `fetching`, and skips `completing` when the profile already says that the
 * questionnaire was finished.
 */
import { useRouter } from 'expo-router';
import { useContext, useRef, useState } from 'react';
import { View } from 'react-native';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { AuthContext } from '@/core/session/AuthContext';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { ONBOARDING_QUESTIONS } from '@/services/onboarding/ONBOARDING_QUESTIONS';
import { useProfileSnapshot } from '@/services/onboarding/useProfileSnapshot';
import { useOnboardingMatchRate } from '../matchRate';
import { useIsQuestionnaireReady } from '../useIsProfileReady';
import { useOnboardingAnswer } from '../useOnboardingAnswer';
import { setBrazeAttributes } from './brazeAttributes';
import { FirstStepScreen } from './FirstStepScreen';
import { SecondStepScreen } from './SecondStepScreen';

/** The end of the questionnaire: what it was good for, and the wait for the first matches. */
export function FinalMatchRateScreen() {
  const isReady = useIsQuestionnaireReady();
  // unlike an answer, the end of the questionnaire needs the database
  const isDatabaseOpen = useProfileSnapshot(({ getProfile }) => Boolean(getProfile?.()));
  return <View style={page}>{isReady && isDatabaseOpen ? <Finish /> : <LottieSpinner />}</View>;
}

function Finish() {
  const router = useRouter();
  const { user } = useContext(AuthContext);
  const { getProfile, completeOnboarding } = useOnboardingAnswer();
  // `getProfile` is passed as the initializer, so it is read at mount and not again on later
  // renders. The match rate and the marketing attributes work from the same object.
  const [profile] = useState(getProfile);
  const matchRate = useOnboardingMatchRate('identification', profile);
  const [step, setStep] = useState<'reveal' | 'completing' | 'fetching'>('reveal');
  // A ref changes at once, whereas `step` is only new after the next render. A second press in
  // between would still see `reveal` and complete the questionnaire twice.
  const hasBegun = useRef(false);

  const complete = async () => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    // she has been here before, and went back while her matches were fetched: they are asked for once
    if (profile[ONBOARDING_QUESTIONS.FINISH] === true) return setStep('fetching');
    setStep('completing');
    await completeOnboarding();
    // Each marketing call has its own `try`, so a failure of one doesn't keep back the other.
    // Neither may stop the way to `setStep('fetching')`: the button is disabled by now and
    // `hasBegun` is set, so the student would be stuck on this page.
    try {
      setBrazeAttributes(profile);
    } catch (error) {
      console.error('[FinalMatchRateScreen] Braze attributes failed:', error);
    }
    try {
      const id = user?.session.user.id;
      if (id) BrazeCustomEvents.onboardingCompleted(id);
    } catch (error) {
      console.error('[FinalMatchRateScreen] Braze OnboardingCompleted failed:', error);
    }
    setStep('fetching');
  };

  // `reveal` and `completing` share one `FirstStepScreen`, which stays mounted and only disables
  // its button. `replace` takes this page out of the history, so going back from the next one
  // doesn't lead here.
  return step === 'fetching' ? (
    <SecondStepScreen onContinue={() => router.replace('/onboarding/notification-preferences')} />
  ) : (
    <FirstStepScreen matchRate={matchRate} isBusy={step === 'completing'} onContinue={() => void complete()} />
  );
}

const page = { flex: 1, backgroundColor: '#fff' };
