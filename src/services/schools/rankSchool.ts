import type { SchoolRanking } from './SchoolRanking';
import type { RankingRule, SchoolPayload } from './schoolRankings';

export type RankedSchool = { inunId: number; payload: SchoolPayload };

/** The school's place among the saved ones; null when it isn't among them or there is nothing to compare it with. */
export function rankSchool<Field extends string>(
  schools: readonly RankedSchool[],
  { field, measure, label }: RankingRule<Field>,
  inunId: number,
): SchoolRanking<Field> | null {
  const ranked = schools
    .flatMap(({ inunId, payload }) => {
      const value = measure(payload);
      return value === null ? [] : [{ inunId, value }];
    })
    .sort((a, b) => b.value - a.value);

  const position = ranked.findIndex((school) => school.inunId === inunId);
  const found = ranked[position];
  if (!found || ranked.length < 2) return null;
  const place = { rank: position + 1, total: ranked.length, label: label(found.value), [field]: found.value };
  return place as SchoolRanking<Field>;
}
