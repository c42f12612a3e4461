/*
 * Fills a screen with messages that appear one by one and a button that wakes when the last is
 * out. The route's parameters decide the rest: the picture at the top, the headings, the button's
 * label and the way on. `usePacedReveal` counts how many messages are out, and from that count
 * come both the slice given to `TikoMonologue` and the state of the button.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useSerializedNavigation } from '@/shell/navigation/useSerializedNavigation';
import { usePacedReveal } from '../usePacedReveal';
import { TikoMonologue } from './TikoMonologue';

/** What the opening screen hands over. */
export type TypewriterParams = {
  messages: string[];
  /** Bold, over the first message. */
  messageTitle?: string;
  /** Address of the picture at the top; with the next route "badges" a short text, such as an emoji. */
  svg?: string;
  imageTitle?: string;
  buttonText?: string;
  /**
   * The `string & {}` accepts any route while editors still suggest the two named ones, which a
   * plain `string` would swallow.
   */
  nextRoute?: 'badges' | 'zadezud' | (string & {});
  /**
   * The badge is read for the route 'zadezud' alone, where it becomes the heading above
   * `messageTitle`.
   */
  nextRouteParams?: { result?: { badge?: string } };
  hasToGoBack?: boolean;
};

/** A link opens the screen without anything to say. */
const NOTHING_NEW = ["That's all from me for now. Let's get back to finding your college!"];

/** Tiko says a few things one after another, then lets the student go on. */
export function TypeWriterScreen() {
  const { getDeserializedParams, goBack } = useSerializedNavigation<TypewriterParams>();
  const params = getDeserializedParams();
  const { messageTitle, svg, imageTitle, buttonText, nextRoute, nextRouteParams, hasToGoBack } = params;
  // The type promises an array, but a link may bring none, so it is checked here. An empty array
  // passes the check and counts as done at once, with no bubble shown.
  const messages = Array.isArray(params.messages) ? params.messages : NOTHING_NEW;
  // One second between messages.
  const shown = usePacedReveal(messages.length, 1000);
  const isDone = shown >= messages.length;
  // Decides how `svg` is read, as text or as the address of an image, and also the size of the
  // button.
  const isBadge = nextRoute === 'badges';

  const goOn = () => {
    // Compares identity, not content: the constant itself marks a screen opened without messages.
    // A copy of it, or the same sentence handed over as a parameter, would not match.
    if (messages === NOTHING_NEW) goBack('/');
    else if (hasToGoBack) goBack();
  };

  // Without `svg` the whole block at the top goes, and `imageTitle` with it. The button's label
  // uses `||`, so an empty text becomes "Next" just as a missing one does.
  return (
    <View style={styles.screen}>
      {!!svg && (
        <View style={styles.picture}>
          <View style={styles.circle}>
            {isBadge ? (
              <NovariText type="body" style={{ fontSize: 44 }}>
                {svg}
              </NovariText>
            ) : (
              <NovariImageCloudinary uri={svg} contentFit="contain" style={{ width: 44, height: 44 }} />
            )}
          </View>
          {!!imageTitle && (
            <NovariText type="body" size="sm" weight="bold" color={lightTheme.colors.brand.boldPurple}>
              {imageTitle}
            </NovariText>
          )}
        </View>
      )}
      <TikoMonologue
        texts={messages.slice(0, shown)}
        headings={[nextRoute === 'zadezud' ? nextRouteParams?.result?.badge : undefined, messageTitle]}
        isDone={isDone}
        fadesAtTop
      />
      <View style={styles.button}>
        <NovariButton
          type="primary"
          size={isBadge ? 'xl' : 'lg'}
          title={buttonText || 'Next'}
          disabled={!isDone}
          onPress={goOn}
        />
      </View>
    </View>
  );
}

/**
 * Top and bottom take the larger of inset and spacing, so the content clears the system bars and
 * still has a margin on a device without insets.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }, rt) => ({
  screen: {
    flex: 1,
    paddingTop: Math.max(rt.insets.top, spacing.sm),
    paddingHorizontal: spacing.sm,
    backgroundColor: colors.brand.white,
  },
  picture: { alignItems: 'center', gap: spacing.xxs, paddingVertical: spacing.md },
  circle: {
    width: 90,
    height: 90,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.brand.lightPurple,
    borderRadius: radius.full,
  },
  button: { paddingBottom: Math.max(rt.insets.bottom, spacing.xs) },
}));
