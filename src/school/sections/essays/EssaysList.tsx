import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import type { PortalEssay } from '@/school/profile/essaysSectionUtils';
import type { ApplicationEssay } from '@/services/applications/ApplicationRequirementsResult';
import { EssayListItem } from './EssayListItem';
import { EssaysTopicFilter, type EssayTopic } from './EssaysTopicFilter';

type Props = { essays: readonly (PortalEssay | ApplicationEssay)[]; isExpanded: boolean };

/** What the essays ask, by topic. It has no height while the card around it is closed. */
export function EssaysList({ essays, isExpanded }: Props) {
  const [topic, setTopic] = useState<EssayTopic>('all');
  const topics = new Set<EssayTopic>(['all', ...essays.map((essay) => essay.essay_portal_or_supplemental)]);
  // the block grows and shrinks to a measured height: to "auto" it would jump when another topic is chosen
  const [height, setHeight] = useState<number>();

  return (
    <Animated.View
      aria-hidden={!isExpanded}
      style={[
        { overflow: 'hidden', pointerEvents: isExpanded ? 'auto' : 'none' },
        cssTransition('height', { height: isExpanded ? (height ?? 'auto') : 0 }),
      ]}
    >
      <View style={styles.list} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <EssaysTopicFilter topics={[...topics]} selected={topic} onSelect={setTopic} />
        {essays
          .filter((essay) => topic === 'all' || essay.essay_portal_or_supplemental === topic)
          .map((essay) => (
            <EssayListItem key={`${essay.essay_portal_or_supplemental} ${essay.id}`} essay={essay} />
          ))}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  list: { position: 'absolute', top: 0, right: 0, left: 0, gap: spacing.sm, paddingTop: spacing.sm },
}));
