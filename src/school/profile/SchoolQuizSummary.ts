import type { AnyGame } from '@/services/games/AnyGame';

/** The quiz that a school's page offers. */
export type SchoolQuizSummary = {
  id: string;
  quiz_id: number;
  title: string;
  description: string;
  /** How many questions it has. */
  length: number;
  emoji: string;
  completed: boolean;
  sponsored: boolean;
  sponsored_result_text: string;
  /** The school's INUN id. */
  sponsored_school: number;
  sponsored_school_name: string;
  amount_taken: number;
  image: null;
};

/** The school's first quiz, if it has one. */
export function summarizeQuiz(games: readonly AnyGame[]): SchoolQuizSummary | undefined {
  for (const game of games) {
    if (game.source_type !== 'zadezud') continue;
    const { title, description, questions, sponsor } = game.game_content.zadezud;
    return {
      id: game.id,
      quiz_id: 0,
      title,
      description,
      length: questions.length,
      emoji: '',
      completed: false,
      sponsored: Boolean(sponsor),
      sponsored_result_text: '',
      sponsored_school: Number(game.entity_id) || 0,
      sponsored_school_name: sponsor?.school?.name ?? '',
      amount_taken: 0,
      image: null,
    };
  }
  return undefined;
}
