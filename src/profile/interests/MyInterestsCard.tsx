import { useQuery } from '@tanstack/react-query';
import { type Href, router } from 'expo-router';
import { memo, type RefObject, startTransition, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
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
  /** With its picture, as super likes are. */
  isLarge?: boolean;
};

const BUTTON = 32;
/** How long a row shows the same card before its buttons follow (ms): not those of all rows at once. */
const REST = 400;
const TURNS = 8;
const TURN = 50;
const { spacing, colors } = lightTheme;
const buttons = reactionLooks.filter(({ button }) => button);
const ACTIONS_WIDTH = buttons.length * BUTTON + (buttons.length - 1) * spacing.xs + 2 * spacing.sm;

/** One interest. To the left it slides away from the three reactions. */
export const MyInterestsCard = memo(function MyInterestsCard({ prompt, onReactionChanged, isLarge = false }: Props) {
  const { title, category, lesson_strapi_document_id: lesson } = prompt;
  // while a long list flies past, nobody needs the hidden buttons, which are most of the work
  const [settled, setSettled] = useState<InterestRow>();
  const shown = useRef(prompt);
  shown.current = prompt;
  useEffect(() => {
    const turn = prompt.promptId % TURNS;
    const timer = setTimeout(() => startTransition(() => setSettled(prompt)), REST + turn * TURN);
    return () => clearTimeout(timer);
  }, [prompt]);
  const badge = !!category && <BadgeV2 size="smmd" color="lightblue" label={category} />;
  return (
    <SwipeableRow
      style={isLarge ? styles.largeRow : styles.row}
      itemKey={prompt.promptId}
      actionsWidth={ACTIONS_WIDTH}
      renderActions={(close) =>
        settled && <Reactions prompt={settled} shown={shown} close={close} onReactionChanged={onReactionChanged} />
      }
    >
      <Pressable
        role={lesson ? 'link' : undefined}
        aria-label={title}
        // a screen reader on a phone doesn't reach what a swipe uncovers
        accessibilityActions={buttons.map(({ segment, title: label }) => ({ name: segment, label }))}
        onAccessibilityAction={({ nativeEvent }) => {
          const chosen = buttons.find(({ segment }) => segment === nativeEvent.actionName);
          if (chosen?.reaction) onReactionChanged(prompt, chosen.reaction);
        }}
        disabled={!lesson}
        onPress={() => router.navigate(`/lesson/${encodeURIComponent(lesson)}` as Href)}
        style={[styles.face, isLarge && styles.largeFace]}
      >
        {isLarge && <Thumbnail prompt={prompt} />}
        <View style={isLarge ? styles.column : styles.line}>
          <NovariText
            type="body"
            size="md"
            weight={isLarge ? 'bold' : 'regular'}
            numberOfLines={2}
            style={!isLarge && styles.title}
          >
            {title}
          </NovariText>
          {badge}
        </View>
        {isLarge && <IconIndex.v2.Hearts width={20} height={20} color={colors.warning[700]} />}
      </Pressable>
    </SwipeableRow>
  );
});

type ReactionsProps = Pick<Props, 'prompt' | 'onReactionChanged'> & {
  /** The card on the row's face, of which the buttons may not know yet. */
  shown: RefObject<InterestRow>;
  close: () => void;
};

const Reactions = memo(function Reactions({ prompt, shown, close, onReactionChanged }: ReactionsProps) {
  return (
    <View style={styles.actions}>
      {buttons.map(({ reaction, title: name, Icon, button }) => (
        <Pressable
          key={name}
          role="radio"
          aria-label={`${name}: ${prompt.title}`}
          aria-checked={reaction === prompt.reaction}
          hitSlop={4}
          onPress={() => {
            close();
            if (reaction) onReactionChanged(shown.current, reaction);
          }}
        >
          <GradientView
            colors={button ?? []}
            style={[styles.button, { opacity: reaction === prompt.reaction ? 1 : 0.4 }]}
          >
            <Icon width={18} height={18} color={colors.brand.white} />
          </GradientView>
        </Pressable>
      ))}
    </View>
  );
});

function Thumbnail({ prompt: { isVideo, media } }: { prompt: InterestRow }) {
  const { data: still, isPending } = useQuery({
    queryKey: ['prompt-thumbnail', media],
    queryFn: () => getVideoThumbnail(media ?? '', 0, 0.2),
    enabled: isVideo && !!media,
    staleTime: 'static',
    retry: false,
  });
  if (isVideo && media && isPending) {
    return (
      <View style={styles.picture}>
        <ActivityIndicator color={colors.brand.boldPurple} />
      </View>
    );
  }
  return <NovariImage source={isVideo ? (still ?? ImageIndex.BrandAvatarDog) : media} style={styles.picture} />;
}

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
