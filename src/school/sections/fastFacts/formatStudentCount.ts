/** "12.3k", "1,000", or "N/A" while nobody knows. */
export function formatStudentCount(count: number | null | undefined, { includeSuffix = false } = {}): string {
  // Zero counts as unknown, like null and undefined.
  if (!count) return 'N/A';
  // The branch is chosen before rounding: 950 rounds up to "1,000", while 1000 itself becomes
  // "1.0k".
  const text = count < 1000 ? (Math.round(count / 100) * 100).toLocaleString() : `${(count / 1000).toFixed(1)}k`;
  return includeSuffix ? `${text} Students` : text;
}
