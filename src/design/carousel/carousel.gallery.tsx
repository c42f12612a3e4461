/*
 * Puts the carousels on one page with sample data. The essay carousel reports its position, which
 * drives the progress bar and the label, and a button switches between the full list and three
 * cards. The other samples run on their own and share no state with it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';
import { CheckListProgressBar } from './CheckListProgressBar';
import { CAROUSEL_RENDERERS } from './carouselRenderers';
import { FunFacts } from './FunFacts';
import { HorizontalListDots } from './HorizontalListDots';
import { ImageCarousel } from './ImageCarousel';
import { InfiniteScrollCarousel } from './InfiniteScrollCarousel';

/** A landscape in an address of its own: it needs no server. */
function landscape(sky: string, hill: string, sun: string): string {
  // The encoding is needed because a bare `#` of a colour would end the data and begin a fragment.
  // `slice` lets the square drawing cover a frame of any shape, cropped rather than distorted.
  return `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40" preserveAspectRatio="xMidYMid slice">
      <path fill="${sky}" d="M0 0h40v40H0z"/><circle cx="27" cy="12" r="5" fill="${sun}"/>
      <path fill="${hill}" d="M0 30q10-12 20-4t20-2v16H0z"/><path fill="${sun}" d="M9 24h8v10H9zM13 18l5 6H8z"/></svg>`,
  )}`;
}

/**
 * Serves both the looping photos and the self-moving pictures; the first uses `id` in its keys,
 * the second `url`.
 */
const PHOTOS = [
  { id: 'morning', url: landscape('#C1BAFF', '#503EF1', '#FFD4AC') },
  { id: 'noon', url: landscape('#AAC9FF', '#17B26A', '#FEDF89') },
  { id: 'evening', url: landscape('#FFB68D', '#050C9F', '#FFF1F1') },
];

/**
 * One text is much longer than the others, to show how a card copes with it. It comes second, so
 * it is still there when only three cards are shown.
 */
const ESSAYS = [
  { id: 1, description: 'Tell us about a place where you feel at home, and what you bring to it.' },
  {
    id: 2,
    description:
      'Some students have a background, an interest or a talent that they believe their application would be incomplete without. If this sounds like you, then please share your story. Think of what you do when nobody asks you to: the project in the garage, the cousin you help with homework, the team you lead on Saturdays. Write about one moment, in detail, and what changed after it. We read every word, so take your time, and let somebody who knows you well read it before you send it.',
  },
  { id: 3, description: 'Describe a problem that you have solved, or one that you would like to solve.' },
  { id: 4, description: 'What have you read, seen or heard lately that you still think about?' },
  { id: 5, description: 'Which of your teachers would you thank first, and what for?' },
];

/**
 * Texts of unequal length, so the pages differ in how much they have to hold.
 */
const FACTS = [
  { title: 'Small classes', text: 'Most courses here have fewer than twenty students.' },
  {
    title: 'A lake on campus',
    text: 'In winter it freezes, and the whole school meets there on skates. Bring a thermos of cocoa.',
  },
  { title: 'Free rides home', text: 'A night bus takes students home until two in the morning.' },
];

function Gallery() {
  // Counted from 0, hence the `+ 1` for the progress bar and the label.
  const [position, setPosition] = useState(0);
  // Either all five essays or 3; the list is cut to its first `count` entries.
  const [count, setCount] = useState(ESSAYS.length);
  // Nothing ever changes it: 150 of a width of 300 keeps both rows of dots half-way between the
  // first page and the second, where the change of size and colour can be looked at.
  const between = useSharedValue(150);

  return (
    <View style={styles.list}>
      <CheckListProgressBar steps={count} currentStep={position + 1} />
      <View style={[styles.fullWidth, styles.cards]}>
        <InfiniteScrollCarousel
          dataList={ESSAYS.slice(0, count)}
          renderer={CAROUSEL_RENDERERS.CONTENT_CARD}
          onSwipeCompleted={setPosition}
        />
      </View>
      <View style={styles.row}>
        <NovariText type="body" size="md">{`Card ${position + 1} of ${count}`}</NovariText>
        <NovariButton
          type="secondary"
          size="sm"
          color="gray"
          title={count === 3 ? 'All cards' : 'Three cards'}
          onPress={() => {
            setCount(count === 3 ? ESSAYS.length : 3);
            // The carousel's own effect reports 0 only when it first appears, not when its list
            // changes. Without this, somebody on the fifth card would read "Card 5 of 3".
            setPosition(0);
          }}
        />
      </View>
      <View style={[styles.fullWidth, styles.photos]}>
        <InfiniteScrollCarousel dataList={PHOTOS} renderer={CAROUSEL_RENDERERS.PARALLAX_PHOTO} />
      </View>
      <ImageCarousel sources={PHOTOS} autoScrollCarousel viewingDurationInMs={3000} width={358} height={220} />
      <View style={styles.row}>
        <HorizontalListDots length={5} scrollX={between} width={300} />
        <HorizontalListDots length={5} scrollX={between} width={300} size={{ normal: 6, selected: 14 }} />
      </View>
      <FunFacts data={FACTS} />
    </View>
  );
}

/**
 * The looping carousel has only `flex: 1`, so its height must come from the views around it, here
 * 402 and 354. The negative margins widen them by `spacing.sm` on each side.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  list: { gap: spacing.md },
  fullWidth: { marginHorizontal: -spacing.sm },
  cards: { height: 402 },
  photos: { height: 354 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));

export default { title: 'Carousels', Gallery };
