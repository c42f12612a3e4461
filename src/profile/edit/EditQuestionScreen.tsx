/*
 * Lets a student answer one onboarding question again, outside the questionnaire. The address
 * names the question, and until the profile is ready a waiting page stands in its place. Once
 * shown, the question sends its header settings up through `setHeader` and its answer through
 * `handleNext`, which saves first and leaves the page afterwards.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useIsLater } from '@/core/utils/useIsLater';
import { SettingsBackArrow } from '@/design/buttons/SettingsBackArrow';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import { OnboardingQuestionRenderer } from '@/onboarding/flow/OnboardingQuestionRenderer';
import type { QuestionId } from '@/onboarding/flow/questionFlow';
import { UpToDate } from '@/onboarding/flow/UpToDate';
import { OnboardingHeader } from '@/onboarding/header/OnboardingHeader';
import { useOnboardingMatchRate } from '@/onboarding/matchRate';
import type { OnboardingHeaderConfig } from '@/onboarding/questions/OnboardingQuestionProps';
import { useIsProfileReady } from '@/onboarding/useIsProfileReady';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import { useReactiveProfile } from '@/onboarding/useReactiveProfile';

/** Before the student is told why nothing comes (ms). */
const PATIENCE = 10_000;

/**
 * A page opened straight from a link has no history; replacing it keeps it from staying behind the
 * list.
 */
const goBack = () => (router.canGoBack() ? router.back() : router.replace('/profile/edit'));

/** One question of the questionnaire by itself. */
export function EditQuestionScreen() {
  const questionId = useLocalSearchParams<{ questionId: string }>().questionId as QuestionId;
  // Hidden until the question itself asks for something else through `setHeader`.
  const [header, setHeader] = useState<OnboardingHeaderConfig>({ mode: 'hidden' });
  const { saveAnswer } = useOnboardingAnswer();
  const matchRate = useOnboardingMatchRate(questionId, useReactiveProfile());
  // This return has to stay below the other hooks: React needs the same hooks in the same order on
  // each render, also on the one where the profile becomes ready.
  if (!useIsProfileReady()) return <AnswersAwaited />;
  return (
    <View style={styles.page}>
      <OnboardingHeader onBackPress={goBack} tikoConfig={header} matchRate={matchRate} />
      <UpToDate>
        <OnboardingQuestionRenderer
          questionId={questionId}
          isEditing
          setHeader={setHeader}
          handleNext={async (questionKey, answer, options) => {
            // a failure is said in a toast; the list then shows the old answer
            await saveAnswer(questionKey, answer, options);
            // Reached only when `saveAnswer` has resolved, so the question stays open while the
            // save is running.
            goBack();
          }}
        />
      </UpToDate>
    </View>
  );
}

/** A question that opened without the earlier answers would write over them. */
function AnswersAwaited() {
  // The message joins the spinner instead of replacing it, since the answers can still arrive and
  // the question then takes over.
  const isLate = useIsLater(PATIENCE);
  return (
    <View style={[styles.page, styles.awaited]}>
      <SettingsBackArrow customOnPress={goBack} />
      <LottieSpinner />
      {isLate && (
        <NovariText type="body" size="md" weight="medium" style={styles.late}>
          Your answers are still on their way to this device. Please check your connection.
        </NovariText>
      )}
    </View>
  );
}

/**
 * `awaited` adds the top inset itself, as the waiting page has no OnboardingHeader above it.
 */
const styles = StyleSheet.create(({ colors, spacing }, { insets }) => ({
  page: { flexGrow: 1, flexShrink: 1, flexBasis: 0, backgroundColor: colors.brand.white },
  awaited: { paddingTop: insets.top + spacing.xs, paddingHorizontal: spacing.sm },
  late: { flexGrow: 1, textAlign: 'center' },
}));
