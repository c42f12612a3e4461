import { Platform, Pressable } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { breakpoints } from '@/design/theme/breakpoints';
import { TokenAnimatedText } from './TokenAnimatedText';

type Props = {
  text: string;
  onComplete?: () => void;
  /** The way back takes some of the room. */
  goBackEnabled: boolean;
  skipAnimation?: boolean;
  onPress?: () => void;
};

/** Tiko's speech bubble. */
export function TokenAnimatedBubbleBase({ text, onComplete, goBackEnabled, skipAnimation, onPress }: Props) {
  const { rt } = useUnistyles();
  // three lines of the usual size would reach over what lies below the band
  const isSmall = rt.screen.width < breakpoints.iPhone;
  const share = goBackEnabled ? 0.65 : isSmall ? 0.76 : 0.8;
  return (
    <Animated.View layout={growing} style={[styles.bubble, { maxWidth: share * (rt.screen.width - 20) }]}>
      <Pressable
        role={onPress && 'button'}
        aria-label={text}
        disabled={!onPress}
        onPress={onPress}
        style={styles.inside}
      >
        <TokenAnimatedText
          text={text}
          onComplete={onComplete}
          skipAnimation={skipAnimation}
          novariTextProps={{ type: 'body', size: isSmall ? 'sm' : 'md', weight: 'regular' }}
        />
      </Pressable>
    </Animated.View>
  );
}

// a browser would stretch the text together with the bubble
const growing = Platform.OS === 'web' ? undefined : LinearTransition;

const styles = StyleSheet.create(({ colors, radius }) => ({
  bubble: {
    ...shadowStyle,
    alignSelf: 'flex-start',
    borderRadius: radius.lg,
    borderTopLeftRadius: 3,
    backgroundColor: colors.brand.lightBlue,
  },
  inside: { padding: 12 },
}));
