/**
 * How likely a student is to apply, in five steps. A rating counts from 0, as the slider and the tables here do; the
 * stored score and every number that a student sees count from 1.
 */
export const RATING_STEPS = 5;

type RatingTable = Readonly<Record<number, string>>;

export const ratingEmojis: RatingTable = { 0: '💔', 1: '🥱', 2: '🤔', 3: '👍', 4: '💜' };

export const ratingEmojisWithText: RatingTable = {
  0: "💔 I don't like this school",
  1: "🥱 This school isn't that interesting",
  2: "🤔 I'm not sure about this school",
  3: "👍 Pretty sure I'm gonna apply",
  4: '💜 Def applying',
};

export function toScore(rating: number): number {
  return rating + 1;
}

/** Nothing for a school that the student hasn't rated. */
export function toRating(score: number | null | undefined): number | undefined {
  return score ? score - 1 : undefined;
}

/** What a rating says, in the words for a school or for any other institution. */
export function getRatingLabel(rating: number | undefined, kind: 'school' | 'institution' = 'school'): string {
  const label = rating === undefined ? '' : (ratingEmojisWithText[rating] ?? '');
  return label.replaceAll('school', kind);
}
