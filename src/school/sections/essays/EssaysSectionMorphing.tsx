import { use, useMemo, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { CanOpenContext } from '@/school/cards/CanOpenContext';
import { CARD_ACTUAL_HEIGHT } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import { essaysSectionUtils } from '@/school/profile/essaysSectionUtils';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { EssayListItem } from './EssayListItem';
import { EssaysOverview } from './EssaysOverview';
import { EssaysTopicFilter, type EssayTopic } from './EssaysTopicFilter';

/** Closed: how many essays the school wants. Open: what they ask, by topic. */
export function EssaysSectionMorphing({ isExpanded }: { isExpanded: boolean }) {
  const canOpen = use(CanOpenContext);
  const context = useSchoolData({ schoolDataGuaranteed: true });
  const { portalEssays, supplementalEssays, essaysCount, supplementalEssaysCount, portalName } = useMemo(
    () => essaysSectionUtils.getEssaysData(context),
    [context],
  );
  const essays = [...portalEssays, ...supplementalEssays];
  const [topic, setTopic] = useState<EssayTopic>('all');
  const topics = new Set<EssayTopic>(['all', ...essays.map((essay) => essay.essay_portal_or_supplemental)]);
  // the block grows and shrinks to a measured height: to "auto" it would jump when another topic is chosen
  const [height, setHeight] = useState<number>();

  return (
    <View style={styles.body}>
      <View style={styles.closed}>
        <EssaysOverview essaysCount={essaysCount} supplementalEssaysCount={supplementalEssaysCount} />
        {portalName && (
          <View style={styles.portal}>
            <NovariText type="body" size="sm" weight="medium" color={lightTheme.colors.brand.boldPurple}>
              {portalName}
            </NovariText>
            <IconIndex.v2.ArrowDownRight width={15} height={15} color={lightTheme.colors.brand.boldPurple} />
          </View>
        )}
      </View>
      {canOpen && (
        <Animated.View
          aria-hidden={!isExpanded}
          style={[
            { overflow: 'hidden', pointerEvents: isExpanded ? 'auto' : 'none' },
            cssTransition('height', { height: isExpanded ? (height ?? 'auto') : 0 }),
          ]}
        >
          <View style={styles.open} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
            <EssaysTopicFilter topics={[...topics]} selected={topic} onSelect={setTopic} />
            {essays
              .filter((essay) => topic === 'all' || essay.essay_portal_or_supplemental === topic)
              .map((essay) => (
                <EssayListItem key={`${essay.essay_portal_or_supplemental} ${essay.id}`} essay={essay} />
              ))}
          </View>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  body: { minHeight: CARD_ACTUAL_HEIGHT - 32 },
  closed: { minHeight: CARD_ACTUAL_HEIGHT - 32, justifyContent: 'space-evenly', gap: spacing.xs },
  portal: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
    borderRadius: radius.smmd,
    backgroundColor: colors.neutrals[50],
  },
  open: { position: 'absolute', top: 0, right: 0, left: 0, gap: spacing.sm, paddingTop: spacing.sm },
}));
