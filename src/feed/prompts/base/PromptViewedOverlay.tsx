import { colord } from 'colord';
import { useMemo } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet, UnistylesRuntime } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { cover } from '../../plainStyles';
import { useFading } from '../../useFading';
import { usePromptData, usePromptVisit } from '../PromptContext';

/** Younger than that (ms), the student still remembers. */
const REMEMBERED = 10_000;
/** How long it takes to go (ms). */
const FADE = 300;
/** Here the middle of a card is where its reactions are. */
const LOW_SCREEN = 740;

type Props = {
  color?: string;
  opacity?: number;
  onOverlayPress?: () => void;
  /** The card has reactions at its lower right: on a low screen the notice keeps clear of them. */
  hasReactions?: boolean;
};

/** Whether the notice lies over the card. */
export function useViewedNotice(): boolean {
  const { user_prompt_uuid } = usePromptData().prompt;
  const { seenAt, isOverlayDismissed } = usePromptVisit();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the clock is read anew for another card
  return useMemo(
    () => !!seenAt && !isOverlayDismissed && Date.now() - seenAt > REMEMBERED,
    [seenAt, isOverlayDismissed, user_prompt_uuid],
  );
}

/** Lies over a card that the student has seen before, until it is tapped away. */
export function PromptViewedOverlay({
  color = lightTheme.colors.black,
  opacity = 0.7,
  onOverlayPress,
  hasReactions = false,
}: Props) {
  const { user_prompt_uuid } = usePromptData().prompt;
  const { onDismissViewedOverlay } = usePromptVisit();
  const isShown = useViewedNotice();
  if (!useFading(isShown, FADE)) return null;

  const isRaised = hasReactions && UnistylesRuntime.screen.height < LOW_SCREEN;
  const shade = (alpha: number) => colord(color).alpha(alpha).toRgbString();
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[
        cover,
        { pointerEvents: isShown ? 'auto' : 'none' },
        cssTransition('opacity', { opacity: isShown ? 1 : 0 }, { duration: FADE }),
      ]}
    >
      <Pressable
        role="button"
        aria-label="Viewed. You've already seen this prompt."
        onPress={onOverlayPress ?? (() => onDismissViewedOverlay(user_prompt_uuid))}
        style={cover}
      >
        <GradientView
          colors={[shade(0), shade(opacity), shade(0)]}
          {...DOWN}
          style={[styles.notice, isRaised && styles.raised]}
        >
          <View style={[styles.words, { backgroundColor: shade(WORDS_SHADE) }]}>
            <BadgeV2
              color="gray"
              size="md"
              label="Viewed"
              IconLeading={IconIndex.v2.EyeOpen}
              containerStyle={styles.badge}
            />
            <NovariText type="body" size="md" weight="medium" color="white" style={styles.text}>
              {"You've already seen this prompt.\nReact to change your answer or swipe up to see the next prompt."}
            </NovariText>
          </View>
        </GradientView>
      </Pressable>
    </Animated.View>
  );
}

/** The card's own text shines through the rest. */
const WORDS_SHADE = 0.8;

const styles = StyleSheet.create(({ radius, spacing }) => ({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing.lg },
  words: {
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.xs,
    borderRadius: radius.mdlg,
  },
  // above "Your previous answer", and left of the buttons
  raised: { paddingLeft: spacing.sm, paddingRight: 66, paddingBottom: 165 },
  badge: { alignSelf: 'center' },
  text: { textAlign: 'center' },
}));
