/*
 * Shows one lesson, chosen by the document id in the route, under a picture that moves with the
 * scroll position. The page waits for both the lesson and its picture behind a spinner, and the
 * picture has a time limit. Then it shows the lesson, a notice that it is gone, or a failure with
 * a retry. The scroll handler writes a shared value that the picture reads, so scrolling needs no
 * React render. The back button is there in each of these states.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import type { LessonRecord } from '@/core/cms/LessonRecord';
import { hasFailed } from '@/core/queryCache/hasFailed';
import { withinTime } from '@/core/utils/withinTime';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { imageCache } from '@/design/images/imageCache';
import { BulbCard } from '@/design/surfaces/BulbCard';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { ContentFailure, ContentGone } from '../ContentFailure';
import {
  LessonScreenImpact,
  LessonScreenLessonOutcomes,
  LessonScreenMaybeYou,
  LessonScreenOverHeard,
  LessonScreenSectionSeparator,
  LessonScreenSectionTitle,
  LessonScreenWhyItMatters,
} from './LessonScreenSections';
import { ParallaxAutoSizeImage } from './ParallaxAutoSizeImage';
import { useGetGraphqlLessonByIdQuery } from './useGetGraphqlLessonByIdQuery';

/** Explains a topic of the student's search. */
export function LessonScreen() {
  const { documentId } = useLocalSearchParams<{ documentId?: string }>();
  const content = useGetGraphqlLessonByIdQuery(documentId, { enabled: Boolean(documentId) });
  // Three values matter from here on: a record is shown, null means there is no such lesson, and
  // undefined means no answer yet or a failed one. Without an id the query is disabled and would
  // stay undefined, so null is set here and the page says the lesson is gone instead of spinning
  // for ever.
  const lesson = documentId ? content.data : null;
  const picture = usePictureState(lesson?.media?.url);
  const { width } = useWindowDimensions();
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollY.value = contentOffset.y;
  });

  // A failed query passes this check although the lesson is undefined, which leads to the failure
  // notice below. The picture can't hold the page before the lesson is known, as a missing url
  // counts as ready.
  if ((lesson === undefined && !hasFailed(content)) || picture.state === 'loading') {
    return (
      <View style={styles.page}>
        <LottieSpinner />
        <BackButton />
      </View>
    );
  }
  const size = lesson?.media;
  // A picture of 1200 by 800 gives 1.5. If either side is missing or 0 this stays undefined, which
  // avoids a division by zero and lets the picture fall back on its own default.
  const aspectRatio = size?.width && size.height ? size.width / size.height : undefined;

  return (
    <View style={styles.page}>
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
      >
        {picture.state === 'ready' && picture.url ? (
          <ParallaxAutoSizeImage
            imageUrl={picture.url}
            width={width}
            aspectRatio={aspectRatio}
            scrollY={scrollY}
            parallaxFactor={1}
          />
        ) : (
          <CloudGradient style={styles.noPicture} />
        )}
        <View style={styles.content}>
          {lesson ? (
            <Lesson lesson={lesson} />
          ) : lesson === null ? (
            <ContentGone thing="this lesson" />
          ) : (
            <ContentFailure thing="this lesson" onRetry={content.refetch} />
          )}
        </View>
      </Animated.ScrollView>
      <BackButton />
    </View>
  );
}

function Lesson({ lesson }: { lesson: LessonRecord }) {
  // The markdown field wins only when it holds more than white space; otherwise the plain impact
  // text is shown.
  const { lesson_impact_md, lesson_impact, lesson_you_should_know: youShouldKnow } = lesson;
  return (
    <>
      <LessonScreenSectionTitle title={lesson.title ?? ''} />
      <NovariText type="body" size="md" style={styles.subtitle}>
        {lesson.subtitle}
      </NovariText>
      <LessonScreenSectionSeparator space={24} />
      <NovariText type="body" size="md" weight="regular">
        {lesson.lesson_learn_more}
      </NovariText>
      <LessonScreenSectionSeparator />
      <LessonScreenImpact impact={lesson_impact_md?.trim() ? lesson_impact_md : lesson_impact} />
      <LessonScreenMaybeYou maybeYou={lesson.lesson_maybe_you} />
      {youShouldKnow ? (
        <>
          <BulbCard title="You should know" text={youShouldKnow} />
          <LessonScreenSectionSeparator />
        </>
      ) : null}
      <LessonScreenLessonOutcomes outComes={lesson.lesson_outcomes} />
      <LessonScreenWhyItMatters whyItMatters={lesson.lesson_why_it_matters} />
      <LessonScreenOverHeard overHeard={lesson.lesson_overheard} />
    </>
  );
}

/** A page that would wait for ever for its picture is worth more without it (ms). */
const PATIENCE = 4000;

/** The page shows once its picture is there, or won't come. */
function usePictureState(url: string | undefined): { state: 'loading' | 'ready' | 'failed'; url?: string } {
  // The result is stored together with its url, so that a result for an earlier picture can be
  // told from one for the present picture.
  const [settled, setSettled] = useState<{ url: string; isLoaded: boolean }>();
  useEffect(() => {
    if (!url) return;
    // Belongs to this run of the effect. The cleanup clears it, and a prefetch that ends after the
    // url has changed or the page has closed is then ignored.
    let isCurrent = true;
    const settle = (isLoaded: boolean) => {
      if (isCurrent) setSettled({ url, isLoaded });
    };
    // Both outcomes settle the state, or the spinner would never end. An empty result and a
    // rejection count as not loaded.
    withinTime(imageCache.prefetch([url]), PATIENCE).then(
      (loaded) => settle(loaded?.[0] ?? false),
      () => settle(false),
    );
    return () => {
      isCurrent = false;
    };
  }, [url]);

  // A lesson without a picture has nothing to wait for; the caller sees no url and draws the cloud
  // gradient.
  if (!url) return { state: 'ready' };
  // Derived while rendering rather than reset in the effect: when the url changes, the old result
  // stops matching at once and the page doesn't show for a moment with the wrong state.
  if (settled?.url !== url) return { state: 'loading' };
  return { state: settled.isLoaded ? 'ready' : 'failed', url };
}

/**
 * Placed outside the scroll view and positioned absolutely, so it stays in reach while the page
 * scrolls or loads.
 */
function BackButton() {
  const router = useRouter();
  // opened by a link, the lesson has nothing behind it
  const goBack = () => (router.canGoBack() ? router.back() : router.replace('/'));
  return (
    <PressToScale aria-label="Go back" hitSlop={8} onPress={goBack} style={styles.back}>
      <IconIndex.v2.ArrowLeft width={24} height={24} color={lightTheme.colors.brand.darkPurple} />
    </PressToScale>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }, { insets }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  noPicture: { width: '100%', height: 200 },
  // the picture stays behind it
  content: { paddingTop: 25, paddingHorizontal: spacing.md, paddingBottom: 42, backgroundColor: colors.brand.white },
  subtitle: { fontFamily: FontIndex.DMSans.MediumItalic_500 },
  back: {
    ...shadowStyle,
    position: 'absolute',
    top: Math.max(insets.top, spacing.xl),
    left: spacing.sm,
    padding: spacing.xs,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.white,
  },
}));
