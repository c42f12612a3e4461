/*
 * Runs a web game in a web view over the whole screen. The route gives the address and the user's
 * record gives the boot script; the view is mounted only when both are there. Two states run side
 * by side: one follows the loading of the page, the other follows the game's messages and decides
 * whether leaving asks first.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { openEditorLink } from '@/core/utils/openEditorLink';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useCompletedGamesStore } from '@/explore/games/useCompletedGamesStore';
import { crashReporting } from '@/platform/crashReporting';
import { GameWebView } from '@/platform/GameWebView';
import { useBackPress } from '@/platform/useBackPress';
import type { GameSourceType } from '@/services/games/AnyGame';
import { useGetGameQuery } from '@/services/games/useGetGameQuery';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { useOpenTabPage } from '@/shell/navigation/useOpenTabPage';
import { useWebGameMessageHandler } from './handleWebGameMessage';
import { QuitGameBottomSheet, type QuitGameHandle } from './QuitGameBottomSheet';
import { type GameRoute, getWebGameAddress, isGamePage } from './webGameAddress';
import { getWebGameBoot, toBootScript } from './webGameBoot';

/** Shows the page of a web game over the whole screen, and listens to it. */
export function WebGameScreen() {
  const route = useLocalSearchParams<GameRoute>();
  const address = getWebGameAddress(route);
  const { data: user } = useGetUserQuery();
  // Only the quit sheet's branding comes from this query, so the game starts without waiting for
  // it. Without an address the query stays off, as the route then has no usable game to ask for.
  const { data: game } = useGetGameQuery(
    {
      entityId: route.id ?? '',
      game_sequence_key: Number(route.segment),
      source_type: route.sourceType as GameSourceType,
    },
    { enabled: address !== undefined },
  );
  const script = useBootScript();
  const openTabPage = useOpenTabPage();

  // Moved only by the page's messages, not by its loading: a page that has loaded is still 'idle'
  // until it reports a start.
  const [status, setStatus] = useState<'idle' | 'playing' | 'finished'>('idle');
  // The key of the web view: a higher number gives a new instance.
  const [attempt, setAttempt] = useState(0);
  const [page, setPage] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const addGame = useCompletedGamesStore((store) => store.addGame);

  const onMessage = useWebGameMessageHandler({
    onGameStarted: (started) => {
      setStatus('playing');
      BrazeCustomEvents.gameStarted({ ...started, source: 'games_suite', supabase_id: user?.id ?? '' });
    },
    onGameFinished: (finished) => {
      setStatus('finished');
      BrazeCustomEvents.gameFinished(finished);
      // The id is the one the page reports, not the one in the route.
      addGame(finished.id);
    },
    onBootError: ({ code, message }) =>
      crashReporting.captureException(new Error(`Web game boot error: ${code}`), {
        tags: { source: 'web-game-boot-error', code },
        extra: { message },
      }),
  });

  const quitSheet = useRef<QuitGameHandle>(null);
  // Only a game in progress asks first; before its start and after its end there is nothing to
  // lose, so the screen closes at once.
  const leave = () => (status === 'playing' ? quitSheet.current?.present() : goBack());
  // The back press takes the same way as the close button, so both ask during play.
  useBackPress(true, leave);

  // The address has to be tested too: without one no web view is mounted, so the page would stay
  // 'loading' and the spinner would never end.
  const hasFailed = page === 'failed' || !address;
  return (
    <View style={styles.page}>
      {!hasFailed && script && (
        <GameWebView
          key={attempt}
          address={address}
          scriptBeforeLoad={script}
          onMessage={onMessage}
          shouldNavigate={(request) => shouldNavigate(request, openTabPage)}
          onLoad={() => setPage('loaded')}
          onError={() => setPage('failed')}
        />
      )}
      {!hasFailed && (page === 'loading' || !script) && (
        <View style={styles.overlay}>
          <LottieSpinner />
        </View>
      )}
      {hasFailed && (
        <View style={styles.failure}>
          <NovariText type="body" size="lg" weight="bold" role="alert" style={styles.failureText}>
            Couldn't load the game
          </NovariText>
          {/* an address that names no game doesn't get better */}
          {address && (
            <PressToScale
              onPress={() => {
                // Leaving 'failed' mounts the web view again, with the spinner over it until the
                // page has loaded.
                setPage('loading');
                setAttempt((old) => old + 1);
              }}
              style={styles.retry}
            >
              <NovariText type="body" size="md" weight="bold" color={lightTheme.colors.brand.white}>
                Tap to retry
              </NovariText>
            </PressToScale>
          )}
        </View>
      )}
      <CloseButton onPress={leave} />
      <QuitGameBottomSheet
        ref={quitSheet}
        branding={game?.branding}
        onConfirmQuit={() => {
          // The sheet doesn't close itself on this button. Then goBack is called rather than
          // leave, because the status is still 'playing' and leave would ask again.
          quitSheet.current?.dismiss();
          goBack();
        }}
      />
    </View>
  );
}

/** A link can have opened the game with nothing behind it. */
function goBack(): void {
  if (router.canGoBack()) router.back();
  else router.dismissTo('/explore/games');
}

/** Undefined until the student's record is there: a game that starts without it doesn't know who plays. */
function useBootScript(): string | undefined {
  const { data: user } = useGetUserQuery();
  const { tikoOnboardingService } = useNovariPowerSync();
  // Taken apart into four numbers, so that a new insets object with equal values doesn't build the
  // script again.
  const { top, bottom, left, right }: EdgeInsets = useSafeAreaInsets();
  return useMemo(() => {
    // Without a script the screen shows the spinner and mounts no web view.
    if (!user) return undefined;
    // Read when the script is built: a later change of the profile alone doesn't build it anew. A
    // missing method or profile becomes null.
    const profile = tikoOnboardingService.getProfile?.() ?? null;
    return toBootScript(getWebGameBoot(user, profile, { top, bottom, left, right }));
  }, [user, tikoOnboardingService, top, bottom, left, right]);
}

/** Pages of the games stay in the view; other links leave it, as far as they may. */
function shouldNavigate(
  { url, isTopFrame }: { url: string; isTopFrame: boolean },
  openTabPage: ReturnType<typeof useOpenTabPage>,
): boolean {
  // Frames inside the page may load anything; only the top frame is held to the games' own pages.
  if (!isTopFrame || isGamePage(url)) return true;
  // The answer to the web view can't wait for the link to open, so this runs on by itself and
  // reports later if nothing opened.
  void openEditorLink(url, { openTabPage }).then((isOpen) => {
    if (isOpen) return;
    // The scheme is matched in either case, so "HTTPS:" counts as an external link, while
    // "mailto:" is tagged as a deep link.
    const source = /^https?:/i.test(url) ? 'web-game-external-link' : 'web-game-deep-link';
    crashReporting.captureMessage('A link of a web game was not opened', { tags: { source }, extra: { url } });
  });
  // Also when the link can't be opened: the game stays where it is.
  return false;
}

/**
 * With 12 points of hitSlop on each side, the button of 36 takes touches over 60 by 60.
 */
function CloseButton({ onPress }: { onPress: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <PressToScale aria-label="Close game" hitSlop={12} onPress={onPress} style={styles.close(top)}>
      <IconIndex.v2.Close width={24} height={24} color="#000000" />
    </PressToScale>
  );
}

/**
 * The loading overlay covers the page but lets touches through. The close button is rendered after
 * it and so stays visible above it.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: colors.brand.white, pointerEvents: 'none' },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm, padding: spacing.md },
  failureText: { textAlign: 'center' },
  retry: {
    paddingVertical: spacing.xs + spacing.xxs,
    paddingHorizontal: spacing.md,
    borderRadius: radius.full,
    backgroundColor: colors.brand.boldPurple,
  },
  close: (topInset: number) => ({
    ...shadowStyle,
    position: 'absolute',
    top: topInset + spacing.xs,
    right: spacing.sm,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors.brand.white,
  }),
}));
