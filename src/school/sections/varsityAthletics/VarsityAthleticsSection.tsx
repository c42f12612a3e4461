/*
 * Shows the athletics card for the open school, or nothing when both fields it checks are empty.
 * The content learns from the card whether it is expanded.
 */
import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { SchoolSectionProps } from '../SchoolSectionProps';
import { VarsityAthleticsSectionMorphing } from './VarsityAthleticsSectionMorphing';

export function VarsityAthleticsSection({
  expanded,
  onExpandPress,
  collapsedHeight,
  expandedMinHeight,
}: SchoolSectionProps) {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  // One of the two fields is enough. The return stands after the hook, which has to run on every
  // render.
  if (!(schoolData.INTC_MEN || schoolData.INTC_WMN)) return null;
  return (
    <SchoolDetailsSectionCardMorphing
      title="Athletics"
      expanded={expanded}
      onExpandPress={onExpandPress}
      collapsedHeight={collapsedHeight}
      expandedMinHeight={expandedMinHeight}
    >
      {({ isExpanded }) => <VarsityAthleticsSectionMorphing isExpanded={isExpanded} />}
    </SchoolDetailsSectionCardMorphing>
  );
}
