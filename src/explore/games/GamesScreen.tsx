/*
 * Shows the games as a page with a header, a row of tabs and a grid of cards, and opens a sheet
 * with details when a card is pressed. One query delivers the games, and the chosen tab sets the
 * kind by which they are filtered before the grid gets them. Scroll events pass through
 * useScrollWindow to the grid, which draws the cards near the visible part. A single sheet serves
 * all cards: it is told through a ref which game to present, and its callbacks navigate on and
 * close it.
 */
import { router } from 'expo-router';
import { useMemo, useRef, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BACKPACK_SAFE_ZONE } from '@/backpack/backpackConstants';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { AnyGame, GameSourceType } from '@/services/games/AnyGame';
import { useGetGamesQuery } from '@/services/games/useGetGamesQuery';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { getEntityIdQuery } from '@/services/schools/getEntityIdQuery';
import { GameCard } from './GameCard';
import { GameDetailsBottomSheet, type GameDetailsHandle } from './GameDetailsBottomSheet';
import { GamesTabBar } from './GamesTabBar';
import { gameUtils } from './gameUtils';
import { MovingGrid, useScrollWindow } from './MovingGrid';

/**
 * One array for the whole module: a fresh [] as the default at each render would look like changed
 * games to the useMemo below.
 */
const noGames: AnyGame[] = [];
/** Reading and checking hundreds of games takes a moment; whoever changes them has them read again. */
const ASKED_ONCE = { staleTime: Number.POSITIVE_INFINITY };
const { colors, radius, spacing } = lightTheme;
/** A title of 60 letters fits. */
const CARD_HEIGHT = 168;

/**
 * The grid uses this as React key. It depends on the game and not on its place, so a card that
 * stays after a change of tab keeps its view and can glide.
 */
const getGameKey = ({ entity_id, source_type, game_sequence_key }: AnyGame) =>
  `${entity_id}-${source_type}-${game_sequence_key}`;

/** All games of schools and programme providers. */
export function GamesScreen() {
  const { data: games = noGames, isFetching } = useGetGamesQuery(undefined, ASKED_ONCE);
  // Placeholders need this and an empty games, not an empty shown: a tab without games leaves the
  // grid empty instead of bringing them back.
  const awaitsFirstSync = useAwaitsFirstSync(isFetching, 'catalogue');
  // Undefined means all kinds, as does the tab without a value.
  const [sourceType, setSourceType] = useState<GameSourceType>();
  const shown = useMemo(
    () => (sourceType ? games.filter((game) => game.source_type === sourceType) : games),
    [games, sourceType],
  );
  const { width, fontScale } = useWindowDimensions();
  // Two cards and the gap between them fill the width within the side margins. With margins of 16
  // and a gap of 8, a width of 390 gives (390 - 32 - 8) / 2 = 175.
  const cardWidth = (width - 2 * spacing.md - spacing.xs) / 2;
  const scroll = useScrollWindow();
  const details = useRef<GameDetailsHandle>(null);

  const openDetails = (game: AnyGame) => {
    const { entity_id, source_type, game_sequence_key, branding, display_description } = game;
    details.current?.present({
      sourceType: source_type,
      schoolName: gameUtils.getSchoolName(game) ?? 'Novari',
      entityId: entity_id,
      branding,
      description: display_description ?? '',
      // Runs later, when the sheet reports the press, but still with the game that this call was
      // given.
      onStartQuizPress: () => {
        const params = { id: entity_id, sourceType: source_type, segment: String(game_sequence_key) };
        router.navigate({ pathname: '/game/[id]/web/[sourceType]/[segment]', params });
        details.current?.close();
      },
    });
  };
  const openSponsor = (entityId: string) => {
    // The kind of id decides the page: ids looked up by inun_id belong to a school, others to an
    // institution.
    const page = getEntityIdQuery(entityId).column === 'inun_id' ? 'school' : 'institution';
    // Encoding keeps the id within one segment of the path: 'a/b' becomes 'a%2Fb'.
    router.navigate(`/${page}/${encodeURIComponent(entityId)}`);
    details.current?.close();
  };

  return (
    <View style={styles.page}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={scroll.onScroll}
        contentContainerStyle={styles.content}
      >
        <View style={styles.disc(width)} />
        <View style={styles.header(width)}>
          <NovariImage source={ThiingsIndex.tabletopArcadeMachine} style={styles.picture} contentFit="contain" />
          <NovariText type="body" size="xl" weight="bold" color={colors.black} role="heading" style={styles.text}>
            The Game Center
          </NovariText>
          <NovariText type="body" size="md" weight="regular" color={colors.neutrals[500]} style={styles.text}>
            Stop searching. Start playing! Finding the right path doesn't have to be a grind
          </NovariText>
        </View>
        <GamesTabBar value={sourceType} onChange={setSourceType} />
        {games.length === 0 && awaitsFirstSync && (
          <View style={styles.placeholders}>
            {[0, 1, 2, 3].map((place) => (
              <Skeleton key={place} width={cardWidth} height={CARD_HEIGHT} radius={radius.lg} />
            ))}
          </View>
        )}
        <MovingGrid
          items={shown}
          getKey={getGameKey}
          itemWidth={cardWidth}
          itemHeight={CARD_HEIGHT + 140 * Math.max(0, fontScale - 1)}
          gap={spacing.xs}
          scrollWindow={scroll.window}
          renderItem={(game) => (
            <GameCard
              title={game.title}
              schoolName={gameUtils.getSchoolName(game) ?? 'Novari'}
              sourceType={game.source_type}
              cardWidth={cardWidth}
              branding={game.branding}
              gameId={game.id}
              onPress={() => openDetails(game)}
            />
          )}
        />
      </ScrollView>
      <GameDetailsBottomSheet ref={details} onSponsorPress={openSponsor} />
    </View>
  );
}

/**
 * The disc is as wide as the screen and starts at -size / 2 - 48. For a width of 390 that is -243,
 * so its lower edge lies at 147.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  content: { gap: spacing.sm, paddingBottom: BACKPACK_SAFE_ZONE + spacing.lg },
  /** Only its lower part shows, with the picture on its edge. */
  disc: (size: number) => ({
    position: 'absolute',
    top: -size / 2 - 48,
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: colors.brand.lightBlue,
  }),
  // Keep this in step with the disc. For a width of 390 the padding is 107, so the picture of 80
  // reaches from 107 to 187 and its middle lies at 147, on the disc's edge.
  header: (screenWidth: number) => ({
    alignItems: 'center',
    gap: spacing.xxs,
    paddingTop: screenWidth / 2 - 88,
    paddingHorizontal: spacing.md,
  }),
  picture: { width: 80, height: 80 },
  text: { textAlign: 'center' },
  placeholders: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs, paddingHorizontal: spacing.md },
}));
