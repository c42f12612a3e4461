/*
 * Lets the student swipe through essay prompts and open the notes for the one in front. The
 * carousel reports each completed swipe, which sets position; from that follow the current card,
 * the progress bar, the details below and the label of the button. A separate query tells which
 * essays already have a note. Without cards the page shows a spinner while loading, and the
 * caller's hint after that.
 */
import { useRouter } from 'expo-router';
import { useCallback, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated, { SlideInRight } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { CheckListProgressBar } from '@/design/carousel/CheckListProgressBar';
import { carouselGeometry } from '@/design/carousel/carouselGeometry';
import { InfiniteScrollCarousel } from '@/design/carousel/InfiniteScrollCarousel';
import { NovariImage } from '@/design/images/NovariImage';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { useSharedStyles } from '@/design/theme/useSharedStyles';
import { haptics } from '@/platform/haptics';
import type { EssayNoteEntry } from '@/services/applications/EssayNotes';
import { useGetEssayNotesQuery } from '@/services/applications/useGetEssayNotesQuery';
import { BackRow } from '../BackRow';
import { type PromptCard, toEssayKind } from './promptCards';

type Props = {
  title?: string;
  subtitle?: string;
  contentCards: PromptCard[];
  /**
   * Matters only while contentCards is empty: cards that are already there stay on the page during
   * a refetch.
   */
  isLoading?: boolean;
  /** What it says without any cards */
  emptyHint: string;
};

/** Width to height of the carousel's cards. */
const CARD_RATIO = 0.73;

/**
 * Turns the notes into a set of keys such as "12_supplemental" and skips entries without a note.
 * The lookup for hasNote must build its key in the same form. As it stands outside the component,
 * the query gets the same select function on each render and needn't run it again for unchanged
 * data.
 */
const toNoteKeys = (notes: EssayNoteEntry[]) =>
  new Set(notes.flatMap(({ note }) => (note ? `${note.essay_id}_${note.essay_type}` : [])));

/** Essay prompts to leaf through, each with its length and the way to the student's notes. */
export function EssayPrompts({ title, subtitle, contentCards, isLoading = false, emptyHint }: Props) {
  const router = useRouter();
  const { breakpoint } = useSharedStyles();
  // Derived from the carousel's own item width, so the box fits the card: a width of 292 gives 292
  // / 0.73 = 400.
  const cardHeight = carouselGeometry(useWindowDimensions().width).itemWidth / CARD_RATIO;
  const { data: noteKeys } = useGetEssayNotesQuery({ select: toNoteKeys });
  const [position, setPosition] = useState(0);
  // Undefined when there is no card at this position, which is why the details and the button
  // check for it.
  const card = contentCards[position];
  // Notes are looked up by kind, while a portal's card carries the portal's name: "State Apply"
  // with id 2 has to become "2_portal" to be found. Until the notes are loaded this is undefined,
  // and the button says "Take notes".
  const hasNote = card && noteKeys?.has(`${card.id}_${toEssayKind(card.essay_type)}`);
  // These two breakpoints go without the progress bar and the notes button, which leaves more
  // height to the card and its details.
  const isSmall = breakpoint === 'iPhoneSE' || breakpoint === 'xs';

  // Keeps one identity across renders, so the carousel doesn't get a new callback with each swipe.
  // The index counts from 0 and the progress bar from 1, hence the + 1 there.
  const showPosition = useCallback((next: number) => {
    setPosition(next);
    haptics.selection();
  }, []);

  // The button passes the card's essay_type on as it is, "State Apply" for instance, and the notes
  // screen derives the kind from it by itself.
  return (
    <View style={styles.page}>
      <BackRow title="Essay prompts" />
      {contentCards.length === 0 ? (
        isLoading ? (
          <LottieSpinner />
        ) : (
          <NoPrompts hint={emptyHint} />
        )
      ) : (
        <>
          <View style={styles.header}>
            {!isSmall && (
              <CheckListProgressBar
                steps={contentCards.length}
                currentStep={position + 1}
                containerStyle={styles.progress}
              />
            )}
            <NovariText type="display" size="sm" weight="bold" role="heading" numberOfLines={2} adjustsFontSizeToFit>
              {title}
            </NovariText>
            {subtitle && (
              <NovariText
                type="body"
                size="md"
                weight="regular"
                color={lightTheme.colors.neutrals[600]}
                numberOfLines={1}
                adjustsFontSizeToFit
                style={styles.subtitle}
              >
                {subtitle}
              </NovariText>
            )}
          </View>
          <View style={[styles.carousel, { height: cardHeight }]}>
            <InfiniteScrollCarousel
              key={title}
              dataList={contentCards}
              renderer="CONTENT_CARD"
              onSwipeCompleted={showPosition}
            />
          </View>
          {card && <PromptDetails key={card.id} {...card} />}
          {!isSmall && card && (
            <NovariButton
              type="primary"
              size="xl"
              title={hasNote ? 'Edit Note' : 'Take notes'}
              containerStyle={styles.button}
              onPress={() =>
                router.navigate({
                  pathname: '/application/essay-detail/[essay_type]/[essay_id_for_type]',
                  params: { essay_type: card.essay_type, essay_id_for_type: card.id },
                })
              }
            />
          )}
        </>
      )}
    </View>
  );
}

/**
 * The slide-in plays only on mount. The caller's key, the card's id, mounts this anew for each
 * prompt, and without it the text would just change in place.
 */
function PromptDetails({ wordCount, condition }: PromptCard) {
  return (
    <CloudGradient style={styles.details}>
      <Animated.View entering={SlideInRight.duration(500)} style={texts}>
        {[`${wordCount} word count`, condition].map((text, line) => (
          <NovariText
            // biome-ignore lint/suspicious/noArrayIndexKey: two lines, each with its own meaning
            key={line}
            type="body"
            size="md"
            weight="medium"
            numberOfLines={1}
            adjustsFontSizeToFit
          >
            {`• ${text}`}
          </NovariText>
        ))}
      </Animated.View>
      <NovariImage source={ImageIndex.BrandAvatarDog} style={styles.dog} />
    </CloudGradient>
  );
}

/**
 * The hint comes from the caller, because a portal and a school have different reasons for an
 * empty page.
 */
function NoPrompts({ hint }: { hint: string }) {
  return (
    <View style={styles.empty}>
      <NovariText type="body" size="lg" weight="bold" style={styles.centered}>
        Nothing to write here
      </NovariText>
      <NovariText
        type="body"
        size="md"
        weight="regular"
        color={lightTheme.colors.neutrals[600]}
        style={styles.centered}
      >
        {hint}
      </NovariText>
    </View>
  );
}

const texts = plainStyle({ flex: 1, gap: lightTheme.spacing.xxs });
/**
 * The carousel may shrink below its computed height, down to 200, when the page is too short for
 * everything. The negative margin of details pulls it up over the carousel's lower edge, and the
 * button's automatic top margin pushes it to the bottom of the page.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }, rt) => ({
  page: {
    flex: 1,
    paddingTop: rt.insets.top + spacing.xs,
    paddingBottom: Math.max(rt.insets.bottom, spacing.sm),
    backgroundColor: colors.brand.white,
  },
  header: { paddingHorizontal: spacing.sm, paddingTop: spacing.xs },
  progress: { marginBottom: 20 },
  subtitle: { marginTop: 10 },
  carousel: { flexShrink: 1, minHeight: 200, marginTop: spacing.xs },
  details: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing.xs,
    width: '90%',
    marginTop: -15,
    padding: spacing.sm,
    borderRadius: 20,
    overflow: 'hidden',
  },
  dog: { width: 48, height: 48, borderRadius: radius.full },
  button: { marginTop: 'auto', marginHorizontal: spacing.sm },
  empty: { flex: 1, justifyContent: 'center', gap: spacing.xs, padding: spacing.md },
  centered: { textAlign: 'center' },
}));
