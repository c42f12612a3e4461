/** A stop this close to the end counts as the end (seconds). */
const END_MARGIN = 0.5;

type Times = { currentTime: number; duration: number };

/** "mm:ss", also for more than an hour. */
export function formatRemainingTime({ currentTime, duration }: Times): string {
  const rest = duration - currentTime;
  if (!(duration > 0 && rest >= 0)) return '00:00';
  const twoDigits = (number: number) => String(Math.floor(number) % 60).padStart(2, '0');
  return `${twoDigits(rest / 60)}:${twoDigits(rest)}`;
}

/** Whether a video that isn't playing stands at its end. */
export const isAtEnd = ({ currentTime, duration }: Times): boolean =>
  duration > 0 && currentTime >= duration - END_MARGIN;

/** A place on a track as its share, from 0 to 1. */
export function shareOfTrack(x: number, trackWidth: number): number {
  'worklet';
  return trackWidth > 0 ? Math.min(Math.max(x / trackWidth, 0), 1) : 0;
}
