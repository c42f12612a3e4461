/*
 * Turns the school's list of match reasons into titled pages for the FunFacts carousel, and shows
 * nothing without any.
 */
import { useMemo } from 'react';
import { capitalizeFirstLetter } from '@/core/utils/Utils';
import { FunFacts } from '@/design/carousel/FunFacts';
import { useSchoolData } from '../SchoolContext';

/** Why the school was recommended, a page for each reason. */
export function SchoolWhyYouMatched() {
  const { why_you_matched: reasons } = useSchoolData({ schoolDataGuaranteed: true }).schoolData;
  // Anything but an array counts as no reasons. The pages stay the same array until the reasons
  // change.
  const pages = useMemo(
    () =>
      Array.isArray(reasons)
        ? reasons.map(({ category, reason }) => ({
            title: category ? `Why you matched - ${capitalizeFirstLetter(category)}` : 'Why you matched',
            text: reason,
          }))
        : [],
    [reasons],
  );
  return pages.length > 0 ? <FunFacts data={pages} /> : null;
}
