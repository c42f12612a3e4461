import { Utils } from '@/core/utils/Utils';
import type { MatchReason } from '@/services/entities/MatchReason';

type MatchFact = { title: string; text: string };

/** Why the student matched, as facts to page through; null when the back end gave no list of reasons. */
export function getMatchFacts(reasons: MatchReason[] | null, withCategory: boolean): MatchFact[] | null {
  if (!Array.isArray(reasons)) return null;
  return reasons.map(({ category, reason }) => ({
    title: withCategory && category ? `Why you matched - ${Utils.capitalizeFirstLetter(category)}` : 'Why you matched',
    text: reason,
  }));
}
