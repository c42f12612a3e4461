/*
 * Puts the fast facts into the shared morphing card. Unlike the career and essay sections it also
 * forwards expandedMinHeight, so the parent can set a minimum for the open card as well as the
 * collapsed height.
 */
import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import type { SchoolSectionProps } from '../SchoolSectionProps';
import { FastFactsSectionMorphing } from './FastFactsSectionMorphing';

export function FastFactsSection({ expanded, onExpandPress, collapsedHeight, expandedMinHeight }: SchoolSectionProps) {
  return (
    <SchoolDetailsSectionCardMorphing
      title="Fast Facts"
      expanded={expanded}
      onExpandPress={onExpandPress}
      collapsedHeight={collapsedHeight}
      expandedMinHeight={expandedMinHeight}
    >
      {({ isExpanded }) => <FastFactsSectionMorphing isExpanded={isExpanded} />}
    </SchoolDetailsSectionCardMorphing>
  );
}
