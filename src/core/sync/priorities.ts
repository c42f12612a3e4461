/** The engine brings a student's rows in turn. First the profile, the answers and the progress, and the feed. */
export const FIRST_SCREEN = 1;
/** Then the rest of their own, such as the schools on their lists. What all students share comes last. */
export const OWN_ROWS = 2;
