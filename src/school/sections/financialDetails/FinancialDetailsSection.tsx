/*
 * Puts the financial details into the shared card that opens and closes. The card tells its
 * content through a render function whether it is open, so the two can't disagree.
 */
import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { SchoolSectionProps } from '../SchoolSectionProps';
import { FinancialDetailsSectionMorphing } from './FinancialDetailsSectionMorphing';

export function FinancialDetailsSection({ expanded, onExpandPress, collapsedHeight }: SchoolSectionProps) {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // Without a net price the whole section is left out, the total cost and the calculator button
  // included.
  if (!schoolData.NET_PRICE) return null;
  return (
    <SchoolDetailsSectionCardMorphing
      title="Financial Details"
      animatedHeader
      expanded={expanded}
      onExpandPress={onExpandPress}
      collapsedHeight={collapsedHeight}
    >
      {({ isExpanded }) => <FinancialDetailsSectionMorphing isExpanded={isExpanded} />}
    </SchoolDetailsSectionCardMorphing>
  );
}
