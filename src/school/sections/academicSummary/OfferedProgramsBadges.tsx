/*
 * Shows a school's programmes as a wrapping row of badges below a line that names the school. The
 * programme names come in through the prop and keep the order they are given in, while the
 * school's own name is read through useSchoolData. With an empty list nothing is drawn, not even
 * the line above.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useSchoolData } from '@/school/profile/SchoolContext';

/**
 * With 9 programmes, six names and "+3 more" appear; with exactly 6 there is no counter, as the
 * check below is strictly greater.
 */
const SHOWN = 6;
const { neutrals } = lightTheme.colors;

/** The first programmes by name, the others as a number. */
export function OfferedProgramsBadges({ programs }: { programs: readonly string[] }) {
  const { NOVARI_NAME_SHORT, NAME } = useSchoolData({ schoolDataGuaranteed: true }).schoolData;
  // This return has to stay below the hook call, because React needs the same hooks to run on
  // every render.
  if (programs.length === 0) return null;
  // The name is picked with || and not ??, so a blank short name also gives way to NAME and then
  // to "University". Each programme is its own key, so the list must hold no name twice.
  return (
    <View style={styles.block}>
      <NovariText type="body" size="sm" weight="regular" color={neutrals[500]}>
        {`${NOVARI_NAME_SHORT || NAME || 'University'} Offers`}
      </NovariText>
      <View style={styles.badges}>
        {programs.slice(0, SHOWN).map((program) => (
          <View key={program} style={styles.badge}>
            <NovariText type="body" size="sm" weight="regular">
              {program}
            </NovariText>
          </View>
        ))}
        {programs.length > SHOWN && (
          <View style={styles.badge}>
            <NovariText type="body" size="sm" weight="medium" color={neutrals[500]}>
              {`+${programs.length - SHOWN} more`}
            </NovariText>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  block: { gap: spacing.xs, paddingHorizontal: spacing.xs },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
  badge: {
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
    borderRadius: radius.smmd,
    backgroundColor: colors.neutrals[50],
  },
}));
