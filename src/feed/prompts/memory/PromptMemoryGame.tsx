/*
 * Puts a MemoryGame on a prompt card and tells the feed how it went. useMemoryGame supplies the
 * game; Board subscribes to its store and draws the names, the values, the clock and, at the end,
 * the result. Presses go straight to the game, whose new state comes back through the store.
 * PeekBanner starts the game once the card is in front, and the result callback turns an ended
 * game into an intent.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { useStore } from 'zustand';
import { NovariButton } from '@/design/buttons/NovariButton';
import { cssTransition } from '@/design/motion/cssTransition';
import { usePulseAnimation } from '@/design/motion/usePulseAnimation';
import { GradientView } from '@/design/surfaces/GradientView';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { cover, grow } from '../../plainStyles';
import { BackgroundBlur } from '../base/backgrounds';
import { PlainCard } from '../base/PlainCard';
import { PromptHeader } from '../base/PromptBadges';
import { PromptTitle } from '../base/PromptTexts';
import type { PromptCardProps } from '../PromptCardProps';
import { usePromptData, usePromptVisit } from '../PromptContext';
import { LeftColumnCard, RightColumnCard } from './MemoryCards';
import type { MemoryGame, MemoryGameResult } from './MemoryGame';
import { getTimeColor } from './timeColor';
import { useMemoryGame } from './useMemoryGame';

const { brand, purple } = lightTheme.colors;

/** Names on the left, what belongs to them on the right, face down, and fifteen seconds. */
export function PromptMemoryGame({ promptState, onIntentCapture, onActionCapture }: PromptCardProps) {
  const { prompt } = usePromptData();
  const { prompt_id: promptId, user_prompt_uuid } = prompt;

  // Runs when a game in which a card was turned has ended, not for one merely looked at. The
  // summary under prompt replaces a prompt that promptState may bring, since it comes after the
  // spread.
  const game = useMemoryGame(({ outcome, timeRemaining, matched, notMatched }: MemoryGameResult) =>
    onIntentCapture({
      promptId,
      user_prompt_uuid,
      intentType: outcome === 'win' ? 'game-win' : 'game-lose',
      userResponse: { matched, notMatched },
      promptState: {
        ...promptState,
        prompt: { outcome, timeRemaining, totalMatched: matched.length, totalUnmatched: notMatched.length },
      },
    }),
  );
  // The spinner stands in until the hook returns a game. Hooks have to run on each render, so this
  // return stays below them.
  if (!game) {
    return (
      <PlainCard>
        <LottieSpinner />
      </PlainCard>
    );
  }

  const playAgain = () => {
    // the feed would turn the page under the new game
    onActionCapture({
      promptId,
      user_prompt_uuid,
      actionType: 'play_again',
      promptState,
      userAction: { action: 'play_again', payload: {} },
    });
    // Deals anew and starts the look by itself, since the card is already in front. The new
    // round's banner calls start() as well, but by then the game has started and ignores it.
    game.playAgain();
  };
  return <Board game={game} onPlayAgain={playAgain} />;
}

function Board({ game, onPlayAgain }: { game: MemoryGame; onPlayAgain: () => void }) {
  // No selector, so each change in the store draws the board again, the tick each second included.
  const { left, right, isPeeking, timeRemaining, outcome } = useStore(game.store);
  // Without pairs the game never starts and isPeeking stays true, so the length keeps the banner
  // from standing over an empty board for good.
  const isLooking = isPeeking && left.length > 0;
  return (
    <PlainCard
      background={<AnimatedBackgroundGradientImage animatedColor={getTimeColor(timeRemaining)} />}
      overlay={outcome && <GameOver outcome={outcome} onPlayAgain={onPlayAgain} />}
    >
      <View style={styles.top}>
        <View style={grow}>
          <View style={isLooking && styles.hidden}>
            <PromptHeader />
          </View>
          {isLooking && <PeekBanner onSeen={() => game.start()} />}
        </View>
        <CountdownTimer timeRemaining={timeRemaining} />
      </View>
      {left.length > 0 ? (
        <View style={styles.board}>
          <View style={styles.column}>
            {left.map((card) => (
              <LeftColumnCard key={card.attributeId} card={card} onPress={() => game.pressLeft(card)} />
            ))}
          </View>
          <View style={styles.column}>
            {right.map((card, index) => (
              <RightColumnCard
                key={card.attributeId}
                card={card}
                place={index + 1}
                onPress={() => game.pressRight(card)}
              />
            ))}
          </View>
        </View>
      ) : (
        <View style={styles.empty}>
          <NovariText type="body" size="md" weight="regular" color={brand.solidBlack}>
            This game has no cards yet.
          </NovariText>
        </View>
      )}
      <BackgroundBlur>
        <PromptTitle />
      </BackgroundBlur>
    </PlainCard>
  );
}

/**
 * Stands at 15 while the cards are shown, and falls by one each second once they are turned down.
 */
function CountdownTimer({ timeRemaining }: { timeRemaining: number }) {
  return (
    <NovariText type="body" size="lg" weight="bold" role="timer" color={brand.solidBlack}>
      {timeRemaining}s
    </NovariText>
  );
}

/** From a colour that changes slowly to white. */
function AnimatedBackgroundGradientImage({ animatedColor }: { animatedColor: string }) {
  // The colour lies on the outer view and the gradient over it: where its white is fully
  // transparent the colour shows, and towards the other end white covers it.
  return (
    <Animated.View
      style={[cover, cssTransition('backgroundColor', { backgroundColor: animatedColor }, { duration: 300 })]}
    >
      <GradientView colors={['rgba(255, 255, 255, 0)', brand.white]} style={grow} />
    </Animated.View>
  );
}

/** The game starts when the card comes to the front. */
function PeekBanner({ onSeen }: { onSeen: () => void }) {
  const { focused } = usePromptVisit();
  // Scaled by 1.2, a banner at its greatest width of 80 percent takes up 96 percent of its place,
  // so it still fits.
  const { start, pStyle } = usePulseAnimation({ duration: 1000, resizeFactor: 1.2, pulseCount: 3 });
  // biome-ignore lint/correctness/useExhaustiveDependencies: coming to the front counts, not the next drawing
  useEffect(() => {
    // A card can be drawn before it is in front; the pulse and the look then wait until focused
    // turns true. Coming back during the look pulses again, but start() ignores the second call,
    // so the student gets no extra time.
    if (!focused) return;
    start();
    onSeen();
  }, [focused]);

  return (
    <Animated.View style={[bannerPlace, pStyle]}>
      <View style={styles.banner}>
        <NovariText type="body" size="lg" weight="bold" color={purple[500]} numberOfLines={1} adjustsFontSizeToFit>
          Memorize the cards!
        </NovariText>
      </View>
    </Animated.View>
  );
}

function GameOver({ outcome, onPlayAgain }: { outcome: 'win' | 'loss'; onPlayAgain: () => void }) {
  const [title, text] =
    outcome === 'win' ? ['Congratulations!', 'You matched all cards'] : ["Time's Up!", 'You ran out of time'];
  return (
    <View style={styles.over}>
      <NovariText role="heading" type="display" size="sm" weight="bold" color={brand.white} style={styles.text}>
        {title}
      </NovariText>
      <NovariText type="body" size="md" weight="regular" color={brand.white} style={styles.text}>
        {text}
      </NovariText>
      <NovariButton type="primary" size="lg" title="Play Again" onPress={onPlayAgain} />
    </View>
  );
}

// in place of the badges: each card has to be seen
const bannerPlace = plainStyle({ ...cover, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' });

/**
 * The hidden header keeps its space because only its opacity changes, so the top row holds its
 * height when the banner, which lies over it, goes away. The zIndex of the top row lifts the
 * banner above the board while it pulses.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  top: { zIndex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  hidden: { opacity: 0 },
  board: { flex: 1, flexDirection: 'row', gap: spacing.xs },
  column: { flex: 1, gap: spacing.xs },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  banner: {
    flexShrink: 0,
    maxWidth: '80%', // room to pulse
    overflow: 'hidden',
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.sm,
    borderRadius: radius.xl,
    backgroundColor: colors.brand.white,
  },
  over: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    padding: spacing.md,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  text: { textAlign: 'center' },
}));
