/*
 * Presents one game on a full page: a picture in a disc with the start button under it, then a
 * line of status, the title and, if there is one, a description. The school's two colours trade
 * places: the lighter one is for texts on the darker page, the darker one for the label and icon
 * on the lighter button. So the pair must be readable both ways. Pressing the button opens the
 * game's route with values from the record.
 */
import { router } from 'expo-router';
import { Pressable, View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { lighteningShadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import type { SchoolColors } from '@/school/profile/parseSchoolColors';
import type { AnyGame } from '@/services/games/AnyGame';
import { useClearOfThumbnails } from '../gallery/galleryMeasures';
import { PageShade } from './PageShade';

type Props = {
  game: AnyGame;
  schoolColors: SchoolColors;
  thumbnailStripHeight: SharedValue<number>;
  /**
   * Becomes the top padding of the whole content, so it moves the disc and the button down as
   * well, not just the title.
   */
  gameTitleTopOffset: number;
  /**
   * Changes the line of status and nothing else: a completed game can still be opened with the
   * same button.
   */
  isCompleted?: boolean;
};

/** A gallery page that leads into one of the school's games. */
export function MediaGame({ game, schoolColors, isCompleted = false, ...place }: Props) {
  const { lighter, darker } = schoolColors;
  const clear = useClearOfThumbnails(place.thumbnailStripHeight);
  // The names in `params` must match the bracketed parts of the path, since the router fills those
  // by name. The sequence key is made text, as parts of a route are: 3 becomes '3'.
  const play = () =>
    router.navigate({
      pathname: '/game/[id]/web/[sourceType]/[segment]',
      params: { id: game.entity_id, sourceType: game.source_type, segment: String(game.game_sequence_key) },
    });

  return (
    <View style={[styles.page, { backgroundColor: darker }]}>
      <Animated.View style={clear}>
        <View style={[styles.content, { paddingTop: place.gameTitleTopOffset }]}>
          <View style={styles.upper}>
            <View style={[styles.disc, { backgroundColor: lighter }]}>
              <NovariImage source={ThiingsIndex.tabletopArcadeMachine} contentFit="contain" style={styles.machine} />
            </View>
            <Pressable role="button" onPress={play} style={[styles.button, { backgroundColor: lighter }]}>
              <NovariText type="body" size="md" weight="bold" color={darker}>
                {game.start_game_cta_text || 'Start Game'}
              </NovariText>
              <IconIndex.ArcadePlay color={darker} width={20} height={20} />
            </Pressable>
          </View>
          <View style={styles.texts}>
            <NovariText type="body" size="lg" weight="bold" color={lighter}>
              {isCompleted ? "You've already completed this game." : 'New game for you!'}
            </NovariText>
            <NovariText type="body" size="md" weight="regular" color={lighter} style={styles.title}>
              {game.title}
            </NovariText>
            {game.display_description ? (
              <NovariText
                type="body"
                size="md"
                weight="regular"
                color={lighter}
                numberOfLines={2}
                style={styles.description}
              >
                {game.display_description}
              </NovariText>
            ) : null}
          </View>
        </View>
      </Animated.View>
      <PageShade />
    </View>
  );
}

/**
 * The disc shrinks by its height, and `aspectRatio: 1` makes the width follow. Its radius is more
 * than half of any height it can have, so it stays round. The machine is measured in percent to
 * shrink along: 185.6 high in a disc of 232, 120 in one of 150.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  page: { flex: 1 },
  content: { flex: 1, justifyContent: 'space-between', gap: spacing.sm, paddingBottom: spacing.xs },
  // on a short phone the disc gives way, the texts don't
  upper: { flexShrink: 1, flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm, minHeight: 0 },
  disc: {
    flexShrink: 1,
    height: 232,
    aspectRatio: 1,
    borderRadius: 232,
    alignItems: 'center',
    justifyContent: 'center',
  },
  machine: { width: '80%', height: '80%' },
  button: {
    ...lighteningShadowStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm * 0.75,
    borderRadius: radius.full,
  },
  texts: { gap: spacing.xxs, paddingHorizontal: spacing.md },
  title: { opacity: 0.9 },
  description: { opacity: 0.8 },
}));
