import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';

import type { SchoolSectionProps } from '../SchoolSectionProps';

export function FastFactsSection({ expanded, onExpandPress, collapsedHeight, expandedMinHeight }: SchoolSectionProps) {
  return (
    <SchoolDetailsSectionCardMorphing
      title="Fast Facts"
      expanded={expanded}
      onExpandPress={onExpandPress}
      collapsedHeight={collapsedHeight}
      expandedMinHeight={expandedMinHeight}
    >
      {() => null}
    </SchoolDetailsSectionCardMorphing>
  );
}
