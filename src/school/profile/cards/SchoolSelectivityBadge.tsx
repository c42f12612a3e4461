import { IconIndex } from '@/design/assets/IconIndex';
import { BadgeV2, type BadgeV2Props } from '@/design/surfaces/BadgeV2';
import { getSchoolSelectivityClassByAcceptanceRate, type SelectivityClass } from '@/services/schools/schoolSelectivity';

const looks: Record<SelectivityClass, Pick<BadgeV2Props, 'label' | 'color'>> = {
  veryLow: { label: 'Extremely selective', color: 'red' },
  low: { label: 'Very selective', color: 'red' },
  medium: { label: 'Selective', color: 'yellow' },
  high: { label: 'Less selective', color: 'yellow' },
  veryHigh: { label: 'Non-selective', color: 'green' },
};

/** How hard it is to be accepted. It takes a missing rate for 0: leave it out where a school doesn't tell its rate. */
export function SchoolSelectivityBadge({ acceptanceRate = 0 }: { acceptanceRate?: number }) {
  const selectivity = getSchoolSelectivityClassByAcceptanceRate(acceptanceRate);
  return selectivity ? <BadgeV2 size="md" IconLeading={IconIndex.v2.Filter} {...looks[selectivity]} /> : null;
}
