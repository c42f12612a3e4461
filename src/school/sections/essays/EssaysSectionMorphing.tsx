/*
 * Shows the essay counts and the portal name at all times and adds the essay list below them. One
 * call to getEssaysData yields both the counts and the lists, and CanOpenContext decides whether
 * the list is mounted at all.
 */
import { use, useMemo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { CanOpenContext } from '@/school/cards/CanOpenContext';
import { CARD_ACTUAL_HEIGHT } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import { essaysSectionUtils } from '@/school/profile/essaysSectionUtils';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { EssaysList } from './EssaysList';
import { EssaysOverview } from './EssaysOverview';

/** Closed: how many essays the school wants. Open: what they ask, by topic. */
export function EssaysSectionMorphing({ isExpanded }: { isExpanded: boolean }) {
  // Where the card cannot open, the list is never mounted, which spares the rendering of all its
  // essays.
  const canOpen = use(CanOpenContext);
  const context = useSchoolData({ schoolDataGuaranteed: true });
  // Recomputed whenever useSchoolData returns a different object, so the memo helps only while
  // that object keeps its identity.
  const { portalEssays, supplementalEssays, essaysCount, supplementalEssaysCount, portalName } = useMemo(
    () => essaysSectionUtils.getEssaysData(context),
    [context],
  );

  // Portal essays go before supplemental ones. EssaysList collects its topics in order of first
  // appearance, so this order also sets that of the filter chips.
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
      {canOpen && <EssaysList essays={[...portalEssays, ...supplementalEssays]} isExpanded={isExpanded} />}
    </View>
  );
}

/**
 * Both blocks have the same minimum height. The closed part fills the card by itself, and the list
 * starts below it.
 */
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
}));
