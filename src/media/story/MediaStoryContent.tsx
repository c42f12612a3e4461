/*
 * Puts one slide of a story on the screen, from the current `step` and the school's two colours.
 * The picture and its bars lie inside the gesture area, and the text panel with its button lies
 * over them as a sibling. Each bar's handle goes into `barsRef`, where the slide show finds it,
 * and a bar that is full reports to `show` with its index. Reaching the last slide moves one
 * shared value from 0 to 1, which lifts the panel and carries the dark gradient from the panel to
 * the picture, while the button morphs by the same timing.
 */
import { type RefObject, useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { openEditorLink } from '@/core/utils/openEditorLink';
import { cssTransition } from '@/design/motion/cssTransition';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { NovariText } from '@/design/text/NovariText';
import { plainStyle } from '@/design/theme/plainStyle';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';
import { useOpenTabPage } from '@/shell/navigation/useOpenTabPage';
import type { TimedFill } from '../useTimedFill';
import type { SlideShow } from './createSlideShow';
import type { StoryDebugSession } from './createStoryDebugSession';
import { MorphAnimatedButton } from './MorphAnimatedButton';
import { SlideBar } from './SlideBar';
import { SlideGestures } from './SlideGestures';
import { StoryPicture } from './StoryPicture';
import type { StorySlide } from './storySlides';
import type { PageCurl } from './usePageCurl';

/** Empty room below the picture's column. */
const FIXED_BOTTOM_PADDING = 166;
/** The text panel's lower edge above the page's, on ordinary slides, and how far it rises on the last one. */
const PANEL_BOTTOM = 56;
const PANEL_RISE = 120;
/**
 * Least room between the panel and whatever the gallery has at the lower edge. It is kept even
 * when the panel is too tall to stay under the bars.
 */
const PANEL_GAP = 8;
/** The picture's upper edge with its bars, which a tall panel doesn't rise over. */
const BARS_ROOM = 32;
/**
 * Used for the picture's gradient and the panel's alike; the panel clips what is higher than
 * itself.
 */
const GRADIENT_HEIGHT = 200;
/**
 * Milliseconds, shared by the panel, the subtitle, the spacers and the button so that they move
 * together: nothing for 300, then 400 of motion, done after 700.
 */
const MORPH = { duration: 400, delay: 300 };

type Props = {
  slides: StorySlide[];
  /**
   * One address for each slide, by the same index; StoryPicture puts the first picture in place of
   * an empty one. Pass the same array from render to render, since a new one makes it ask for the
   * cached pictures again.
   */
  imageUrls: string[];
  /**
   * Counted from 0, and it must be an index of `slides`: the slide is read without a check, so an
   * empty list throws.
   */
  step: number;
  show: SlideShow;
  barsRef: RefObject<(TimedFill | null)[]>;
  curl: PageCurl;
  schoolColors: SchoolColors;
  /** What the gallery's own parts leave free; the lower edge moves with its strip of thumbnails. */
  safeDisplayArea: { top: number; bottom: SharedValue<number> };
  debugSession?: StoryDebugSession;
  /**
   * May come more than once, as both the plain first picture and the canvas report with it. The
   * receiver has to bear a repeat, as the slide show's `start` does.
   */
  onFirstImageReady: () => void;
};

/** One story on the screen: the picture with its bars, the text, and where the story leads. */
export function MediaStoryContent(props: Props) {
  // What is left over in `picture` goes to StoryPicture as it is: the addresses, the curl, the
  // debug session and the ready callback.
  const { slides, step, show, barsRef, schoolColors, safeDisplayArea, ...picture } = props;
  // `darker` must be written as #rrggbb, because the panel appends 99 to it as its alpha, which is
  // 153 of 255 or 60 %.
  const { lighter, darker } = schoolColors;
  const openTabPage = useOpenTabPage();
  const { title, subtitle, cta } = slides[step] as StorySlide;
  const isLast = step === slides.length - 1;

  // Begins at its final value, so a story with a single slide opens with the panel already raised
  // instead of lifting it.
  const lastSlideProgress = useSharedValue(isLast ? 1 : 0);
  useEffect(() => {
    const change = withTiming(isLast ? 1 : 0, { duration: MORPH.duration });
    // Only the way to the last slide waits for the delay; on the way back the panel sinks at once.
    lastSlideProgress.value = isLast ? withDelay(MORPH.delay, change) : change;
  }, [isLast, lastSlideProgress]);

  const subtitleOpacity = useSharedValue(step === 0 ? 1 : 0);
  useEffect(() => {
    // Without this the fade would start from the opacity of the slide before, usually 1, and
    // nothing would be seen of it. The first slide's subtitle is there at once.
    if (step > 0) subtitleOpacity.value = 0;
    subtitleOpacity.value = step > 0 ? withDelay(MORPH.delay, withTiming(1, { duration: MORPH.duration })) : 1;
  }, [step, subtitleOpacity]);

  const { top, bottom } = safeDisplayArea;
  // Highest place for the panel's upper edge, measured from the bottom of the page. With a window
  // of 800 and a `top` of 50 it is 718.
  const highest = useWindowDimensions().height - top - BARS_ROOM;
  const panelHeight = useSharedValue(0);
  const panelPlace = useAnimatedStyle(() => {
    const place = PANEL_BOTTOM + PANEL_RISE * lastSlideProgress.value;
    // The upper limit is applied first and the lower one last, so the lower one wins if both can't
    // be met. With `highest` at 718 on the last slide, a panel of 200 stands at 176 and one of 600
    // is kept down at 118; if the gallery's strip reaches 150, both stand at 158.
    return { bottom: Math.max(Math.min(place, highest - panelHeight.value), bottom.value + PANEL_GAP) };
  });
  // The two shades add up to 1, so one gradient fades in just as the other fades out.
  const pictureShade = useAnimatedStyle(() => ({ opacity: lastSlideProgress.value }));
  const panelShade = useAnimatedStyle(() => ({ opacity: 1 - lastSlideProgress.value }));
  const subtitleStyle = useAnimatedStyle(() => ({ opacity: subtitleOpacity.value }));
  const shade = ['#00000000', darker];

  // The texts are hidden from screen readers because the gesture area already speaks title and
  // subtitle as its label; the button is outside the hidden part and stays reachable.
  return (
    <View style={[styles.page, { backgroundColor: darker }]}>
      <SlideGestures show={show} label={`${title} ${subtitle}`.trim()} step={step} slideCount={slides.length}>
        <View style={[styles.column, { top }]}>
          <View style={styles.picture}>
            <StoryPicture {...picture} step={step} />
            <View style={styles.bars}>
              {slides.map((slide, index) => (
                <SlideBar
                  key={slide.key}
                  ref={(bar) => {
                    // The index must be the slide's own, as the slide show looks its bar up by it
                    // at each command. React puts null here when a bar goes, which the show's
                    // optional calls allow for.
                    barsRef.current[index] = bar;
                  }}
                  onEnd={() => show.onBarAnimationFinished(index)}
                />
              ))}
            </View>
            <Animated.View style={[lowerPart, pictureShade]}>
              <GradientView colors={shade} {...DOWN} style={styles.fill} />
            </Animated.View>
          </View>
        </View>
      </SlideGestures>

      {/* beside the gestures, so that its button takes its press alone; a touch on the texts falls through to them */}
      <Animated.View
        pointerEvents="box-none"
        onLayout={({ nativeEvent }) => {
          // Comes again when a longer text or the growing button changes the height. Moving the
          // panel by `bottom` leaves its height alone, so this can't feed itself.
          panelHeight.value = nativeEvent.layout.height;
        }}
        style={[panel, { backgroundColor: `${darker}99` }, panelPlace]}
      >
        <Animated.View pointerEvents="none" style={[lowerPart, panelShade]}>
          <GradientView colors={shade} {...DOWN} style={styles.fill} />
        </Animated.View>
        <View pointerEvents="none" aria-hidden style={texts}>
          {title ? (
            <NovariText type="display" size="sm" weight="medium" color={lighter} numberOfLines={2} style={styles.title}>
              {title}
            </NovariText>
          ) : null}
          <NovariAnimatedText
            type="body"
            size="md"
            weight="regular"
            numberOfLines={3}
            style={[{ color: lighter, minHeight: 60 }, subtitleStyle]}
          >
            {subtitle}
          </NovariAnimatedText>
        </View>
        {cta?.url ? (
          <View pointerEvents="box-none" style={buttonRow}>
            <Animated.View style={cssTransition('flexGrow', { flexGrow: isLast ? 1 : 0 }, SPACER)} />
            <MorphAnimatedButton
              title={`${cta.display_text || 'Learn More'}${isLast ? '' : ' >'}`}
              color={lighter}
              morphed={isLast}
              from={plainButton}
              to={{ ...framedButton, backgroundColor: darker, borderColor: lighter }}
              {...MORPH}
              onPress={() => openEditorLink(cta.url, { openTabPage })}
            />
            <Animated.View style={cssTransition('flexGrow', { flexGrow: isLast ? 1 : 0 }, SPACER)} />
          </View>
        ) : null}
      </Animated.View>
    </View>
  );
}

/**
 * For the empty views on both sides of the button: without growth they leave it at the start of
 * the row, and growing equally they push it to the middle.
 */
const SPACER = { ...MORPH, easing: 'ease-out' } as const;

const texts = plainStyle({ gap: 8, paddingHorizontal: 8 });
const buttonRow = plainStyle({ flexDirection: 'row' });
const lowerPart = plainStyle({ position: 'absolute', left: 0, right: 0, bottom: 0, height: GRADIENT_HEIGHT });
const panel = plainStyle({ position: 'absolute', left: 24, right: 24, gap: 8, borderRadius: 10, overflow: 'hidden' });
/**
 * The zeros and clear colours are written out because the morph needs a value for each property at
 * both ends.
 */
const plainButton = plainStyle({
  backgroundColor: '#00000000',
  borderColor: '#00000000',
  borderRadius: 4,
  borderWidth: 0,
  paddingTop: 0,
  paddingBottom: 10,
  paddingLeft: 10,
  paddingRight: 0,
});
/**
 * The background and border colours are added at render, since they come from the school.
 */
const framedButton = plainStyle({
  borderRadius: 20,
  borderWidth: 2,
  paddingTop: 20,
  paddingBottom: 20,
  paddingLeft: 30,
  paddingRight: 30,
});

/**
 * The picture takes 85 % of a column that ends 166 above the page's bottom: on a page of 800 with
 * a `top` of 50 the column is 584 high and the picture about 496.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  page: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  column: { position: 'absolute', left: spacing.sm, right: spacing.sm, bottom: FIXED_BOTTOM_PADDING },
  picture: { height: '85%', borderRadius: 22, overflow: 'hidden' },
  bars: { position: 'absolute', top: 16, left: 16, right: 16, flexDirection: 'row', gap: 4 },
  fill: { flex: 1 },
  title: { lineHeight: 36 },
}));
