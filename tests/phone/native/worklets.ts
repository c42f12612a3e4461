// Animations and gestures run on a thread of their own on a phone; here everything runs on the one that there is.
const library = require('react-native-worklets/src/mock');

type Shared = { value: unknown };
type Decorators = { hostDecorator?: (shared: Shared) => Shared };

module.exports = {
  ...library,
  /** A moment later it would hit what an animation has begun since: a sheet that is told to close would stay. */
  scheduleOnUI: <Values extends unknown[]>(work: (...values: Values) => void, ...values: Values) => work(...values),
  /** The library's stand-in forgets what makes a shared value out of a plain one. */
  createShareable(runtime: number, value: unknown, { hostDecorator }: Decorators = {}): Shared {
    const shared = { ...library.createShareable(runtime, value), isHost: true, value };
    return hostDecorator ? hostDecorator(shared) : shared;
  },
};
