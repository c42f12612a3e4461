/*
 * Draws one essay as a bordered box with its kind, an optional requirement badge, the prompt and
 * the word count. It accepts portal and application essays alike and evens out their differences
 * before rendering.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { PortalEssay } from '@/school/profile/essaysSectionUtils';
import type { ApplicationEssay } from '@/services/applications/ApplicationRequirementsResult';

const { error, neutrals } = lightTheme.colors;

export function EssayListItem({ essay }: { essay: PortalEssay | ApplicationEssay }) {
  const { requirement_type, condition_detail, prompt, word_count } = essay;
  // A supplemental essay has a fixed name. Otherwise the portal name goes first if there is one:
  // "Portal A • Main Essay", or just "Main Essay" when it is empty. The "in" check is needed
  // because not every member of the union has to carry portal_name.
  const kind =
    essay.essay_portal_or_supplemental === 'supplemental'
      ? 'Supplemental Essay'
      : ['portal_name' in essay && essay.portal_name, 'Main Essay'].filter(Boolean).join(' • ');
  // A conditional essay shows its condition, or the word "conditional" if no detail is given. An
  // empty result leaves the badge out.
  const requirement = (requirement_type === 'conditional' && condition_detail) || requirement_type;

  return (
    <View style={styles.box}>
      <NovariText type="body" size="sm" weight="regular">
        {kind}
      </NovariText>
      {!!requirement && (
        <View style={[styles.badge, { backgroundColor: error[50] }]}>
          <NovariText type="body" size="sm" weight="medium" color={error[500]}>
            {requirement}
          </NovariText>
        </View>
      )}
      <NovariText type="body" size="sm" weight="regular">
        {prompt}
      </NovariText>
      <View style={[styles.badge, { backgroundColor: neutrals[200] }]}>
        <NovariText type="body" size="sm" weight="medium" color={neutrals[700]}>
          {`${word_count ?? 0} word count`}
        </NovariText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  box: {
    gap: spacing.xs,
    padding: spacing.sm,
    borderWidth: 1,
    borderColor: colors.brand.lightBlue,
    borderRadius: radius.lg,
  },
  badge: { alignSelf: 'flex-start', paddingHorizontal: spacing.xs, paddingVertical: 2, borderRadius: radius.smmd },
}));
