/*
 * Wraps the career figures in the shared morphing card and passes the card's own isExpanded on to
 * the content. The section exists only for schools with early median earnings.
 */
import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { SchoolSectionProps } from '../SchoolSectionProps';
import { CareerOutcomesSectionMorphing } from './CareerOutcomesSectionMorphing';

export function CareerOutcomesSection({ expanded, onExpandPress, collapsedHeight }: SchoolSectionProps) {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // Missing or zero earnings remove the whole card, even if other career figures exist. The hook
  // stays above this return so that it runs on each render.
  if (!schoolData.EARLY_MEDIAN_EARNINGS) return null;
  return (
    <SchoolDetailsSectionCardMorphing
      title="Career Outcomes"
      expanded={expanded}
      onExpandPress={onExpandPress}
      collapsedHeight={collapsedHeight}
    >
      {({ isExpanded }) => <CareerOutcomesSectionMorphing isExpanded={isExpanded} />}
    </SchoolDetailsSectionCardMorphing>
  );
}
