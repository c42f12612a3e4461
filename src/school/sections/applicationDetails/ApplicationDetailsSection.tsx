/*
 * Connects the application card to the profile's data: it finds this school's requirements and
 * chooses between the rolling view and the one with dates. Both are drawn inside the same morphing
 * card, which tells its content whether it is open.
 */
import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { SchoolSectionProps } from '../SchoolSectionProps';
import { ApplicationDetailsMorphing } from './ApplicationDetailsMorphing';
import { findRequirements } from './applicationDetails';
import { RollingDeadlineState } from './RollingDeadlineState';

export function ApplicationDetailsSection({ expanded, onExpandPress, collapsedHeight }: SchoolSectionProps) {
  const { schoolId, applicationData, derivedData } = useSchoolData();
  const requirements = findRequirements(applicationData, schoolId);
  // The strict comparison makes a missing row or an empty field count as not rolling, and lets
  // TypeScript know that requirements exist in the rolling branch.
  const isRolling = requirements?.rolling_deadline === true;
  // Without a press handler a rolling school's card has no way to ask to be opened.
  return (
    <SchoolDetailsSectionCardMorphing
      title="Application Details"
      expanded={expanded}
      onExpandPress={isRolling ? undefined : onExpandPress}
      collapsedHeight={collapsedHeight}
    >
      {({ isExpanded }) =>
        isRolling ? (
          <RollingDeadlineState requirements={requirements} />
        ) : (
          <ApplicationDetailsMorphing {...{ isExpanded, requirements }} costRanking={derivedData.costRanking} />
        )
      }
    </SchoolDetailsSectionCardMorphing>
  );
}
