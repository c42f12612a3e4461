import { useEffect, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import '@/inputs/spaceBar';
import { useOnboardingAnswer } from '../useOnboardingAnswer';
import type { OnboardingQuestionProps } from './OnboardingQuestionProps';
import { OnboardingQuestionHeader } from './parts/OnboardingQuestionHeader';
import { ColumnQuestion } from './parts/QuestionPage';
import { useHandOver } from './parts/useHandOver';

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
  const [selected, setSelected] = useState<string | undefined>(() => getProfile().user_type_selection);
  const handOver = useHandOver('OqUserType', { handleNext });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isAnswered = useRef(false);

  useEffect(() => {
    setHeader({ mode: 'hidden' });
    return () => clearTimeout(timer.current);
  }, [setHeader]);

  // only the card that was tapped last counts
  const choose = (value: string) => {
    if (isAnswered.current) return;
    setSelected(value);
    clearTimeout(timer.current);
    timer.current = setTimeout(async () => {
      isAnswered.current = true;
      await handOver({ questionKey: 'user_type_selection', answer: value });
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
  disabled?: boolean;
};

function Item({ title, subtitle, icon, selected, onPress, disabled = false }: ItemProps) {
  const [isPressed, setIsPressed] = useState(false);
  const look = {
    borderColor: selected ? lightTheme.colors.brand.boldPurple : 'transparent',
    opacity: disabled && !selected ? 0.5 : 1,
  };

  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={`${title}, ${subtitle}`}
      disabled={disabled}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      <Animated.View
        style={cssTransition(
          'transform',
          { transform: [{ scale: isPressed ? 0.98 : 1 }] },
          { duration: 250, easing: 'ease-in-out' },
        )}
      >
        <Animated.View
          style={[card, cssTransition(['borderColor', 'opacity'], look, { duration: 150, easing: 'ease-in-out' })]}
        >
          <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={styles.picture} />
          <View style={styles.texts}>
            <NovariText type="body" size="lg" weight="bold">
              {title}
            </NovariText>
            <NovariText type="body" size="sm" weight="regular" color={lightTheme.colors.neutrals[500]}>
              {subtitle}
            </NovariText>
          </View>
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}

const card = {
  ...shadowStyle,
  flexDirection: 'row',
  alignItems: 'center',
  gap: lightTheme.spacing.sm,
  width: '100%',
  paddingVertical: lightTheme.spacing.sm,
  paddingHorizontal: lightTheme.spacing.sm,
  borderWidth: 1.5,
  borderRadius: lightTheme.radius.lg,
  backgroundColor: lightTheme.colors.brand.white,
} as const;

const styles = StyleSheet.create(({ spacing }) => ({
  cards: { gap: spacing.sm },
  picture: { width: 48, height: 48 },
  texts: { flex: 1 },
}));
