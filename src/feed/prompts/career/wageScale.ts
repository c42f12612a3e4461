/** "$" signs for a score from 0 to 5: those that count, and those that are left of five. */
export function getWageScale(score: number | null | undefined): { filled: string; faded: string } {
  const signs = (count: number) => '$'.repeat(Math.max(Math.ceil(count), 0));
  const wage = score ?? 0;
  return { filled: signs(wage), faded: signs(5 - wage) };
}
