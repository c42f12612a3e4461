import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';

import type { SchoolSectionProps } from '../SchoolSectionProps';

export function ApplicationDetailsSection({ expanded, onExpandPress, collapsedHeight }: SchoolSectionProps) {
  return (
    <SchoolDetailsSectionCardMorphing
      title="Application Details"
      expanded={expanded}
      onExpandPress={onExpandPress}
      collapsedHeight={collapsedHeight}
    >
      {() => null}
    </SchoolDetailsSectionCardMorphing>
  );
}
