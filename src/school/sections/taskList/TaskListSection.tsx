/*
 * Puts the task list into a morphing card. The card gets the section's props unchanged and tells
 * the content, through the render function, whether to draw itself expanded, so the content never
 * reads the expanded prop directly.
 */
import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import type { SchoolSectionProps } from '../SchoolSectionProps';
import { TaskListSectionMorphing } from './TaskListSectionMorphing';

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
      {({ isExpanded }) => <TaskListSectionMorphing isExpanded={isExpanded} />}
    </SchoolDetailsSectionCardMorphing>
  );
}
