/** From grey at fifteen seconds to red at none. */
export function getTimeColor(seconds: number): string {
  const urgency = Math.min(Math.max(1 - seconds / 15, 0), 1);
  const mix = (to: number) => Math.round(128 + (to - 128) * urgency);
  return `rgb(${mix(255)}, ${mix(0)}, ${mix(0)})`;
}
