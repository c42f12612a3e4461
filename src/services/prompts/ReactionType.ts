/** What a student thinks of a picture, a video or a career: like, super like, dislike. */
export type ReactionType = 'IMPORTANT' | 'EXTRA_IMPORTANT' | 'NOT_IMPORTANT';
