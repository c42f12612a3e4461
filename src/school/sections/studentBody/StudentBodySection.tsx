/*
 * Puts the student body into the shared morphing card and passes the card's open state on to the
 * content.
 */
import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { SchoolSectionProps } from '../SchoolSectionProps';
import { StudentBodySectionMorphing } from './StudentBodySectionMorphing';

export function StudentBodySection({ expanded, onExpandPress, collapsedHeight }: SchoolSectionProps) {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // Without a full-time count, or with a count of 0, the whole section is left out. The check
  // stands after the hook, which has to run on each render.
  if (!schoolData.EN_TOT_FT_UG_N) return null;
  return (
    <SchoolDetailsSectionCardMorphing
      title="Student Body"
      expanded={expanded}
      onExpandPress={onExpandPress}
      collapsedHeight={collapsedHeight}
    >
      {({ isExpanded }) => <StudentBodySectionMorphing isExpanded={isExpanded} />}
    </SchoolDetailsSectionCardMorphing>
  );
}
