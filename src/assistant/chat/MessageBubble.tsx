import Markdown from 'react-native-markdown-display';
import Animated, { LinearTransition, SlideInDown, SlideOutLeft, SlideOutRight } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { FontIndex } from '@/design/text/FontIndex';
import { lightTheme } from '@/design/theme/lightTheme';
import { openInAppBrowser } from '@/platform/openAddress';

const { colors, spacing } = lightTheme;
const { DMSans } = FontIndex;

/** What one side says, in markdown: the student on the right, Tiko on the left. */
export function MessageBubble({ text, isUser }: { text: string; isUser: boolean }) {
  return (
    <Animated.View
      entering={SlideInDown.duration(isUser ? 500 : 700)}
      exiting={(isUser ? SlideOutRight : SlideOutLeft).duration(300)}
      layout={LinearTransition.springify()}
      style={[styles.bubble, isUser ? styles.student : styles.tiko]}
    >
      <Markdown style={isUser ? studentText : tikoText} onLinkPress={openLink}>
        {text}
      </Markdown>
    </Animated.View>
  );
}

/** The renderer itself would open any address, other apps' too; "true" would have it do so. */
function openLink(address: string): boolean {
  void openInAppBrowser(address);
  return false;
}

const markdownStyle = (color: string) => ({
  body: { fontFamily: DMSans.Regular_400, fontSize: 16, color },
  strong: { fontFamily: DMSans.Bold_700, fontWeight: 'normal' as const },
  paragraph: { marginTop: 0, marginBottom: 0 },
  ordered_list: { marginTop: spacing.xxs },
  ordered_list_icon: { marginHorizontal: spacing.xxs },
});
const studentText = markdownStyle(colors.brand.white);
const tikoText = markdownStyle(colors.neutrals[500]);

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
