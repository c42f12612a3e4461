/*
 * Asks for the graduation year with a wheel and hands it over. The question, its years and the
 * preset year are worked out once from the user type and the stored year; after that only the
 * chosen year changes. The wheel reports it through setChosen, and until then the preset year
 * stands in for it. The shared header is hidden, so the page draws its own title and, while
 * editing, its own back button.
 */
import { useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { lightTheme } from '@/design/theme/lightTheme';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { OnboardingQuestionHeader } from '../parts/OnboardingQuestionHeader';
import { QuestionButton } from '../parts/QuestionButton';
import { ColumnQuestion } from '../parts/QuestionPage';
import { useHandOver } from '../parts/useHandOver';
import { getGraduationQuestion } from './graduationYears';
import { YearWheel } from './YearWheel';

export function OqGraduate({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const router = useRouter();
  const { getProfile } = useOnboardingAnswer();
  // The initializer runs on the first render only, so the years don't shift under the wheel while
  // the page is open.
  const [question] = useState(() => {
    const { user_type_selection, graduation_year } = getProfile();
    return getGraduationQuestion(user_type_selection, graduation_year);
  });
  const [chosen, setChosen] = useState<number>();
  const year = chosen ?? question.year;
  // isChosen keeps a preset year apart from one that the student settled on. Settling on the
  // preset year itself also counts, since chosen is then no longer undefined.
  const handOver = useHandOver(
    'OqGraduate',
    { handleNext },
    { questionKey: 'graduation_year', answer: year, isChosen: chosen !== undefined },
  );
  useEffect(() => setHeader({ mode: 'hidden' }), [setHeader]);

  return (
    <ColumnQuestion>
      {isEditing && (
        <Pressable role="button" aria-label="Back" hitSlop={12} onPress={() => router.back()} style={styles.back}>
          <IconIndex.v2.ChevronLeft color={lightTheme.colors.neutrals[900]} />
        </Pressable>
      )}
      <OnboardingQuestionHeader title={question.title} subtitle={question.subtitle} />
      <YearWheel years={question.years} year={year} onChange={setChosen} aria-label={question.title} />
      <QuestionButton isEditing={isEditing} onPress={() => void handOver()} />
    </ColumnQuestion>
  );
}

const styles = StyleSheet.create({ back: { alignSelf: 'flex-start' } });
