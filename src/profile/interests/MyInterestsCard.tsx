/*
 * Draws an interest as a card that slides aside to uncover its reaction buttons, either on one
 * line or larger with a picture. Both forms put their content into SwipeableCard, which handles
 * the swipe, the way to the lesson and the actions for screen readers. A chosen reaction travels
 * from its button through `change` to `onReactionChanged`; the card doesn't keep it but shows what
 * the next `prompt` says. The buttons are drawn later than the face, from the `settled` prompt,
 * and can lag behind it for a moment.
 */
import { useQuery } from '@tanstack/react-query';
import { router } from 'expo-router';
import { memo, type ReactNode, startTransition, useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useStable } from '@/core/utils/useStable';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { GradientView } from '@/design/surfaces/GradientView';
import { SwipeableRow } from '@/design/surfaces/SwipeableRow';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getVideoThumbnail } from '@/platform/videoThumbnails';
import type { ReactionType } from '@/services/prompts/ReactionType';
import type { InterestRow } from './mapPrompts';
import { reactionLooks } from './reactionLooks';

type Props = {
  prompt: InterestRow;
  onReactionChanged: (prompt: InterestRow, reaction: ReactionType) => void;
};

/**
 * Used for the button's style and for the width of the uncovered area, which have to agree.
 */
const BUTTON = 32;
/** How long a row shows the same card before its buttons follow (ms): not those of all rows at once. */
const REST = 400;
/**
 * Rows are spread over this many turns, TURN milliseconds apart, so that their buttons aren't all
 * drawn in the same moment.
 */
const TURNS = 8;
const TURN = 50;
const { spacing, colors } = lightTheme;
/**
 * Looks without button colours are left out here, though the filter sheet lists them too.
 */
const buttons = reactionLooks.filter(({ button }) => button);
/**
 * Three buttons need 3 * 32 = 96, two gaps and the padding on both sides. The gap and padding must
 * match the `actions` style, or the row opens too far or not far enough.
 */
const ACTIONS_WIDTH = buttons.length * BUTTON + (buttons.length - 1) * spacing.xs + 2 * spacing.sm;

/** One interest, on a single line. */
export const MyInterestsCard = memo(function MyInterestsCard(props: Props) {
  const { title } = props.prompt;
  return (
    <SwipeableCard {...props} rowStyle={styles.row} faceStyle={styles.face}>
      <View style={styles.line}>
        <NovariText type="body" size="md" weight="regular" numberOfLines={2} style={styles.title}>
          {title}
        </NovariText>
        <Category {...props.prompt} />
      </View>
    </SwipeableCard>
  );
});

/** One interest with its picture. */
export const MyInterestsSuperLikeCard = memo(function MyInterestsSuperLikeCard(props: Props) {
  const { title } = props.prompt;
  return (
    <SwipeableCard {...props} rowStyle={styles.largeRow} faceStyle={[styles.face, styles.largeFace]}>
      <MyInterestsSuperLikeImage prompt={props.prompt} />
      <View style={styles.column}>
        <NovariText type="body" size="md" weight="bold" numberOfLines={2}>
          {title}
        </NovariText>
        <Category {...props.prompt} />
      </View>
      <IconIndex.v2.Hearts width={20} height={20} color={colors.warning[700]} />
    </SwipeableCard>
  );
});

/**
 * An interest without a category gets no badge, not an empty one.
 */
const Category = ({ category }: InterestRow) =>
  category ? <BadgeV2 size="smmd" color="lightblue" label={category} /> : null;

type SwipeableProps = Props & { rowStyle: ViewStyle; faceStyle: StyleProp<ViewStyle>; children: ReactNode };

/** To the left a card slides away from the three reactions. */
function SwipeableCard({ prompt, onReactionChanged, rowStyle, faceStyle, children }: SwipeableProps) {
  // Without a lesson id the card can't be pressed and has no link role, but it can still be
  // swiped.
  const { title, lesson_strapi_document_id: lesson } = prompt;
  // while a long list flies past, nobody needs the hidden buttons, which are most of the work
  const [settled, setSettled] = useState<InterestRow>();
  // of the card on the row's face, of which the buttons may not know yet
  const change = useStable((reaction: ReactionType) => onReactionChanged(prompt, reaction));
  // Each new `prompt` starts the wait again, and the cleanup drops the old timer, so a row that is
  // reused during fast scrolling never draws buttons for the cards it skipped. The transition lets
  // React put urgent updates, such as a touch, before this work.
  useEffect(() => {
    // Prompt 13 gets turn 13 % 8 = 5 and waits 400 + 5 * 50 = 650 ms; the waits run from 400 to
    // 750 ms.
    const turn = prompt.promptId % TURNS;
    const timer = setTimeout(() => startTransition(() => setSettled(prompt)), REST + turn * TURN);
    return () => clearTimeout(timer);
  }, [prompt]);
  // Until the first wait is over, a swipe uncovers no buttons. Later the buttons may still mark
  // the previous card's reaction, yet a press goes through `change` and so to the card now on the
  // face.
  return (
    <SwipeableRow
      style={rowStyle}
      itemKey={prompt.promptId}
      actionsWidth={ACTIONS_WIDTH}
      renderActions={(close) => settled && <RightAction prompt={settled} close={close} onPress={change} />}
    >
      <Pressable
        role={lesson ? 'link' : undefined}
        aria-label={title}
        // a screen reader on a phone doesn't reach what a swipe uncovers
        accessibilityActions={buttons.map(({ segment, title: label }) => ({ name: segment, label }))}
        onAccessibilityAction={({ nativeEvent }) => {
          // The action's name is the `segment` given above, so the look is found by it again.
          const chosen = buttons.find(({ segment }) => segment === nativeEvent.actionName);
          if (chosen?.reaction) change(chosen.reaction);
        }}
        disabled={!lesson}
        onPress={() => router.navigate(`/lesson/${encodeURIComponent(lesson)}`)}
        style={faceStyle}
      >
        {children}
      </Pressable>
    </SwipeableRow>
  );
}

type RightActionProps = { prompt: InterestRow; close: () => void; onPress: (reaction: ReactionType) => void };

/**
 * Gets the settled prompt, so a new card on the face doesn't by itself change this prop; `memo`
 * can then skip the buttons until the wait ends.
 */
const RightAction = memo(function RightAction({ prompt, close, onPress }: RightActionProps) {
  return (
    <View style={styles.actions}>
      {buttons.map((look) => (
        <MyInterestsReaction
          key={look.title}
          look={look}
          interest={prompt.title}
          selected={look.reaction === prompt.reaction}
          onPress={() => {
            // The row closes on every press, also when the reaction is the one already set; that
            // one is passed on as well, since nothing here compares them.
            close();
            if (look.reaction) onPress(look.reaction);
          }}
        />
      ))}
    </View>
  );
});

type ReactionProps = {
  look: (typeof reactionLooks)[number];
  interest: string;
  selected: boolean;
  onPress: () => void;
};

/**
 * The buttons act as radios, as an interest has one reaction at a time; those not chosen are faded
 * to 0.4.
 */
function MyInterestsReaction({ look: { title, Icon, button }, interest, selected, onPress }: ReactionProps) {
  return (
    <Pressable role="radio" aria-label={`${title}: ${interest}`} aria-checked={selected} hitSlop={4} onPress={onPress}>
      <GradientView colors={button ?? []} style={[styles.button, { opacity: selected ? 1 : 0.4 }]}>
        <Icon width={18} height={18} color={colors.brand.white} />
      </GradientView>
    </Pressable>
  );
}

function MyInterestsSuperLikeImage({ prompt: { isVideo, media } }: { prompt: InterestRow }) {
  // Keyed by the address, so cards with the same video share one still. A 'static' result isn't
  // fetched again, and without retries a failure leads straight to the fallback picture.
  const { data: still, isPending } = useQuery({
    queryKey: ['prompt-thumbnail', media],
    // The empty string only satisfies the type: `enabled` keeps the query from running without
    // `media`.
    queryFn: () => getVideoThumbnail(media ?? '', 0, 0.2),
    enabled: isVideo && !!media,
    staleTime: 'static',
    retry: false,
  });
  // A disabled query is pending too. Without the first two checks, a plain image or a video
  // without an address would show the spinner forever.
  if (isVideo && media && isPending) {
    return (
      <View style={styles.picture}>
        <ActivityIndicator color={colors.brand.boldPurple} />
      </View>
    );
  }
  // A video whose still failed or can't be made shows the brand picture; for anything else `media`
  // is the picture itself.
  return <NovariImage source={isVideo ? (still ?? ImageIndex.BrandAvatarDog) : media} style={styles.picture} />;
}

/**
 * Each row has the same corner radius as its face, so the grey behind doesn't show at the corners
 * of a closed card.
 */
const styles = StyleSheet.create((theme) => ({
  row: { borderRadius: theme.radius.mdlg, backgroundColor: theme.colors.neutrals[300] },
  largeRow: { borderRadius: theme.radius.lg, backgroundColor: theme.colors.neutrals[300] },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.xs,
    paddingHorizontal: theme.spacing.sm,
  },
  button: {
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius.md,
  },
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.xs,
    minHeight: 46,
    paddingHorizontal: theme.spacing.sm,
    paddingVertical: theme.spacing.xxs,
    borderRadius: theme.radius.mdlg,
    backgroundColor: theme.colors.neutrals[50],
  },
  largeFace: {
    paddingHorizontal: theme.spacing.xs,
    paddingVertical: theme.spacing.xs,
    borderRadius: theme.radius.lg,
    backgroundColor: theme.colors.brand.white,
  },
  line: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.spacing.xs,
  },
  column: { flexGrow: 1, flexShrink: 1, flexBasis: 0, gap: theme.spacing.xxs },
  title: { flexShrink: 1 },
  picture: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius.lg,
    backgroundColor: theme.colors.neutrals[50],
  },
}));
