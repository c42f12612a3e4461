import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { SchoolSectionProps } from '../SchoolSectionProps';

export function AcademicSummarySection({ expanded, onExpandPress, collapsedHeight }: SchoolSectionProps) {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  if (!schoolData.GRS_BACH_4YR_P) return null;
  return (
    <SchoolDetailsSectionCardMorphing
      title="Academic Summary"
      expanded={expanded}
      onExpandPress={onExpandPress}
      collapsedHeight={collapsedHeight}
    >
      {() => null}
    </SchoolDetailsSectionCardMorphing>
  );
}
