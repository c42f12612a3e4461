/** A referral partner's text for one school. Without a name to put in, the text stays as it is. */
export function withSchoolName(text: string | null | undefined, schoolName: string | null): string {
  if (!text) return '';
  return schoolName === null ? text : text.replaceAll('{School Name}', () => schoolName);
}
