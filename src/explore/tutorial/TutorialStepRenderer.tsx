/*
 * Shows the text and buttons that belong to the tutorial's current step. The step's id picks a
 * component from a record, and each component receives the same set of actions, tied to the step
 * for which they were made. Pressing a button changes the shared store, which brings the next step
 * here or hides the overlay. The steps differ mostly in where they stand, so that their bubbles
 * point at the card, the reaction buttons or the backpack.
 */
import { type ReactNode, useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { PressToScale } from '@/design/buttons/PressToScale';
import { lightTheme } from '@/design/theme/lightTheme';
import { useHeldFocus } from '@/platform/useHeldFocus';
import { useExploreTutorial } from './ExploreTutorialProvider';
import type { TutorialStepId } from './TUTORIAL_STEPS';
import { TutorialCallout } from './TutorialCallout';
import { PaginationDots, TutorialButton, TutorialText } from './tutorialParts';
import { useExploreTutorialStore } from './useExploreTutorialStore';

const { white } = lightTheme.colors.brand;
const { neutrals } = lightTheme.colors;

/**
 * Each step gets all four and picks the ones it has buttons for.
 */
type Actions = Record<'onNext' | 'onSkip' | 'onReact' | 'onComplete', () => void>;

/** What is said at the current step. */
export function TutorialStepRenderer() {
  const { currentStep, state, nextStep, skipTutorial, completeTutorial, dismissOverlayForReaction } =
    useExploreTutorial();
  const { currentStepIndex } = state;

  // Rebuilt when the index changes, so that each set remembers the index it was made for.
  const actions = useMemo((): Actions => {
    // while a step fades out its button can still be pressed, and must not pass the next one
    const ofThisStep = (act: () => void) => () => {
      // The store is read at the moment of the press, not at render. After Next at step 0 the
      // store holds 1, and a second press on the fading button still compares with 0 and does
      // nothing; unguarded, it would move on to 2 and 'prompt-intro' would be missed.
      if (useExploreTutorialStore.getState().currentStepIndex === currentStepIndex) act();
    };
    return {
      onNext: ofThisStep(nextStep),
      onSkip: ofThisStep(skipTutorial),
      onReact: ofThisStep(dismissOverlayForReaction),
      onComplete: ofThisStep(completeTutorial),
    };
  }, [currentStepIndex, nextStep, skipTutorial, completeTutorial, dismissOverlayForReaction]);

  // Stands after the hooks, whose order must not depend on whether there is a step.
  if (!currentStep) return null;
  // Rendered as a component and not called as a function, so that a step can use hooks of its own.
  const Step = steps[currentStep.id];
  // The key gives each step a new frame, and with it a fresh start for the held focus.
  return (
    // at "congratulations" the card below can be used too
    <StepFrame key={currentStep.id} holdsFocus={currentStep.id !== 'congratulations'}>
      <Step {...actions} />
    </StepFrame>
  );
}

/**
 * One flag decides both whether focus is held and whether the dialog is announced as modal, so the
 * two can't disagree. The frame fills the overlay, and "box-none" lets touches outside the step's
 * content reach the button over the hole.
 */
function StepFrame({ holdsFocus, children }: { holdsFocus: boolean; children: ReactNode }) {
  const view = useHeldFocus(holdsFocus);
  return (
    <View ref={view} role="dialog" aria-modal={holdsFocus} pointerEvents="box-none" style={styles.step}>
      {children}
    </View>
  );
}

/**
 * The record type demands an entry for each step id. The components can be named before they
 * appear because function declarations are hoisted.
 */
const steps: Record<TutorialStepId, (actions: Actions) => ReactNode> = {
  welcome: WelcomeStep,
  'prompt-intro': PromptIntroStep,
  'try-reaction': TryReactionStep,
  'nice-feedback': NiceFeedbackStep,
  'different-forms': DifferentFormsStep,
  congratulations: CongratulationsStep,
  'backpack-intro': BackpackIntroStep,
  'ready-to-explore': ReadyToExploreStep,
};

/**
 * The one step that offers a way out of the tutorial.
 */
function WelcomeStep({ onNext, onSkip }: Actions) {
  // The inset goes below Skip, the lowest element, to keep it clear of the system's area at the
  // screen's edge.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.bottom}>
      <View style={styles.texts}>
        <TutorialTitle size="lg">Welcome to Explore</TutorialTitle>
        <TutorialText type="body" size="md" weight="regular" color={white}>
          This is where Novari shows you prompts to help shape your ideal college experience. The more you engage, the
          smarter your recommendations get.
        </TutorialText>
        <PaginationDots active={0} />
      </View>
      <TutorialButton look="frosted" title="Next" onPress={onNext} />
      <PressToScale onPress={onSkip} hitSlop={8} style={styles.skip(bottom)}>
        <TutorialText type="body" size="md" weight="regular" color="rgba(255, 255, 255, 0.67)">
          Skip
        </TutorialText>
      </PressToScale>
    </View>
  );
}

/**
 * Nothing is highlighted at this step: the bubble stands in the middle and points up at the card.
 */
function PromptIntroStep({ onNext }: Actions) {
  return (
    <View style={styles.middle}>
      <TutorialCallout position="center" pointerDirection="up">
        <View style={styles.bubble(12)}>
          <PaginationDots active={1} variant="dark" />
          <BubbleTitle>This is a Prompt ☝️</BubbleTitle>
          <BubbleText>
            Each prompt is designed to map what your ideal college looks like: programs, culture, campus life.
          </BubbleText>
          <BubbleText>The more prompts you react to, the better your recommendations.</BubbleText>
          <TutorialButton look="light" title="Next" onPress={onNext} />
        </View>
      </TutorialCallout>
    </View>
  );
}

/**
 * The wrapper fills the screen and so lies over the highlighted reaction buttons. Without
 * "box-none" it would swallow the taps meant for the button over the hole. That button and "React
 * to Prompt" do the same: they hide the overlay and leave the step as it is until the student has
 * answered.
 */
function TryReactionStep({ onReact }: Actions) {
  return (
    <View pointerEvents="box-none" style={styles.besideReactions}>
      <TutorialCallout position="center" pointerDirection="right" pointerCrossAlign="end" pointerCrossInset={24}>
        <View style={styles.bubble(16)}>
          <PaginationDots active={2} variant="dark" />
          <View style={styles.inner(8)}>
            <BubbleTitle>Give it a try!</BubbleTitle>
            <BubbleText color={neutrals[800]}>
              React to this prompt by tapping the button that best matches how important this is to you.
            </BubbleText>
          </View>
          <TutorialButton look="solid" title="React to Prompt" onPress={onReact} />
        </View>
      </TutorialCallout>
    </View>
  );
}

/**
 * Has no button and takes no actions: its entry in the list of steps has a delay of 2000 ms, after
 * which the provider's timer moves on.
 */
function NiceFeedbackStep() {
  return (
    <View style={styles.middle}>
      <TutorialTitle size="md">Nice! 👍</TutorialTitle>
    </View>
  );
}

/**
 * The wrapper is only as tall as its bubble, so the highlighted card below can still be tapped. A
 * tap there hides the overlay just as the button does.
 */
function DifferentFormsStep({ onReact }: Actions) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.top(top, 15)}>
      <TutorialCallout position="top" pointerDirection="down">
        <Bubble active={3} title="Prompts can come in different forms" button="React" onPress={onReact}>
          <BubbleText>
            This is also a prompt. To react, just tap whichever answer fits you best. There are no wrong answers. Give
            it a try!
          </BubbleText>
        </Bubble>
      </TutorialCallout>
    </View>
  );
}

/**
 * There are two ways on from here: Next, or Save or Dismiss on the practice match, which records
 * the choice and then takes the same step forward. The title is written as an expression because a
 * plain JSX attribute wouldn't turn \n into a line break.
 */
function CongratulationsStep({ onNext }: Actions) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.top(top, 13)}>
      <TutorialCallout position="top" pointerDirection="down">
        <Bubble
          active={4}
          title={'Congratulations! 🥳\nyou just received your first match!'}
          button="Next"
          onPress={onNext}
        >
          <BubbleText>
            After a few prompts, Novari surfaces schools and pathways that fit your goals. Explore the match cards and
            hit “Save” on any match you want to revisit.
          </BubbleText>
        </Bubble>
      </TutorialCallout>
    </View>
  );
}

/**
 * The bubble is anchored by its distance from the bottom, so it grows upwards with longer text and
 * its pointer stays near the strip.
 */
function BackpackIntroStep({ onNext }: Actions) {
  const { height } = useWindowDimensions();
  // With a height of 852 and the strip at 812 the distance is 852 - 812 + 20 = 60; with the strip
  // at 650 it would be 222, so 180 is used. A strip that hasn't reported also gives 180: the
  // overlay's fallback places don't reach this value.
  const strip = useExploreTutorial().measurements.backpackTab;
  // on a low screen the bubble needs all the room above the strip
  const bottom = Math.min(180, strip ? height - strip.y + 20 : 180);
  return (
    <View style={[styles.aboveBackpack, { bottom }]}>
      <TutorialCallout position="bottom" pointerDirection="down" pointerAlign="start">
        <Bubble active={4} title="Everything you save lives in your backpack 👇" button="Next" onPress={onNext}>
          <BubbleText>
            Everything lives in your backpack. Saved matches, interests, career paths, and application tasks: all in one
            place.{' '}
            <TutorialText type="body" size="md" weight="bold">
              Pull it up anytime from the bottom
            </TutorialText>{' '}
            of Explore. You can also use the icons at the bottom of the screen to quickly access your saved list.
          </BubbleText>
        </Bubble>
      </TutorialCallout>
    </View>
  );
}

/**
 * The last step completes the tutorial instead of asking for a next one. It shares the last dot,
 * 4, with the two steps before it, as there are more steps than dots in use.
 */
function ReadyToExploreStep({ onComplete }: Actions) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bottom, { paddingBottom: bottom + 24 }]}>
      <View style={styles.texts}>
        <TutorialTitle size="md">Looks like you're ready to explore on your own</TutorialTitle>
        <TutorialText type="body" size="md" weight="regular" color={white}>
          React to prompts, collect school matches, and manage everything from your backpack.
        </TutorialText>
        <PaginationDots active={4} />
      </View>
      <PressToScale onPress={onComplete} style={styles.done}>
        <TutorialText type="body" size="md" weight="bold" color="#5c53f5">
          Done
        </TutorialText>
      </PressToScale>
    </View>
  );
}

function TutorialTitle({ size, children }: { size: 'md' | 'lg'; children: ReactNode }) {
  // Below a width of 360 both sizes give way to 'sm', so that long titles don't take up too many
  // lines.
  const isNarrow = useWindowDimensions().width < 360;
  return (
    <TutorialText type="display" size={isNarrow ? 'sm' : size} weight="bold" color={white} role="heading">
      {children}
    </TutorialText>
  );
}

/**
 * The active value is the dot to mark, not the index of the step: 'different-forms' is step 4 but
 * marks dot 3.
 */
type BubbleProps = { active: number; title: string; button: string; onPress: () => void; children: ReactNode };

/**
 * The common form of the three bubbles that have a title, some text and one light button. The
 * other bubbles lay out their parts themselves, with different gaps or another button.
 */
const Bubble = ({ active, title, button, onPress, children }: BubbleProps) => (
  <View style={styles.bubble(10)}>
    <PaginationDots active={active} variant="dark" />
    <View style={styles.inner(4)}>
      <BubbleTitle>{title}</BubbleTitle>
      {children}
    </View>
    <TutorialButton look="light" title={button} onPress={onPress} />
  </View>
);

/**
 * These small parts are constants and aren't hoisted, which is fine because they are first read
 * when a step renders, after the module has loaded.
 */
const BubbleTitle = ({ children }: { children: ReactNode }) => (
  <TutorialText type="display" size="sm" weight="bold" color={neutrals[900]} role="heading">
    {children}
  </TutorialText>
);

/**
 * The default grey suits the white bubble; text straight on the tint is set in white by the steps
 * themselves.
 */
const BubbleText = ({ color = neutrals[700], children }: { color?: string; children: ReactNode }) => (
  <TutorialText type="body" size="md" weight="regular" color={color}>
    {children}
  </TutorialText>
);

/**
 * The steps that fill the screen use flex: 1 and align their content within it, while the top and
 * backpack styles take just the room of their bubble.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  step: { flex: 1 },
  bottom: {
    flex: 1,
    justifyContent: 'flex-end',
    gap: spacing.lg,
    paddingHorizontal: 22,
  },
  texts: { gap: 12, paddingHorizontal: 12 },
  // The negative top margin takes back part of the column's gap, so that Skip sits closer to the
  // button above it.
  skip: (bottomInset: number) => ({ alignSelf: 'center', marginTop: -spacing.sm, marginBottom: bottomInset + 12 }),
  done: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
  },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
  },
  besideReactions: {
    flex: 1,
    justifyContent: 'center',
    paddingTop: 220,
    paddingLeft: 12,
    // the reaction buttons
    paddingRight: 84,
  },
  // The larger of the two values wins and they aren't added: a device without a top inset still
  // keeps spacing.xs free.
  top: (topInset: number, side: number) => ({ marginTop: Math.max(topInset, spacing.xs), marginHorizontal: side }),
  aboveBackpack: { position: 'absolute', left: 18, right: 18 },
  // The gap is an argument because the bubbles differ: 12, 16 or 10.
  bubble: (gap: number) => ({ gap }),
  inner: (gap: number) => ({ gap }),
}));
