/** Grades are compared by their percentage: 4.0 is 95, and a whole point on the scale of 4 is worth ten of them. */
const toPercent: Record<number, (value: number) => number> = {
  4: (value) => value * 10 + 55,
  12: (value) => (value / 3) * 10 + 55,
  100: (value) => value,
};
const fromPercent: Record<number, (percent: number) => number> = {
  4: (percent) => (percent - 55) / 10,
  12: (percent) => ((percent - 55) / 10) * 3,
  100: (percent) => percent,
};

/** The same grade on another scale, neither rounded nor held within it. Scales are 4, 12 and 100. */
export function convertGPA(value: number, fromScale: number, toScale: number): number {
  const read = toPercent[fromScale];
  if (!read) throw new Error('Invalid fromScale');
  const write = fromPercent[toScale];
  if (!write) throw new Error('Invalid toScale');
  return write(read(value));
}
