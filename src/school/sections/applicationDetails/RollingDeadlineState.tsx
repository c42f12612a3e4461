/*
 * Draws the application card for a school with rolling admissions: a link to the Common App, a
 * fixed title with a calendar, and badges for early admission and essays. It has a single state,
 * so nothing here animates or depends on whether the card is open.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { COMMON_APP_URL } from '@/core/settings/config';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { ThiingsBadge } from '@/design/surfaces/ThiingsBadge';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { openInAppBrowser } from '@/platform/openAddress';
import { CARD_ACTUAL_HEIGHT } from '@/school/cards/SchoolDetailsSectionCardMorphing';
import type { ApplicationRequirementsRow } from '@/services/applications/ApplicationRequirementsResult';
import { getEssayLabel } from './applicationDetails';
import { PriorityBadge } from './PriorityBadge';

/** A school that takes applications all year has no dates to open the card for. */
export function RollingDeadlineState({ requirements }: { requirements: ApplicationRequirementsRow }) {
  // The row is required here, so no guard is needed as in ApplicationDetailsMorphing; an empty
  // label still drops the badge.
  const essays = getEssayLabel(requirements);
  // The line break in the title sits in a string expression, because JSX would fold a break typed
  // as plain text into a space. The link's touch area reaches 8 beyond its text on each side.
  return (
    <View style={styles.body}>
      <Pressable role="link" hitSlop={8} onPress={() => void openInAppBrowser(COMMON_APP_URL)} style={styles.link}>
        <NovariText type="body" size="sm" weight="regular" underline color={lightTheme.colors.brand.boldPurple}>
          Common App
        </NovariText>
      </Pressable>
      <View style={styles.hero}>
        <NovariImage source={ThiingsIndex.calendar} contentFit="contain" style={styles.picture} />
        <NovariText type="body" size="lg" weight="bold">
          {'Rolling\nAdmissions'}
        </NovariText>
      </View>
      <View style={styles.badges}>
        <PriorityBadge requirements={requirements} />
        {essays && <ThiingsBadge icon="boardGameNight" label={essays} />}
      </View>
    </View>
  );
}

/**
 * The height is worked out as in ApplicationDetailsMorphing, and the picture's 81 matches the
 * large size in Deadline, so both kinds of closed card look alike; keep them in step. The link is
 * aligned to the start so that it is only as wide as its text.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  body: { minHeight: CARD_ACTUAL_HEIGHT - 32, justifyContent: 'space-between' },
  link: { alignSelf: 'flex-start', marginLeft: spacing.xs },
  hero: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  picture: { width: 81, height: 81 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
}));
