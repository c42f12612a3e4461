import { SchoolDetailsSectionCardMorphing } from '@/school/cards/SchoolDetailsSectionCardMorphing';

import type { SchoolSectionProps } from '../SchoolSectionProps';

export function EssaysSection({ expanded, onExpandPress, collapsedHeight }: SchoolSectionProps) {
  return (
    <SchoolDetailsSectionCardMorphing
      title="Essays"
      expanded={expanded}
      onExpandPress={onExpandPress}
      collapsedHeight={collapsedHeight}
    >
      {() => null}
    </SchoolDetailsSectionCardMorphing>
  );
}
