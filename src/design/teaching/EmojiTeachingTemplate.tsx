import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { H1 } from '@/design/text/H1';
import { H2 } from '@/design/text/H2';
import { H3 } from '@/design/text/H3';
import { H4 } from '@/design/text/H4';
import { NovariText } from '@/design/text/NovariText';
import { UnseenText } from '@/design/text/UnseenText';
import { ProgressBar, type ProgressBarHandle } from './ProgressBar';
import { useTypewriterText } from './useTypewriterText';

const CHARACTER_MS = 45;
/** How long the page stays once its text is there. */
const READING_MS = 4000;
/** After Next has shown the rest of the text, so that it can be seen. */
const SKIP_MS = 750;

const HEADINGS = { h1: H1, h2: H2, h3: H3, h4: H4 };

type Props = {
  emoji: string;
  text: string;
  onBack?: () => void;
  onNext: () => void;
  nextText?: string;
  /** The whole time of the page, in place of one that fits the text. */
  customAutoNextDurationInMs?: number;
  children?: ReactNode;
  textAs?: keyof typeof HEADINGS;
};

/** One thought on a page of its own: it types itself out and moves on when there was time to read it. */
export function EmojiTeachingTemplate({
  emoji,
  text,
  onBack,
  onNext,
  nextText = 'Next',
  customAutoNextDurationInMs,
  children,
  textAs = 'h2',
}: Props) {
  const insets = useSafeAreaInsets();
  const bar = useRef<ProgressBarHandle>(null);
  const pendingEnd = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isSkipping, setIsSkipping] = useState(false);
  const typedText = useRef<string>(undefined);
  const Heading = HEADINGS[textAs];

  const duration = customAutoNextDurationInMs ?? text.length * CHARACTER_MS + READING_MS;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page's time begins with its text, and only then
  useEffect(() => {
    bar.current?.start(duration);
    const startedBar = bar.current;
    return () => {
      // a press of Next counts for the page it was made on
      clearTimeout(pendingEnd.current);
      startedBar?.reset();
    };
  }, [text]);

  const skip = () => {
    setIsSkipping(true);
    clearTimeout(pendingEnd.current);
    const end = () => bar.current?.end();
    if (isSkipping || typedText.current === text) end();
    else pendingEnd.current = setTimeout(end, SKIP_MS);
  };

  return (
    <View style={styles.page}>
      <NovariImage source={ImageIndex.BackgroundOnboarding} contentFit="cover" style={styles.background} />
      <View style={[styles.content, { paddingTop: insets.top + 10, paddingBottom: insets.bottom }]}>
        <ProgressBar ref={bar} callback={onNext} containerStyle={styles.track} barStyle={styles.bar} />
        <View style={styles.buttons}>
          {onBack ? (
            <Pressable role="button" aria-label="Go back" hitSlop={12} onPress={onBack}>
              <IconIndex.ArrowLeft color="#919399" />
            </Pressable>
          ) : (
            <View />
          )}
          <Pressable role="button" aria-label={nextText} hitSlop={12} onPress={skip}>
            <H4 color={ColorIndex.black1}>{nextText}</H4>
          </Pressable>
        </View>
        {/* a long text on a small screen */}
        <ScrollView showsVerticalScrollIndicator={false} alwaysBounceVertical={false}>
          <NovariText type="display" style={styles.emoji} aria-hidden>
            {emoji}
          </NovariText>
          <Heading customTextStyle={styles.text}>
            <TypedText text={text} isWhole={isSkipping} onTyped={() => (typedText.current = text)} />
          </Heading>
          {children}
        </ScrollView>
      </View>
    </View>
  );
}

type TypedTextProps = { text: string; isWhole: boolean; onTyped: () => void };

/** By itself, so that a letter doesn't draw the whole page anew. */
function TypedText({ text, isWhole, onTyped }: TypedTextProps) {
  const typed = useTypewriterText(text, CHARACTER_MS);
  const shown = isWhole ? text : typed;
  const report = useEffectEvent(onTyped);
  useEffect(() => {
    if (typed === text) report();
  }, [typed, text]);

  return (
    <>
      {shown}
      {/* the rest already takes its place, so that no word hops to the next line while it is typed */}
      <UnseenText>{text.slice(shown.length)}</UnseenText>
    </>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  page: { flex: 1 },
  background: { ...StyleSheet.absoluteFill },
  content: { flex: 1, paddingHorizontal: spacing.sm },
  track: { height: 4, borderRadius: 4 },
  bar: { backgroundColor: ColorIndex.brightBlue },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: spacing.xs },
  emoji: { fontSize: 88, lineHeight: 116, textAlign: 'center', marginTop: spacing.lg },
  text: { textAlign: 'center', marginTop: spacing.sm },
}));
