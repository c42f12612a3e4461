/** Where the thumb's centre stands for a step. */
export function xForStep(step: number, stepCount: number, trackWidth: number): number {
  'worklet';
  return stepCount > 1 ? (step / (stepCount - 1)) * trackWidth : 0;
}

/** The step next to a place on the track; half-way between two it is the higher one. */
export function snapToNearest(x: number, stepCount: number, trackWidth: number): number {
  'worklet';
  const maxIndex = stepCount - 1;
  if (trackWidth <= 0 || maxIndex <= 0) return 0;
  return Math.round(Math.min(Math.max((x / trackWidth) * maxIndex, 0), maxIndex));
}

/** Where a key leads from a place on the track, which may lie between two steps. */
export function stepBeside(place: number, change: number, stepCount: number): number {
  const from = change > 0 ? Math.floor(place) : Math.ceil(place);
  return Math.min(Math.max(from + change, 0), stepCount - 1);
}
