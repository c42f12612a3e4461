import dayjs from 'dayjs';
import type { Scholarship } from '@/core/cms/Scholarship';
import { readStoredDay } from '@/core/utils/calendarDay';

const dollars = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD', maximumFractionDigits: 0 });

/** How screens write what an editor has entered about a scholarship. */
export const scholarshipFormatter = {
  formatAmount(minimum: number | null | undefined, maximum?: number | null): string {
    const least = dollars.format(minimum ?? 0);
    return maximum && maximum !== minimum ? `${least} - ${dollars.format(maximum)}` : least;
  },
};

export function getDeadlineText(deadline: string | null | undefined): string {
  const date = readStoredDay(deadline);
  return date ? dayjs(date).format('MMM D, YYYY') : 'No deadline';
}

/** For whom it is: everybody in the country, the people of some states, or a region that its text tells. */
export function getRegionLabel({ is_national, states }: Pick<Scholarship['attributes'], 'is_national' | 'states'>) {
  if (is_national) return 'National';
  return states?.data?.map(({ attributes }) => attributes.state_code).join(', ') || 'Regional';
}
