/*
 * Plays runs of wheel events to a fresh `WheelPushes`, on a clock summed up from the pauses, and
 * compares the turns it reports with the cards expected.
 */
import { expect, test } from 'vitest';
import { WheelPushes } from './WheelPushes';

/** So many events of the same strength, each so long (ms) after the last one. */
const spin = (count: number, deltaY: number, pause: number) => Array.from({ length: count }, () => ({ deltaY, pause }));

// The wheel that goes on turning sends equal events, so only the 500 ms lock holds it back: cards
// turn at 1100, 1600 and 2100, and the last event, at 2300, is too early for a fourth.
test.each([
  { push: 'a notch', events: spin(1, 100, 0), cards: [1] },
  { push: 'three notches at once', events: spin(3, 100, 40), cards: [1] },
  { push: 'two notches, one after the other', events: spin(2, -100, 300), cards: [-1, -1] },
  { push: 'a wheel that goes on turning', events: spin(13, 100, 100), cards: [1, 1, 1] },
  {
    push: 'a trackpad that runs on for a second',
    events: Array.from({ length: 60 }, (_, step) => ({ deltaY: step < 5 ? 12 * step : 61 - step, pause: 16 })),
    cards: [1],
  },
  { push: 'a finger that only rests on the trackpad', events: spin(5, 2, 200), cards: [] },
])('$push turns as many cards as one expects', ({ events, cards }) => {
  const pushes = new WheelPushes();
  let timeStamp = 1000;
  const turned = events.map(({ deltaY, pause }) => {
    timeStamp += pause;
    return pushes.turn({ deltaY, timeStamp });
  });
  expect(turned.filter((step) => step !== 0)).toEqual(cards);
});
