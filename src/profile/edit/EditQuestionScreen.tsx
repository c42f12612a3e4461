import { router, useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { OnboardingQuestionRenderer } from '@/onboarding/flow/OnboardingQuestionRenderer';
import type { QuestionId } from '@/onboarding/flow/questionFlow';
import { UpToDate } from '@/onboarding/flow/UpToDate';
import { OnboardingHeader } from '@/onboarding/header/OnboardingHeader';
import { useOnboardingMatchRate } from '@/onboarding/matchRate';
import type { OnboardingHeaderConfig } from '@/onboarding/questions/OnboardingQuestionProps';
import { useIsProfileReady } from '@/onboarding/useIsProfileReady';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import { useReactiveProfile } from '@/onboarding/useReactiveProfile';

const goBack = () => (router.canGoBack() ? router.back() : router.replace('/profile/edit'));

/** One question of the questionnaire by itself. */
export function EditQuestionScreen() {
  const questionId = useLocalSearchParams<{ questionId: string }>().questionId as QuestionId;
  const [header, setHeader] = useState<OnboardingHeaderConfig>({ mode: 'hidden' });
  const { saveAnswer } = useOnboardingAnswer();
  const matchRate = useOnboardingMatchRate(questionId, useReactiveProfile());
  if (!useIsProfileReady()) return <View style={styles.page} />;
  return (
    <View style={styles.page}>
      <OnboardingHeader onBackPress={goBack} tikoConfig={header} matchRate={matchRate} />
      <UpToDate>
        <OnboardingQuestionRenderer
          questionId={questionId}
          isEditing
          setHeader={setHeader}
          handleNext={async (questionKey, answer) => {
            // a failure is said in a toast; the list then shows the old answer
            await saveAnswer(questionKey, answer);
            goBack();
          }}
        />
      </UpToDate>
    </View>
  );
}

const styles = StyleSheet.create(({ colors }) => ({
  page: { flexGrow: 1, flexShrink: 1, flexBasis: 0, backgroundColor: colors.brand.white },
}));
