import { memo, type Ref, useCallback, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { useStable } from '@/core/utils/useStable';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { NovariText } from '@/design/text/NovariText';
import type { NovariTextVariant } from '@/design/text/NovariText.types';
import { lightTheme } from '@/design/theme/lightTheme';

type TokenAnimatedTextHandle = { startAnimation: () => void; resetAnimation: () => void };

type Props = {
  ref?: Ref<TokenAnimatedTextHandle>;
  text: string;
  /** How fast it types: so many characters in so many milliseconds. */
  numberOfCharsPerToken?: number;
  delayBetweenTokenMs?: number;
  containerStyle?: StyleProp<ViewStyle>;
  novariTextProps: NovariTextVariant;
  additionalNovariTextStyle?: StyleProp<TextStyle>;
  onComplete?: () => void;
  autoStart?: boolean;
  /** The whole text at once. */
  skipAnimation?: boolean;
};

/** A text that types itself, with a cursor while it does. */
export function TokenAnimatedText({ containerStyle, additionalNovariTextStyle, ...typing }: Props) {
  return (
    <View style={containerStyle}>
      <NovariText {...typing.novariTextProps} style={additionalNovariTextStyle}>
        <Letters {...typing} />
      </NovariText>
    </View>
  );
}

/** They stand alone, since they change with each frame. */
function Letters({
  ref,
  text,
  numberOfCharsPerToken = 6,
  delayBetweenTokenMs = 30,
  novariTextProps,
  onComplete,
  autoStart = true,
  skipAnimation = false,
}: Omit<Props, 'containerStyle' | 'additionalNovariTextStyle'>) {
  const [length, setLength] = useState(0);
  const [isTyping, setIsTyping] = useState(false);
  const frame = useRef(0);
  const complete = useStable(() => onComplete?.());

  const finish = useCallback(() => {
    setLength(text.length);
    setIsTyping(false);
    complete();
  }, [text, complete]);

  const startAnimation = useCallback(() => {
    cancelAnimationFrame(frame.current);
    const duration = Math.ceil(text.length / numberOfCharsPerToken) * delayBetweenTokenMs;
    const start = performance.now();
    const type = () => {
      const share = (performance.now() - start) / duration;
      if (!(share < 1)) return finish();
      setLength(Math.floor(share * text.length));
      frame.current = requestAnimationFrame(type);
    };
    setIsTyping(true);
    type();
  }, [text, numberOfCharsPerToken, delayBetweenTokenMs, finish]);

  const resetAnimation = useCallback(() => {
    cancelAnimationFrame(frame.current);
    setLength(0);
    setIsTyping(false);
  }, []);

  useImperativeHandle(ref, () => ({ startAnimation, resetAnimation }), [startAnimation, resetAnimation]);

  // before anything is drawn: the new text would flash at the length of the old one
  useLayoutEffect(() => {
    if (skipAnimation) finish();
    else if (autoStart) startAnimation();
    return () => cancelAnimationFrame(frame.current);
  }, [skipAnimation, autoStart, finish, startAnimation]);

  // half of an emoji would flash as a question mark
  const typed = text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');
  return (
    <>
      {typed}
      {isTyping && <Cursor {...novariTextProps} />}
      {/* keeps its place, or lines would break anew with each word */}
      <NovariText {...novariTextProps} color="transparent" aria-hidden>
        {text.slice(typed.length)}
      </NovariText>
    </>
  );
}

const Cursor = memo(function Cursor(look: NovariTextVariant) {
  return (
    <NovariAnimatedText {...look} color={lightTheme.colors.brand.darkPurple} style={blinking}>
      |
    </NovariAnimatedText>
  );
});

const blinking = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: 500,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;
