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
