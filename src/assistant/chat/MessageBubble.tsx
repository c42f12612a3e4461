/*
 * Draws one chat message as a bubble that slides in from below and leaves towards its own side.
 * `isUser` decides what differs between the two speakers: the time of entry, the way out, the
 * alignment, the tight corner and the colours.
 */
import Animated, { LinearTransition, SlideInDown, SlideOutLeft, SlideOutRight } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariMarkdown } from '@/design/text/NovariMarkdown';
import { lightTheme } from '@/design/theme/lightTheme';

const { colors, spacing } = lightTheme;

/** What one side says, in markdown: the student on the right, Tiko on the left. */
export function MessageBubble({ text, isUser }: { text: string; isUser: boolean }) {
  // The layout transition lets a bubble spring to its new place when the list around it changes,
  // where it would otherwise jump.
  return (
    <Animated.View
      entering={SlideInDown.duration(isUser ? 500 : 700)}
      exiting={(isUser ? SlideOutRight : SlideOutLeft).duration(300)}
      layout={LinearTransition.springify()}
      style={[styles.bubble, isUser ? styles.student : styles.tiko]}
    >
      <NovariMarkdown
        text={text}
        size="md"
        weight="regular"
        color={isUser ? colors.brand.white : colors.neutrals[500]}
        partStyles={listStyles}
      />
    </Animated.View>
  );
}

const listStyles = {
  ordered_list: { marginTop: spacing.xxs },
  ordered_list_icon: { marginHorizontal: spacing.xxs },
};

/**
 * The corner of 3 replaces the shared radius at one top corner, since a radius for a single corner
 * wins over `borderRadius`.
 */
const styles = StyleSheet.create((theme) => ({
  bubble: {
    ...shadowStyle,
    maxWidth: '80%',
    marginVertical: theme.spacing.xxs,
    padding: 12,
    borderRadius: theme.radius.lg,
  },
  student: { alignSelf: 'flex-end', borderTopRightRadius: 3, backgroundColor: theme.colors.brand.boldPurple },
  tiko: { alignSelf: 'flex-start', borderTopLeftRadius: 3, backgroundColor: theme.colors.brand.lightBlue },
}));
