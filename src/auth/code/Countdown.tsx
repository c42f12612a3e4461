/*
 * Turns an end time and the last clock reading into the minutes and seconds given to render. Each
 * timeout stores a new reading, which changes the remainder and thereby sets the next timeout,
 * until zero is reached.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';

export type CountdownHandle = { restart: () => void };
export type Remaining = { completed: boolean; minutes: number; seconds: number };

type Props = {
  ref?: Ref<CountdownHandle>;
  /** Milliseconds */
  time: number;
  autoStart?: boolean;
  render: (remaining: Remaining) => ReactNode;
};

/** Counts down by the clock, so that time spent in another app counts too. */
export function Countdown({ ref, time, autoStart = true, render }: Props) {
  const [endsAt, setEndsAt] = useState(() => (autoStart ? Date.now() + time : undefined));
  const [now, setNow] = useState(Date.now);
  const remaining = endsAt === undefined ? time : Math.max(0, endsAt - now);

  useImperativeHandle(ref, () => ({
    restart: () => {
      // The reading stands still once the count has ended: without a new one, a 30-second restart
      // ten seconds later would begin at 40.
      setNow(Date.now());
      setEndsAt(Date.now() + time);
    },
  }));

  useEffect(() => {
    if (endsAt === undefined || remaining === 0) return;
    // wakes up when the next whole second begins
    const timer = setTimeout(() => setNow(Date.now()), remaining % 1000 || 1000);
    return () => clearTimeout(timer);
  }, [endsAt, remaining]);

  // Rounded up: 29,400 ms left still shows 00:30.
  const seconds = Math.ceil(remaining / 1000);
  return render({ completed: remaining === 0, minutes: Math.floor(seconds / 60), seconds: seconds % 60 });
}
