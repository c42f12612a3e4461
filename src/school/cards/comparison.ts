import { Utils } from '@/core/utils/Utils';
import type { SchoolRanking } from '@/services/schools/SchoolRanking';

type Place = Pick<SchoolRanking, 'rank' | 'total'>;

/** "negative": the highest value is the worst, as for costs. */
export type Polarity = 'positive' | 'negative';

/** From 1, the best quarter of the student's saved schools, to 4. */
export function getTier({ rank, total }: Place, polarity: Polarity): 1 | 2 | 3 | 4 {
  const quarter = total > 1 ? Math.min(Math.floor((4 * (rank - 1)) / (total - 1)), 3) : 0;
  return ((polarity === 'negative' ? 3 - quarter : quarter) + 1) as 1 | 2 | 3 | 4;
}

/** Where the school stands on the bar: 1 at its left end for the first place, 0 at its right end for the last. */
export function getPosition({ rank, total }: Place): number {
  return total > 1 ? (total - rank) / (total - 1) : 1;
}

/** "{rank} highest out of {total}" → "1st highest out of 4" */
export function describePlace(template: string, { rank, total }: Place): string {
  return template.replace('{rank}', Utils.formatOrdinal(rank)).replace('{total}', String(total));
}
