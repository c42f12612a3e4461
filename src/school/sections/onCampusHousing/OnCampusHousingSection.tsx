/*
 * Puts the housing content into the shared card that opens and closes, passing on the heights it
 * was given and letting the card tell the content whether it is open.
 */
import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { SchoolSectionProps } from '../SchoolSectionProps';
import { OnCampusHousingSectionMorphing } from './OnCampusHousingSectionMorphing';

export function OnCampusHousingSection({
  expanded,
  onExpandPress,
  collapsedHeight,
  expandedMinHeight,
}: SchoolSectionProps) {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // HOUS_REQ_YR alone decides: without it there is no card, even if the cost of room and board is
  // known.
  if (!schoolData.HOUS_REQ_YR) return null;
  return (
    <SchoolDetailsSectionCardMorphing
      title="Housing"
      expanded={expanded}
      onExpandPress={onExpandPress}
      collapsedHeight={collapsedHeight}
      expandedMinHeight={expandedMinHeight}
    >
      {({ isExpanded }) => <OnCampusHousingSectionMorphing isExpanded={isExpanded} />}
    </SchoolDetailsSectionCardMorphing>
  );
}
