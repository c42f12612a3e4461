import type { ReactionType } from './ReactionType';

/** To a picture, a video or a career. A reaction that was changed later has no time. */
type Reaction = { reaction: ReactionType; actionTime?: number };
/** To a question with two options (the other one) or four (a list of the others), as the options were shown. */
type Choice = { selected: string; notSelected: string | string[] };
/** The quiz behind the card was opened. */
type QuizOpened = { actioned: true };
/** INUN ids of the memory game's schools. */
type GameResult = { matched: number[]; notMatched: number[] };
type RecommendationAnswer = { saved: boolean; dismissed: boolean; reaction: ReactionType };

/** A student's answer to a card of the feed. */
export type PromptUserResponse = Reaction | Choice | QuizOpened | GameResult | RecommendationAnswer;
