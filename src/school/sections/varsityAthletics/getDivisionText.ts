/** "NCAA Division II" → "NCAA DII" */
export function getDivisionText(division: string | null | undefined): string {
  const name = (division ?? '')
    .toUpperCase()
    .trim()
    .replace(/^NCAA /, '');
  return name ? `NCAA ${name.replace(/DIVISION (I{1,3})/, 'D$1')}` : 'N/A';
}
