export const STREAK_LENGTH = 5;

/** The five places of a streak; they fill from the last one. */
export const streakPlaces = (streak: number) =>
  Array.from({ length: STREAK_LENGTH }, (_, index) => ({
    place: index + 1,
    isFilled: index + 1 > STREAK_LENGTH - streak,
  }));
