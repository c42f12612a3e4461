/*
 * Fills the page when there are no cards to show. One flag picks the view inside the scroll view:
 * a closing message with confetti and links to other screens, or a waiting view with an animation,
 * changing phrases and a progress bar. The phrases and the bar measure nothing; they run on timers
 * of their own until the view is taken away.
 */
import searching from '@assets/animations/tiko-searching.json';
import { type Href, useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import Animated, {
  Easing,
  FadeInRight,
  FadeOutLeft,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { BodyText } from '@/design/text/BodyText';
import { H3 } from '@/design/text/H3';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { LottiePlayer } from '@/platform/LottiePlayer';
import { grow } from '../plainStyles';

/** In place of the cards: all are answered, or the first ones are still on their way. */
export function ExploreEmptyState({ userHasPrompts }: { userHasPrompts: boolean }) {
  // The flag tells the two cases apart: with prompts, the student has used them up; without, the
  // first ones have yet to come.
  return <ScrollView contentContainerStyle={styles.page}>{userHasPrompts ? <NothingLeft /> : <OnTheWay />}</ScrollView>;
}

/**
 * The titles also serve as React keys, so they have to stay distinct.
 */
const links: { title: string; text: string; Icon: Icon; route: Href }[] = [
  {
    title: 'Search for schools',
    text: 'Discover colleges and universities by name',
    Icon: IconIndex.Search,
    route: '/search',
  },
  {
    title: 'View saved schools',
    text: 'See the list you built and learn more about your schools',
    Icon: IconIndex.School,
    route: '/schools/saved-schools',
  },
  {
    title: 'Edit your profile',
    text: 'Update your preferences to explore new types of matches',
    Icon: IconIndex.Profile,
    route: '/profile/edit',
  },
];

function NothingLeft() {
  const router = useRouter();
  return (
    <>
      <Confetti />
      <H3 color={ColorIndex.grey800}>No prompts left!</H3>
      <BodyText size="sm" color={ColorIndex.grey600} customTextStyle={centred}>
        You answered all our questions for now - check back soon to see if we add more!
      </BodyText>
      {links.map(({ title, text, Icon, route }) => (
        <Pressable
          key={title}
          role="link"
          onPress={() => router.navigate(route)}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
        >
          <View style={grow}>
            <H3 color={ColorIndex.buttonBlue}>{title}</H3>
            <NovariText type="body" size="sm" weight="regular" color={ColorIndex.grey600}>
              {text}
            </NovariText>
          </View>
          <Icon width={32} height={32} color={ColorIndex.buttonBlue} />
        </Pressable>
      ))}
    </>
  );
}

function Confetti() {
  const scale = useSharedValue(1);
  useEffect(() => {
    // -1 repeats without end and `true` reverses every other run: the scale goes from 1 to 0.5 in
    // 300 ms and back in the next 300, with no jump in between.
    scale.value = withRepeat(withTiming(0.5, { duration: 300 }), -1, true);
  }, [scale]);
  // The minus sign mirrors the picture left to right. Both axes keep the same magnitude, -0.5 and
  // 0.5 at the smallest, so its proportions hold.
  const pulse = useAnimatedStyle(() => ({ transform: [{ scaleX: -scale.value }, { scaleY: scale.value }] }));
  return (
    <Animated.View style={pulse} aria-hidden>
      <NovariImage source={ImageIndex.confetti} style={styles.confetti} />
    </Animated.View>
  );
}

function OnTheWay() {
  return (
    <View style={styles.waiting}>
      <NovariText type="body" size="xl" weight="medium" style={styles.text}>
        We're cooking up some prompts tailored just for you!
      </NovariText>
      <View style={styles.animation}>
        <LottiePlayer source={searching} autoPlay loop style={styles.dog} />
      </View>
      <RotatingText />
      <FakeProgressBar />
    </View>
  );
}

const phrases = ['Analyzing preferences...', 'Checking your existing matches...', 'Preparing your prompts...'];

/** What may be going on, one after the other. */
export function RotatingText() {
  const [shown, setShown] = useState(0);
  useEffect(() => {
    // The updater gets the latest index, so one interval can serve for the whole life of the
    // component. The remainder leads back to the start: after 2 comes (2 + 1) % 3 = 0.
    const timer = setInterval(() => setShown((last) => (last + 1) % phrases.length), 3000);
    // Without this the interval would go on firing after the component is gone.
    return () => clearInterval(timer);
  }, []);
  // A new key makes React mount a new view for each phrase, and that is what sets off the entering
  // and exiting animations; with a fixed key the words would just be swapped. During the change
  // the old and the new phrase are both there, so they are placed absolutely, one over the other.
  // Such children give their parent no height, which is why `phrases` has a fixed one.
  return (
    <View style={styles.phrases}>
      <Animated.View
        key={shown}
        entering={FadeInRight.duration(400)}
        exiting={FadeOutLeft.duration(400)}
        style={phrasePlace}
      >
        <NovariText type="body" size="md" weight="bold" style={styles.text}>
          {phrases[shown]}
        </NovariText>
      </Animated.View>
    </View>
  );
}

/** Only shows that something is going on: nobody knows how long it takes. */
export function FakeProgressBar() {
  const progress = useSharedValue(0);
  useEffect(() => {
    // Runs evenly to 100 in 15 seconds and then back to 0 in the same time, since the last
    // argument reverses every other run: it stands at 50 after 7.5 seconds and again after 22.5.
    progress.value = withRepeat(withTiming(100, { duration: 15_000, easing: Easing.linear }), -1, true);
  }, [progress]);
  // The shared value is a bare number from 0 to 100; as a percentage it follows the track, however
  // wide that is.
  const width = useAnimatedStyle(() => ({ width: `${progress.value}%` }));
  return (
    <View style={styles.track} role="progressbar" aria-label="Preparing your prompts">
      <Animated.View style={[bar, width]} />
    </View>
  );
}

const centred = { textAlign: 'center' } as const;
const phrasePlace = plainStyle({ position: 'absolute', left: 0, right: 0 });
const bar = plainStyle({ height: '100%', backgroundColor: lightTheme.colors.brand.boldPurple });

/**
 * `flexGrow` lets the page fill the screen, so that `waiting` has height to spread its parts over,
 * while longer content still scrolls. The top padding adds up the inset, 110 or on the `iPhoneSE`
 * breakpoint 77, and `spacing.sm`: an inset of 47 and a spacing of 16 would make 173.
 */
const styles = StyleSheet.create(({ opacity, radius, spacing }, { breakpoint, insets }) => ({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.sm,
    paddingTop: insets.top + (breakpoint === 'iPhoneSE' ? 77 : 110) + spacing.sm,
    paddingBottom: spacing['3xl'],
  },
  confetti: { width: 55, height: 55 },
  link: {
    width: '100%',
    minHeight: 90,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.sm,
    borderRadius: 16,
    backgroundColor: '#F5F8FD',
  },
  pressed: { opacity: opacity[70] },
  waiting: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  text: { textAlign: 'center' },
  animation: { padding: 20, borderRadius: 24, backgroundColor: '#5D57FA' },
  dog: { width: 200, height: 200 },
  phrases: { width: '100%', height: 40 },
  track: { width: '100%', height: 20, overflow: 'hidden', borderRadius: radius.smmd, backgroundColor: '#EAECF0' },
}));
