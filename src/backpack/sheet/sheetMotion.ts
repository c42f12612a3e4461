import {
  HANDLE_MAX_BEND,
  HANDLE_RESISTANCE_THRESHOLD,
  SHEET_COLLAPSED_POSITION,
  SHEET_DRAG_THRESHOLD,
  VELOCITY_THRESHOLD_FAST,
} from '../backpackConstants';

/**
 * What a finger does that has moved by `distance` since it took the handle. Everything counts downwards; `openOffset` is
 * where the open sheet stands.
 */
export function followFinger(
  distance: number,
  startOffset: number,
  openOffset: number,
): { bend: number; offset?: number } {
  'worklet';
  if (Math.abs(distance) <= HANDLE_RESISTANCE_THRESHOLD) {
    return { bend: (distance / HANDLE_RESISTANCE_THRESHOLD) * HANDLE_MAX_BEND };
  }
  const direction = Math.sign(distance);
  const offset = startOffset + distance - direction * HANDLE_RESISTANCE_THRESHOLD;
  return {
    bend: direction * HANDLE_MAX_BEND,
    offset: Math.min(Math.max(offset, openOffset), SHEET_COLLAPSED_POSITION),
  };
}

/** Whether a sheet that is let go opens. A fling decides alone, otherwise the place does. */
export function opensOnRelease(offset: number, openOffset: number, velocity = 0): boolean {
  'worklet';
  if (Math.abs(velocity) > VELOCITY_THRESHOLD_FAST) return velocity < 0;
  return offset < openOffset * SHEET_DRAG_THRESHOLD;
}
