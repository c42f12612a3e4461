/*
 * Shows the student's initials in a circle with her full name below. Both come from the user
 * query, and the circle is there, empty, before the user is known.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { getInitials } from './getInitials';

export function SettingsUserInfo() {
  const { data: user } = useGetUserQuery();
  // A fragment, so that circle and name are direct children of the caller's column, which centres
  // and spaces them. The initials are hidden from screen readers, since the heading already says
  // the name.
  return (
    <>
      <View style={styles.initials} aria-hidden>
        <NovariText type="body" size="xl" weight="bold" numberOfLines={1} adjustsFontSizeToFit>
          {getInitials(user ?? {})}
        </NovariText>
      </View>
      <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.name}>
        {user?.full_name}
      </NovariText>
    </>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  initials: {
    width: 73,
    height: 73,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.xs,
    borderRadius: radius.full,
    backgroundColor: colors.brand.white,
  },
  // the page stays where it is when the name arrives
  name: { minHeight: 26, paddingHorizontal: spacing.sm, textAlign: 'center' },
}));
