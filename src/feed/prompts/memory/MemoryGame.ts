/*
 * Holds one memory game as a small state machine over a store that views can subscribe to. A deal
 * shows the right column, start() begins the look, turnDown() hides the cards and starts the
 * countdown, and presses then lead through judge() to match() or separate(). Either the last match
 * or the last tick calls finish(). Timers drive all this, so whoever owns a game has to call
 * stop() when done with it.
 */
import { createStore } from 'zustand';

/** All in milliseconds, but for the seconds of play. */
const LOOK = 3000;
const PLAY_SECONDS = 15;
const MATCH_SHOWN = 500;
const MISMATCH_SHOWN = 700;
/** The board has room for that many. */
export const PAIRS = 4;

export type MemoryGamePair = {
  attributeId: number;
  /** On the left. */
  attributeToMatch: string;
  /** On the right, face down. */
  attributeValueToMatch: string;
  primaryColor: string;
};

export type LeftCard = MemoryGamePair & { status: 'unmatched' | 'selected' | 'matched' };
export type RightCard = MemoryGamePair & { status: 'peeking' | 'unmatched' | 'flipped' | 'matched' };

type MemoryGameState = {
  left: LeftCard[];
  right: RightCard[];
  /** Everything lies face up, to be memorised. */
  isPeeking: boolean;
  timeRemaining: number;
  outcome?: 'win' | 'loss';
};

export type MemoryGameResult = {
  outcome: 'win' | 'loss';
  timeRemaining: number;
  matched: number[];
  notMatched: number[];
};

/** The rules of the game: look, turn the cards down, find the pairs before the time is up. */
export class MemoryGame {
  readonly store = createStore<MemoryGameState>(() => ({
    left: [],
    right: [],
    isPeeking: true,
    timeRemaining: PLAY_SECONDS,
  }));
  private readonly pairs: MemoryGamePair[];
  private readonly onEnd: (result: MemoryGameResult) => void;
  /**
   * Keeps a second start() from setting another look timer; playAgain() clears it for the new
   * round.
   */
  private hasStarted = false;
  /** The student has turned a card: only then it is a game of hers that she can lose. */
  private isPlayed = false;
  private look?: ReturnType<typeof setTimeout>;
  private ticker?: ReturnType<typeof setInterval>;
  private judgement?: ReturnType<typeof setTimeout>;

  constructor(pairs: MemoryGamePair[], onEnd: (result: MemoryGameResult) => void) {
    this.pairs = pairs.slice(0, PAIRS);
    this.onEnd = onEnd;
    this.deal();
  }

  /** The card has come to the front. Leaving it doesn't stop the game. */
  start(): void {
    if (this.hasStarted || this.pairs.length === 0) return;
    this.hasStarted = true;
    this.look = setTimeout(() => this.turnDown(), LOOK);
  }

  playAgain(): void {
    // Stops first, or a countdown of the old round would run on into the new one. hasStarted has
    // to be false again before start(), which would otherwise return at once.
    this.stop();
    this.deal();
    this.hasStarted = false;
    this.start();
  }

  stop(): void {
    // Clearing a timer that was never set, or has already run, does nothing, so this may be called
    // at any moment.
    clearTimeout(this.look);
    clearInterval(this.ticker);
    clearTimeout(this.judgement);
  }

  private deal(): void {
    this.isPlayed = false;
    this.store.setState({
      left: shuffle(this.pairs).map((pair) => ({ ...pair, status: 'unmatched' })),
      right: shuffle(this.pairs).map((pair) => ({ ...pair, status: 'peeking' })),
      isPeeking: true,
      timeRemaining: PLAY_SECONDS,
      outcome: undefined,
    });
  }

  private turnDown(): void {
    const { right } = this.store.getState();
    this.store.setState({ isPeeking: false, right: right.map((card) => ({ ...card, status: 'unmatched' })) });
    // The countdown begins here, so the three seconds of looking don't count: with 15 on the
    // clock, the loss comes 18 seconds after start().
    this.ticker = setInterval(() => this.tick(), 1000);
  }

  private tick(): void {
    const timeRemaining = this.store.getState().timeRemaining - 1;
    this.store.setState({ timeRemaining });
    if (timeRemaining === 0) this.finish('loss');
  }

  pressLeft({ attributeId, status }: LeftCard): void {
    const { left, isPeeking, outcome } = this.store.getState();
    if (isPeeking || outcome || status === 'matched') return;
    this.store.setState({
      left: left.map((card) => {
        // Pressing the selected name again lets it go; pressing another moves the selection, so at
        // most one name is selected.
        if (card.attributeId === attributeId)
          return { ...card, status: status === 'selected' ? 'unmatched' : 'selected' };
        return card.status === 'selected' ? { ...card, status: 'unmatched' } : card;
      }),
    });
    this.judge();
  }

  pressRight({ attributeId, status }: RightCard): void {
    const { left, right, isPeeking, outcome } = this.store.getState();
    if (isPeeking || outcome || status !== 'unmatched') return;
    if (!left.some((card) => card.status === 'selected') || right.some((card) => card.status === 'flipped')) return;
    // Set only once a card really turns; selecting names alone doesn't make the game count.
    this.isPlayed = true;
    this.store.setState({ right: setStatus(right, attributeId, 'flipped') });
    this.judge();
  }

  /** When a name and a turned card stand against each other, the student sees them for a moment. */
  private judge(): void {
    const { left, right } = this.store.getState();
    const name = left.find((card) => card.status === 'selected')?.attributeId;
    const value = right.find((card) => card.status === 'flipped')?.attributeId;
    if (name === undefined || value === undefined) return;
    // Drops the wait for the earlier name, so that one turned card isn't judged twice. Name 1 with
    // card 2 waits 700 ms; switching to name 2 meanwhile starts 500 ms afresh.
    clearTimeout(this.judgement);
    this.judgement = setTimeout(
      () => (name === value ? this.match(name) : this.separate(name, value)),
      name === value ? MATCH_SHOWN : MISMATCH_SHOWN,
    );
  }

  private match(id: number): void {
    const { left, right } = this.store.getState();
    this.store.setState({ left: setStatus(left, id, 'matched'), right: setStatus(right, id, 'matched') });
    // Read again from the store, because left above is still the list from before the change.
    if (this.store.getState().left.every((card) => card.status === 'matched')) this.finish('win');
  }

  private separate(name: number, value: number): void {
    const { left, right } = this.store.getState();
    this.store.setState({ left: setStatus(left, name, 'unmatched'), right: setStatus(right, value, 'unmatched') });
  }

  private finish(outcome: 'win' | 'loss'): void {
    // Stops the timers first: a judgement still pending would otherwise change the board after the
    // end.
    this.stop();
    this.store.setState({ outcome });
    // The outcome is in the store by now, so the end can be shown even when nothing is reported.
    if (!this.isPlayed) return;
    const { left, timeRemaining } = this.store.getState();
    // With card 1 matched and card 2 selected, true gives [1] and false gives [2]: a name that is
    // merely selected counts as not matched.
    const idsOf = (isMatched: boolean) =>
      left.filter(({ status }) => (status === 'matched') === isMatched).map(({ attributeId }) => attributeId);
    this.onEnd({ outcome, timeRemaining, matched: idsOf(true), notMatched: idsOf(false) });
  }
}

function setStatus<Card extends LeftCard | RightCard>(cards: Card[], id: number, status: Card['status']): Card[] {
  return cards.map((card) => (card.attributeId === id ? { ...card, status } : card));
}

function shuffle<Item>(items: readonly Item[]): Item[] {
  const shuffled = [...items];
  // A Fisher-Yates shuffle on the copy: each step fills the last open place with an item drawn
  // from those up to and including it, so an item may stay where it is. Four items take three
  // steps, with other drawn from 0 to 3, 0 to 2 and 0 to 1.
  for (let last = shuffled.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [shuffled[last], shuffled[other]] = [shuffled[other] as Item, shuffled[last] as Item];
  }
  return shuffled;
}
