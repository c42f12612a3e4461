/*
 * Connects the open school to its academic card. The school's record becomes a summary, the card
 * decides whether it is open, and its `isExpanded` goes on to the body together with the
 * graduation ranking. A school whose summary isn't fit to render gets no card at all.
 */
import { useMemo } from 'react';
import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { SchoolSectionProps } from '../SchoolSectionProps';
import { AcademicSummarySectionMorphing } from './AcademicSummarySectionMorphing';
import { getAcademicSummary } from './academicSummary';

export function AcademicSummarySection({ expanded, onExpandPress, collapsedHeight }: SchoolSectionProps) {
  const { schoolData, derivedData } = useSchoolData({ schoolDataGuaranteed: true });
  const data = useMemo(() => getAcademicSummary(schoolData), [schoolData]);
  // Stands below the hooks, as React needs the same ones to run on each render.
  if (!data.okToRender) return null;
  return (
    <SchoolDetailsSectionCardMorphing
      title="Academic Summary"
      expanded={expanded}
      onExpandPress={onExpandPress}
      collapsedHeight={collapsedHeight}
    >
      {({ isExpanded }) => (
        <AcademicSummarySectionMorphing
          data={data}
          isExpanded={isExpanded}
          graduationRateRanking={derivedData.graduationRateRanking}
        />
      )}
    </SchoolDetailsSectionCardMorphing>
  );
}
