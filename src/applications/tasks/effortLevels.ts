export const effortLevels = [1, 2, 3] as const;
/** A face that breathes out. */
export const EFFORT_EMOJI = '\u{1F62E}\u200D\u{1F4A8}';
