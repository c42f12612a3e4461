/*
 * Asks who the user is and goes on without a button: a tap marks a card, waits for PAUSE and then
 * hands the value over. The marked card is state because it is drawn; the timer and the isAnswered
 * flag are refs, so that the delayed callback and later taps share their current values without a
 * render.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useOnboardingAnswer } from '../useOnboardingAnswer';
import type { OnboardingQuestionProps } from './OnboardingQuestionProps';
import { ChoiceCard } from './parts/ChoiceCard';
import { OnboardingQuestionHeader } from './parts/OnboardingQuestionHeader';
import { ColumnQuestion } from './parts/QuestionPage';
import { useHandOver } from './parts/useHandOver';

/**
 * Each value is both the stored answer and the key by which a stored answer finds its card again.
 * The icon names must exist in ThiingsIndex, which ItemProps checks.
 */
const USER_TYPES = [
  {
    value: 'hs_student',
    title: 'High School Student',
    subtitle: 'looking for colleges and career pathways',
    icon: 'academicTerm',
  },
  {
    value: 'parent_or_guardian',
    title: 'Parent / Guardian',
    subtitle: 'helping your child explore opportunities',
    icon: 'groupOfPeople',
  },
  { value: 'counselor', title: 'Counselor', subtitle: 'supporting Students', icon: 'jobApplicationForm' },
  {
    value: 'college_student',
    title: 'College Student',
    subtitle: 'looking to transfer of for job opportunities',
    icon: 'university',
  },
  {
    value: 'non_student',
    title: 'Non-Student',
    subtitle: 'exploring educational and job opportunities',
    icon: 'binoculars',
  },
] as const;

/** Long enough to see the choice before the page turns. */
const PAUSE = 300;

export function OqUserType({ handleNext, setHeader }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  // A stored choice only marks its card. It starts no timer, so the student has to tap even to
  // keep the same answer.
  const [selected, setSelected] = useState<string | undefined>(() => getProfile().user_type_selection);
  const handOver = useHandOver('OqUserType', { handleNext }, { questionKey: 'user_type_selection', answer: selected });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isAnswered = useRef(false);

  useEffect(() => {
    setHeader({ mode: 'hidden' });
    // Leaving during the pause cancels the hand-over, so a page that is gone does not answer. The
    // ref is read at cleanup, which finds the latest timer.
    return () => clearTimeout(timer.current);
  }, [setHeader]);

  // only the card that was tapped last counts
  const choose = (value: string) => {
    // Once the pause is over the answer is on its way, and a further tap must neither move the
    // mark nor start a second hand-over.
    if (isAnswered.current) return;
    setSelected(value);
    // With taps at 0 and 200 ms, the first timer is dropped and only the second card is handed
    // over, at about 500 ms.
    clearTimeout(timer.current);
    timer.current = setTimeout(async () => {
      isAnswered.current = true;
      // The value is passed explicitly because this handOver comes from the render before the tap,
      // where `selected` still was the earlier card.
      await handOver({ questionKey: 'user_type_selection', answer: value, isChosen: true });
      // Taps count again after the hand-over resolves, in case the page is still shown.
      isAnswered.current = false;
    }, PAUSE);
  };

  return (
    <ColumnQuestion>
      <OnboardingQuestionHeader title="I am a..." subtitle="Select the option that best describes you" />
      <View role="radiogroup" aria-label="I am a..." style={styles.cards}>
        {USER_TYPES.map(({ value, ...card }) => (
          <Item key={value} {...card} selected={value === selected} onPress={() => choose(value)} />
        ))}
      </View>
    </ColumnQuestion>
  );
}

type ItemProps = {
  title: string;
  subtitle: string;
  icon: keyof typeof ThiingsIndex;
  selected: boolean;
  onPress: () => void;
};

/**
 * The label joins both texts, as in "Counselor, supporting Students", so the card's name carries
 * the explanation too.
 */
const Item = ({ title, subtitle, icon, selected, onPress }: ItemProps) => (
  <ChoiceCard role="radio" label={`${title}, ${subtitle}`} selected={selected} onPress={onPress}>
    <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={styles.picture} />
    <View style={styles.texts}>
      <NovariText type="body" size="lg" weight="bold">
        {title}
      </NovariText>
      <NovariText type="body" size="sm" weight="regular" color={lightTheme.colors.neutrals[500]}>
        {subtitle}
      </NovariText>
    </View>
  </ChoiceCard>
);

const styles = StyleSheet.create(({ spacing }) => ({
  cards: { gap: spacing.sm },
  picture: { width: 48, height: 48 },
  texts: { flex: 1 },
}));
