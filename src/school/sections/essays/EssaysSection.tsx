/*
 * Puts the essay content into the shared morphing card under the title "Essays". The content
 * follows the isExpanded that the card hands to its child function, not the expanded prop received
 * here.
 */
import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import type { SchoolSectionProps } from '../SchoolSectionProps';
import { EssaysSectionMorphing } from './EssaysSectionMorphing';

export function EssaysSection({ expanded, onExpandPress, collapsedHeight }: SchoolSectionProps) {
  return (
    <SchoolDetailsSectionCardMorphing
      title="Essays"
      expanded={expanded}
      onExpandPress={onExpandPress}
      collapsedHeight={collapsedHeight}
    >
      {({ isExpanded }) => <EssaysSectionMorphing isExpanded={isExpanded} />}
    </SchoolDetailsSectionCardMorphing>
  );
}
