import { type Href, router } from 'expo-router';
import { useContext } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { AuthContext } from '@/core/session/AuthContext';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { SettingsBackArrow } from '@/design/buttons/SettingsBackArrow';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { usePrefetchInterests } from '../interests/useInterests';
import { DataSharingSettingsItem } from './DataSharingSettingsItem';
import { getInitials } from './getInitials';
import { NotificationsSettingsItem } from './NotificationsSettingsItem';
import { SettingsItemPressable } from './SettingsItemPressable';
import { SettingsHighlightItem, SettingsItem } from './settingsItems';

const { brand } = lightTheme.colors;
const FINE_TUNING = 'Customize your recommendations you get by fine tuning your interests';

const cards = [
  {
    title: 'Your Novari Profile',
    subtitle: FINE_TUNING,
    imageSource: ThiingsIndex.jobApplicationForm,
    page: '/profile/edit',
  },
  {
    title: 'Your Interests',
    subtitle: FINE_TUNING,
    imageSource: ImageIndex.settings.yourInterests,
    page: '/settings/interests',
  },
  {
    title: 'Check-ins',
    subtitle: 'Track your progress and understand how to move forward with confidence',
    imageSource: ImageIndex.settings.checkIns,
    page: '/check-ins/weekly-check-in',
  },
] as const;

const open = (page: string) => () => router.navigate(page as Href);

/** Everything that belongs to the student's account. */
export function SettingsScreen() {
  const { top, bottom } = useSafeAreaInsets();
  const { data: user } = useGetUserQuery();
  const { logout } = useContext(AuthContext);
  usePrefetchInterests();

  return (
    <View style={styles.page}>
      <CloudGradient style={styles.sky} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content(top)}>
        <View style={styles.topBar}>
          <SettingsBackArrow />
          <PressToScale aria-label="Log Out" hitSlop={12} style={line} onPress={() => void logout()}>
            <NovariText type="body" size="sm" weight="medium">
              Log Out
            </NovariText>
            <IconIndex.v2.LogOut width={20} height={20} color={brand.solidBlack} />
          </PressToScale>
        </View>
        <View style={styles.user}>
          <View style={styles.initials} aria-hidden>
            <NovariText type="body" size="xl" weight="bold" numberOfLines={1} adjustsFontSizeToFit>
              {getInitials(user ?? {})}
            </NovariText>
          </View>
          <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.name}>
            {user?.full_name}
          </NovariText>
          <SettingsItemPressable
            role="link"
            aria-label="Share Profile"
            hitSlop={12}
            // "replace" would lay a second tab bar over the first
            onPress={() => router.dismissTo('/my-profile/share')}
            style={line}
          >
            <NovariText type="body" size="sm" weight="medium" color={brand.boldPurple}>
              Share Profile
            </NovariText>
            <IconIndex.v2.Share width={14} height={14} color={brand.boldPurple} />
          </SettingsItemPressable>
        </View>
        <View style={styles.panel(bottom)}>
          <NovariText type="body" size="lg" weight="bold" role="heading">
            Profile
          </NovariText>
          {cards.map(({ page, ...card }) => (
            <SettingsHighlightItem key={page} {...card} onPress={open(page)} />
          ))}
          <View>
            <SettingsItem
              title="Account Details"
              subtitle="Manage your log-in information and account"
              onPress={open('/account-information')}
            />
            <NotificationsSettingsItem />
            <DataSharingSettingsItem />
            <SettingsItem
              title="About our Data"
              subtitle="We spend time gathering reliable school data so you don't have to."
              onPress={open('/notifications/about-our-data')}
            />
            <SettingsItem
              title="Get in Touch"
              subtitle="Have questions or comments about Novari? We're happy to help, just reach out."
              onPress={open('/contact?returnTo=%2Fsettings')}
            />
            <SettingsItem
              title="Clear History"
              subtitle="Reset your account and start your search from the beginning"
              onPress={open('/account-reset')}
            />
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

// animated views in a browser take plain styles only
const line = { flexDirection: 'row', alignItems: 'center', gap: lightTheme.spacing.xxs } as const;

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  page: { flexGrow: 1, flexShrink: 1, flexBasis: 0, backgroundColor: colors.brand.white },
  sky: { position: 'absolute', top: 0, right: 0, left: 0, height: '60%' },
  content: (topInset: number) => ({ flexGrow: 1, gap: spacing.md, paddingTop: topInset + spacing.xs }),
  topBar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.sm,
  },
  user: { alignItems: 'center', gap: spacing.xs },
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
  name: { minHeight: 26 },
  panel: (bottomInset: number) => ({
    flexGrow: 1,
    gap: spacing.sm,
    padding: spacing.sm,
    paddingTop: spacing.md,
    paddingBottom: Math.max(bottomInset, spacing.md),
    borderTopLeftRadius: radius.xl,
    borderTopRightRadius: radius.xl,
    backgroundColor: colors.brand.white,
  }),
}));
