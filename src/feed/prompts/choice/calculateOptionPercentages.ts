export type ChoiceOption = {
  id: number;
  choice_display_text: string;
  /** A weight for questions that nobody has answered yet; a number, or a text that holds one. */
  choice_value?: number | string | null;
};

type ResponseStats = { total_responses?: number | null; choice_counts?: Record<string, number | null> | null };

const toFinite = (value: number) => (Number.isFinite(value) ? value : 0);

/** Adds what share of students chose each option, the student's own answer included. The shares may miss 100 by a little. */
export function calculateOptionPercentages<Option extends ChoiceOption>(
  options: readonly Option[],
  metadata: unknown,
  selected: string,
): (Option & { choice_percentage: number })[] {
  const stats = (metadata as { response_stats?: ResponseStats | null } | null)?.response_stats;
  const answers = stats?.total_responses ?? 0;

  if (answers > 0) {
    const total = answers + (selected ? 1 : 0);
    return options.map((option) => {
      const text = option.choice_display_text;
      const count = (stats?.choice_counts?.[text] ?? 0) + (text === selected ? 1 : 0);
      return { ...option, choice_percentage: toFinite(Math.round((count / total) * 1000) / 10) };
    });
  }

  const weights = options.map(({ choice_value }) => toFinite(Number(choice_value ?? 0)));
  const sum = weights.reduce((total, weight) => total + weight, 0);
  return options.map((option, index) => {
    const share = sum === 0 ? 1 / options.length : (weights[index] ?? 0) / sum;
    return { ...option, choice_percentage: toFinite(Math.round(share * 100)) };
  });
}
