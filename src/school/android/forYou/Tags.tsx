/*
 * Puts a school's tags into a card whose expanded flag decides both the wrapper around the tags
 * and how the accordion inside is told to show them.
 */
import { ScrollView, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import type { SchoolTag } from '@/school/profile/blocks/SchoolTagsAccordion';
import { SchoolBase } from '@/school/profile/SchoolBase';
import { ExpandableCard } from './ExpandableCard';

type Props = { tags?: readonly SchoolTag[]; containerStyle?: StyleProp<ViewStyle> };

/** The school's tags on one line to scroll, or all of them. */
export function Tags({ tags = [], containerStyle }: Props) {
  if (tags.length === 0) return null;
  // `canExpand` is true from three tags on.
  return (
    <ExpandableCard title="Tags" canExpand={tags.length > 2} containerStyle={containerStyle}>
      {(isExpanded) => (
        <ScrollOrView isExpanded={isExpanded}>
          <SchoolBase.TagsAccordion tags={tags} isExpanded={isExpanded} />
        </ScrollOrView>
      )}
    </ExpandableCard>
  );
}

function ScrollOrView({ isExpanded, ...props }: ViewProps & { isExpanded: boolean }) {
  // The two wrappers are different element types, so React mounts the accordion anew on each
  // switch and state kept inside it is lost.
  return isExpanded ? <View {...props} /> : <ScrollView horizontal showsHorizontalScrollIndicator={false} {...props} />;
}
