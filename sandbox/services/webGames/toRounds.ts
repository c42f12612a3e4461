/**
 * Turns the stored content of a game, whatever its kind, into one shape that a single page can
 * play. toRounds takes the content filed under the game's source_type, and each list found there
 * adds its rounds, while an absent list adds none. Options carry a letter or points, and the
 * results carry the matching letter or a lowest score. Texts are passed on as they are stored,
 * apart from a few fixed labels and replies.
 */
export type GameRow = {
  id: string;
  source_type: string;
  title: string;
  display_description: string | null;
  start_game_cta_text: string;
  branding: { PRIMARY_HEX_CODE: string; SECONDARY_HEX_CODE: string };
  game_content: Record<string, Content>;
};

/** One question on the page. `reply` is said after the choice; letters and points decide about the result. */
type Round = {
  label: string;
  text: string;
  clues?: string[];
  options: { text: string; reply?: string; letter?: string; points?: number }[];
};

/**
 * Results from badges may have a letter, those from scoring bands have a lowest score in from.
 */
type Result = {
  letter?: string;
  from?: number;
  title: string;
  text: string;
  image?: string;
  link?: { text: string; url: string };
};

type Link = { url: string; display_text: string };
type Band = { min_score: number; title: string; subtitle: string | null; media?: { url: string } | null; cta?: Link[] };
type Badge = { letter?: string | null; label: string; text: string; image?: { url: string } | null; cta?: Link[] };
/**
 * The lists of all kinds of game together, each optional, since a game needs just those of its own
 * kind.
 */
type Content = {
  questions?: {
    zadezud_options: { title: string; subtitle: string };
    choice_options: { choice_letter: string; choice_display_text: string }[];
  }[];
  statements?: {
    title: string;
    statement_is: boolean;
    /**
     * Goes to the answer that equals statement_is. For a false statement worth 10, "No way" gives
     * 10 points and "That’s true" gives 0.
     */
    score_points: number;
    correct_selection_display_text: string;
    incorrect_selection_display_text: string;
  }[];
  challenges?: {
    item_title: string;
    question: string;
    /**
     * Said after a right and a wrong choice alike, so the text has to suit both.
     */
    feedback_text: string;
    clues: { text: string }[];
    /**
     * A right option counts one point, so the highest score is the number of challenges if each
     * has a right one.
     */
    options: { text: string; is_correct: boolean }[];
  }[];
  scenarios?: {
    label?: string;
    statement: string;
    choice_options: {
      choice_letter?: string | null;
      choice_display_text: string;
      choice_option_selected_display_text: string;
    }[];
  }[];
  /**
   * The order of items matters: the first two words are shown and the third is the one to find, so
   * a cluster needs at least three.
   */
  mania_clusters?: { title: string; hint: string; items: { word: string }[]; success_text?: string | null }[];
  results?: Badge[];
  badge?: Badge[];
  scoring?: Band[] | null;
};

/** Every kind of game is played as a row of choices that end in a result. */
export function toRounds({ source_type, game_content }: GameRow): { rounds: Round[]; results: Result[] } {
  // Content that isn't filed under the source_type gives empty rounds and results, not an error.
  const content = game_content[source_type] ?? {};
  const rounds: Round[] = [
    ...(content.questions ?? []).map(({ zadezud_options, choice_options }) => ({
      label: zadezud_options.subtitle,
      text: zadezud_options.title,
      options: choice_options.map((option) => ({ text: option.choice_display_text, letter: option.choice_letter })),
    })),
    ...(content.statements ?? []).map((statement, index) => ({
      label: `Statement ${index + 1}`,
      text: statement.title,
      options: [true, false].map((isTrue) => ({
        text: isTrue ? 'That’s true' : 'No way',
        points: isTrue === statement.statement_is ? statement.score_points : 0,
        reply:
          isTrue === statement.statement_is
            ? statement.correct_selection_display_text
            : statement.incorrect_selection_display_text,
      })),
    })),
    ...(content.challenges ?? []).map((challenge) => ({
      label: challenge.item_title,
      text: challenge.question,
      clues: challenge.clues.map(({ text }) => text),
      options: challenge.options.map((option) => ({
        text: option.text,
        points: option.is_correct ? 1 : 0,
        reply: challenge.feedback_text,
      })),
    })),
    ...(content.scenarios ?? []).map((scenario) => ({
      label: scenario.label ?? '',
      text: scenario.statement,
      options: scenario.choice_options.map((option) => ({
        text: option.choice_display_text,
        letter: option.choice_letter ?? undefined,
        reply: option.choice_option_selected_display_text,
      })),
    })),
    ...(content.mania_clusters ?? []).map((cluster, index, all) => {
      const [first, second, missing] = cluster.items.map(({ word }) => word);
      // The wrong options are the second word of the next cluster and the third word of the one
      // after it, counting round at the end. Of four clusters, the third (index 2) borrows from
      // index 3 and index 0. It takes at least three clusters for both to come from others.
      const others = [1, 2].map((step) => all[(index + step) % all.length]?.items[step]?.word ?? '');
      // Sorting by alphabet keeps the answer from always standing first, and gives the same order
      // each time.
      const options = [missing ?? '', ...others].sort();
      return {
        label: cluster.hint,
        text: `${cluster.title}: ${first}, ${second} and…`,
        options: options.map((text) => ({
          text,
          points: text === missing ? 1 : 0,
          reply: text === missing ? (cluster.success_text ?? 'Yes!') : `It was “${missing}”.`,
        })),
      };
    }),
  ];
  // Only the first link is used; an absent or empty list gives undefined.
  const link = (cta?: Link[]) => cta?.[0] && { text: cta[0].display_text, url: cta[0].url };
  // badge is read only when results is absent or null; an empty results list still wins. Scoring
  // bands are added after either.
  const results: Result[] = [
    ...(content.results ?? content.badge ?? []).map((badge) => ({
      letter: badge.letter ?? undefined,
      title: badge.label,
      text: badge.text,
      image: badge.image?.url,
      link: link(badge.cta),
    })),
    ...(content.scoring ?? []).map((band) => ({
      from: band.min_score,
      title: band.title,
      text: band.subtitle ?? '',
      image: band.media?.url,
      link: link(band.cta),
    })),
  ];
  return { rounds, results };
}
