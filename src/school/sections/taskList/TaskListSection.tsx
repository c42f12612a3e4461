import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';

import type { SchoolSectionProps } from '../SchoolSectionProps';

export function TaskListSection({ expanded, onExpandPress, collapsedHeight, expandedMinHeight }: SchoolSectionProps) {
  return (
    <SchoolDetailsSectionCardMorphing
      title="Task List"
      animatedHeader
      expanded={expanded}
      onExpandPress={onExpandPress}
      collapsedHeight={collapsedHeight}
      expandedMinHeight={expandedMinHeight}
    >
      {() => null}
    </SchoolDetailsSectionCardMorphing>
  );
}
