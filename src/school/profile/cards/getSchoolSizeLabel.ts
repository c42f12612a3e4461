/** 12,345 → "12.3k Students"; below a thousand to the nearest hundred. */
export function getSchoolSizeLabel(students: number | null | undefined): string {
  if (!students) return 'N/A';
  const hundreds = Math.round(students / 100);
  const count = students < 1000 ? (100 * hundreds).toLocaleString() : `${(hundreds / 10).toFixed(1)}k`;
  return `${count} Students`;
}
