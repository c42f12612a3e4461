/*
 * Plays a list of slides full screen, with a close button, one progress bar per slide and a button
 * for sharing. The step from useSlideShow chooses the slide; the bars report their end to the
 * show, and SlideGestures gets the same show to steer it. Header and share button are drawn as
 * siblings of the gestures, outside the view that is captured, so a shared picture holds just the
 * texts and the image. The list must not be empty, and a new array starts the show again.
 */
import { useEffect, useRef } from 'react';
import { type HostInstance, Pressable, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import { imageCache } from '@/design/images/imageCache';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { captureView, shareFile } from '@/platform/share';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';
import { SlideBar } from '../story/SlideBar';
import { SlideGestures } from '../story/SlideGestures';
import type { StorySlide } from '../story/storySlides';
import { useSlideShow } from '../story/useSlideShow';

/**
 * Used twice: as the height of the header and as the distance the captured view keeps from it, so
 * the two can't overlap.
 */
const HEADER_HEIGHT = 48;
/**
 * Kept free under the captured view for the share button. With a bottom inset of 34 the view ends
 * 34 + 88 = 122 above the edge; with none, the minimum of 16 makes it 104.
 */
const SHARE_ROOM = 88;
/** On a lower screen a large title would leave no room for the picture. */
const ROOM_FOR_LARGE_TITLE = 640;

type Props = { slides: StorySlide[]; schoolColors: SchoolColors; onClose: () => void; onFinish: () => void };

/** One slide after the other over the whole screen, each of which can be shared as a picture. */
export function FeaturedSlideShow({ slides, schoolColors: { lighter, darker }, onClose, onFinish }: Props) {
  const insets = useSafeAreaInsets();
  const top = Math.max(insets.top, 24);
  const bottom = Math.max(insets.bottom, 16);

  // a second tap on the last slide must not lead on from the next page, too
  const isFinished = useRef(false);
  const { step, barsRef, show } = useSlideShow({
    slideCount: slides.length,
    onFinish: () => {
      // The flag stays set for the rest of this mount. The next story gets a fresh one, since
      // FeaturedContent keys this component by featureId.
      if (isFinished.current) return;
      isFinished.current = true;
      onFinish();
    },
  });
  // All images are requested ahead, without waiting for them, and the show starts at once. An
  // array made anew on every render would restart the show each time, so callers have to keep it
  // stable.
  useEffect(() => {
    void imageCache.prefetch(slides.map(({ image }) => cloudinaryUtils.toImage(image)));
    show.start();
  }, [show, slides]);

  const picture = useRef<HostInstance>(null);
  // The show is held while the picture is taken and handed over, or the slide could change under
  // the capture. A failure is caught and logged here, so that the release under the same name is
  // still reached.
  const share = async () => {
    show.hold('share');
    try {
      await shareFile(await captureView(picture));
    } catch (error) {
      console.warn('The slide could not be shared', error);
    }
    show.release('share');
  };

  // The cast hides that an empty list would give undefined and throw here; FeaturedContent returns
  // before it comes to that.
  const { title, subtitle, image } = slides[step] as StorySlide;
  // A window 568 high gets the small title, one of exactly 640 the large one.
  const titleSize = useWindowDimensions().height < ROOM_FOR_LARGE_TITLE ? 'sm' : 'mdlg';
  return (
    <View style={[styles.page, { backgroundColor: darker }]}>
      <SlideGestures show={show} label={`${title} ${subtitle}`.trim()} step={step} slideCount={slides.length}>
        <View
          ref={picture}
          collapsable={false}
          style={[styles.captured, { top: top + HEADER_HEIGHT, bottom: bottom + SHARE_ROOM, backgroundColor: darker }]}
        >
          <View style={styles.texts}>
            <NovariText
              type="display"
              size={titleSize}
              weight="bold"
              color={lighter}
              numberOfLines={3}
              maxFontSizeMultiplier={1.2}
            >
              {title}
            </NovariText>
            <NovariText type="display" size="xs" weight="bold" color={lighter} numberOfLines={4}>
              {subtitle}
            </NovariText>
          </View>
          <NovariImageCloudinary key={step} uri={image} contentFit="cover" style={styles.picture} />
        </View>
      </SlideGestures>

      <View pointerEvents="box-none" style={{ ...header, top }}>
        <Pressable role="button" aria-label="Close" hitSlop={12} onPress={onClose} style={styles.close}>
          <IconIndex.v2.Close color={lightTheme.colors.brand.white} width={24} height={24} />
        </Pressable>
        <View style={styles.bars}>
          {slides.map(({ key }, index) => (
            <SlideBar
              key={key}
              ref={(bar) => {
                // The bars are stored by slide index, the same index that onEnd reports. React
                // passes null when a bar goes away, which clears its place.
                barsRef.current[index] = bar;
              }}
              onEnd={() => show.onBarAnimationFinished(index)}
            />
          ))}
        </View>
      </View>
      {/* beside the gestures: a press on it is no tap on the slide */}
      <View style={[styles.share, { bottom }]}>
        <NovariButton
          type="secondary"
          color="gray"
          size="xl"
          title="Share"
          IconLeading={IconIndex.v2.Share}
          onPress={share}
        />
      </View>
    </View>
  );
}

/**
 * The page spreads this to add the top distance, which is known only at run time. Within the fixed
 * height the close button sits at the top and the bars at the bottom.
 */
const header = plainStyle({
  position: 'absolute',
  left: 16,
  right: 16,
  height: HEADER_HEIGHT,
  justifyContent: 'space-between',
});

const styles = StyleSheet.create(({ spacing }) => ({
  page: { flex: 1, overflow: 'hidden' },
  captured: { position: 'absolute', left: 0, right: 0, gap: spacing.sm, paddingVertical: spacing.sm },
  texts: { gap: spacing.xs, paddingLeft: 32, paddingRight: 16 },
  picture: { flex: 1, marginHorizontal: 16, borderRadius: 29 },
  close: { alignSelf: 'flex-end' },
  bars: { flexDirection: 'row', gap: 4, paddingHorizontal: 8 },
  share: { position: 'absolute', left: 16, right: 16 },
}));
