/*
 * Lays out one question: icon, title, a line for a message, and the input that fits the kind of
 * question. `QuestionInput` picks that input by the `__typename` of the question's component and
 * passes on the answer props untouched, so this view never holds the answer itself. Its own state
 * covers only the icon and the fading message, and it isn't cleared for another question: callers
 * mount the view anew with a `key`.
 */
import { type ComponentRef, type Ref, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { CHECK_IN_QUESTION_TYPE_MAP, type CheckInQuestionEntry } from '../sets/CheckInSet';
import type { AnswerInputProps } from './answerInput';
import { CheckInDropdown } from './CheckInDropdown';
import { CheckInFreeText } from './CheckInFreeText';
import { CheckInMultiOption, CheckInSingleOption } from './CheckInOptions';
import { CheckInSlider } from './CheckInSlider';

const ICON_SIZE = 115;

type Props = AnswerInputProps & {
  question: CheckInQuestionEntry;
  /** In red under the question. Its place stays free without it. */
  message?: string | null;
  titleRef?: Ref<ComponentRef<typeof View>>;
};

/** One question of a check-in with the input for its answer. */
export function CheckInQuestionView({ question: { check_in_question: question }, message, titleRef, ...input }: Props) {
  // The icon's area is 1 high and transparent until the picture has loaded, then grows to 115. A
  // question without an icon, or with one that fails to load, therefore leaves no gap.
  const [isIconLoaded, setIsIconLoaded] = useState(false);
  // it fades out with its text
  const [lastMessage, setLastMessage] = useState(message);
  // Setting state while rendering makes React render again at once, and the comparison ends that
  // after one round. When 'Question Skipped' gives way to null, the old text stays here while its
  // opacity falls to 0 over a second.
  if (message && message !== lastMessage) setLastMessage(message);

  // The live region stays mounted with at least a space in it, which keeps the line's height and
  // lets a new message be announced. A message that is fading out is hidden from screen readers.
  return (
    <View style={styles.question}>
      <Animated.View
        style={[
          iconArea,
          cssTransition(
            ['height', 'opacity'],
            { height: isIconLoaded ? ICON_SIZE : 1, opacity: isIconLoaded ? 1 : 0 },
            { duration: 350, easing: 'ease-in-out' },
          ),
        ]}
      >
        {question.icon?.url ? (
          <NovariImage
            source={question.icon.url}
            onLoad={() => setIsIconLoaded(true)}
            contentFit="contain"
            style={styles.icon}
          />
        ) : null}
      </Animated.View>
      <NovariText ref={titleRef} type="body" size="lg" weight="bold" role="heading" style={styles.title}>
        {question.title}
      </NovariText>
      <View aria-live="polite">
        <NovariAnimatedText
          type="body"
          size="sm"
          weight="medium"
          aria-hidden={!message}
          style={[messageStyle, cssTransition('opacity', { opacity: message ? 1 : 0 }, { duration: 1000 })]}
        >
          {message || lastMessage || ' '}
        </NovariAnimatedText>
      </View>
      <CheckinQuestionWrapper>
        <QuestionInput {...input} question={question} label={question.title ?? undefined} />
      </CheckinQuestionWrapper>
    </View>
  );
}

type InputProps = AnswerInputProps & { question: CheckInQuestionEntry['check_in_question'] };

/**
 * Only the first component counts. The hint belongs to the question and not to its component, so
 * free text gets it separately.
 */
function QuestionInput({ question, ...input }: InputProps) {
  const [component] = question.question;
  // Each case narrows `component` to one kind, which is what lets the inputs demand their own
  // question type.
  switch (component?.__typename) {
    case CHECK_IN_QUESTION_TYPE_MAP.FreeText:
      return <CheckInFreeText {...input} hint={question.hint} />;
    case CHECK_IN_QUESTION_TYPE_MAP.Slide:
      return <CheckInSlider {...input} question={component} />;
    case CHECK_IN_QUESTION_TYPE_MAP.Dropdown:
      return <CheckInDropdown {...input} question={component} />;
    case CHECK_IN_QUESTION_TYPE_MAP.Multi:
      return component.multiple ? (
        <CheckInMultiOption {...input} question={component} />
      ) : (
        <CheckInSingleOption {...input} question={component} />
      );
    // An empty component list ends here, and so does a kind that the server sends but the types
    // don't know, since `satisfies` checks nothing at run time. The title then stands without an
    // input.
    default:
      component satisfies undefined; // the compiler asks for a new kind here
      return null;
  }
}

/**
 * The animation runs once, on mounting. It wraps the input alone, so the title and icon don't
 * scale with it.
 */
function CheckinQuestionWrapper({ children }: { children: React.ReactNode }) {
  return (
    <Animated.View
      style={{
        width: '100%',
        animationName: {
          from: { opacity: 0, transform: [{ scale: 0.5 }] },
          to: { opacity: 1, transform: [{ scale: 1 }] },
        },
        animationDuration: '300ms',
        animationTimingFunction: 'ease-out',
      }}
    >
      {children}
    </Animated.View>
  );
}

/**
 * Cuts off the picture, which has its full size from the start, while the area around it is still
 * growing.
 */
const iconArea = plainStyle({ overflow: 'hidden' });
const messageStyle = plainStyle({ textAlign: 'center', color: lightTheme.colors.error[500] });

const styles = StyleSheet.create(({ colors, spacing }) => ({
  question: { alignItems: 'center', gap: spacing.xs },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
  title: { textAlign: 'center', color: colors.brand.solidBlack },
}));
