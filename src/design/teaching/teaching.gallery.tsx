/*
 * Shows the teaching page inside a frame of phone height, then a progress bar with buttons for its
 * handle, then a blinking and a still cursor. The page and the bar don't know of each other: each
 * reports through a callback, which counts up a state of its own in Gallery.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';
import { EmojiTeachingTemplate } from './EmojiTeachingTemplate';
import { ProgressBar, type ProgressBarHandle } from './ProgressBar';
import { TypingIndicator } from './TypingIndicator';

/**
 * Neighbouring texts must differ, the last and the first included: the template starts its time
 * anew only when the text changes.
 */
const PAGES = [
  { emoji: '📅', text: 'Every college has dates of its own.\nWrite down the ones of yours.' },
  {
    emoji: '📓',
    text: 'After a visit, note what you liked, and what you didn’t.\n\nNobody else reads it. In spring, when the letters have come, you will be glad that you did!',
  },
];

function Gallery() {
  // Counts on without an end, while the remainder picks the sample: at 2 the first text is back
  // under the label "Page 3". Back is offered only above 0, so the number is never negative and
  // the index always fits.
  const [page, setPage] = useState(0);
  const { emoji, text } = PAGES[page % PAGES.length] as (typeof PAGES)[number];
  const bar = useRef<ProgressBarHandle>(null);
  // Goes up only when a fill has run to its end. A reset on the way cancels the animation, and a
  // cancelled one doesn't call back.
  const [fills, setFills] = useState(0);

  return (
    <View style={styles.list}>
      <View style={styles.phone}>
        <EmojiTeachingTemplate
          emoji={emoji}
          text={text}
          onNext={() => setPage((current) => current + 1)}
          onBack={page > 0 ? () => setPage(page - 1) : undefined}
        >
          <NovariText type="body" size="sm" style={styles.page}>{`Page ${page + 1}`}</NovariText>
        </EmojiTeachingTemplate>
      </View>
      <ProgressBar ref={bar} callback={() => setFills((count) => count + 1)} containerStyle={styles.track} />
      <View style={styles.row}>
        <NovariButton type="secondary" size="sm" color="gray" title="Start" onPress={() => bar.current?.start()} />
        <NovariButton type="secondary" size="sm" color="gray" title="End" onPress={() => bar.current?.end()} />
        <NovariButton type="secondary" size="sm" color="gray" title="Reset" onPress={() => bar.current?.reset()} />
        <NovariButton type="secondary" size="sm" color="gray" title="Again" onPress={() => bar.current?.reset(true)} />
        <NovariText type="body" size="sm">{`Filled ${fills} times`}</NovariText>
      </View>
      <View style={styles.row}>
        <TypingIndicator height={24} animated />
        <TypingIndicator height={24} animated={false} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  list: { gap: spacing.sm },
  phone: { height: 560, borderRadius: radius.lg, overflow: 'hidden' },
  page: { textAlign: 'center', marginTop: spacing.sm },
  track: { backgroundColor: ColorIndex.grey400, borderRadius: radius.md },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.xs },
}));

export default { title: 'Teaching', Gallery };
