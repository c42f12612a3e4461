/*
 * Lays out the settings page as one scrolling column over a sky: the bar, the student's initials
 * and name, and a white panel with cards and rows. Most entries only navigate, while notifications
 * and data sharing keep their own state in their own components. Opening the page also starts
 * loading the interests, so that the page behind the second card finds them in the cache.
 */
import { type Href, router } from 'expo-router';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';
import { usePrefetchInterests } from '../interests/useInterests';
import { DataSharingSettingsItem } from './DataSharingSettingsItem';
import { NotificationsSettingsItem } from './NotificationsSettingsItem';
import { SettingsShareProfile } from './SettingsShareProfile';
import { SettingsTopBar } from './SettingsTopBar';
import { SettingsUserInfo } from './SettingsUserInfo';
import { SettingsHighlightItem, SettingsItem, SettingsItemSeparator } from './settingsItems';

/**
 * Shared by the first two cards, so a change of wording shows on both.
 */
const FINE_TUNING = 'Customize your recommendations you get by fine tuning your interests';

/**
 * Drawn in this order. `page` is both the target and the React key, so two cards can't share one.
 * `as const` keeps each path a literal instead of a plain string, which lets it be checked as an
 * `Href`.
 */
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

/**
 * Gives back a handler, so that `onPress={open(page)}` navigates at the press and not while the
 * screen is being drawn.
 */
const open = (page: Href) => () => router.navigate(page);

/** Everything that belongs to the student's account. */
export function SettingsScreen() {
  const { top, bottom } = useSafeAreaInsets();
  // Called for its effect on the query cache alone; nothing here reads the result.
  usePrefetchInterests();

  return (
    <View style={styles.page}>
      <CloudGradient style={styles.sky} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content(top)}>
        <SettingsTopBar />
        <View style={styles.user}>
          <SettingsUserInfo />
          <SettingsShareProfile />
        </View>
        <View style={styles.panel(bottom)}>
          <NovariText type="body" size="lg" weight="bold" role="heading">
            Profile
          </NovariText>
          {cards.map(({ page, ...card }) => (
            <SettingsHighlightItem key={page} {...card} onPress={open(page)} />
          ))}
          <View>
            <SettingsItemSeparator />
            <SettingsItem
              title="Account Details"
              subtitle="Manage your log-in information and account"
              onPress={open('/account-information')}
            />
            <SettingsItemSeparator />
            <NotificationsSettingsItem />
            <SettingsItemSeparator />
            <DataSharingSettingsItem />
            <SettingsItemSeparator />
            <SettingsItem
              title="About our Data"
              subtitle="We spend time gathering reliable school data so you don't have to."
              onPress={open('/notifications/about-our-data')}
            />
            <SettingsItemSeparator />
            <SettingsItem
              title="Get in Touch"
              subtitle="Have questions or comments about Novari? We're happy to help, just reach out."
              onPress={open('/contact?returnTo=%2Fsettings')}
            />
            <SettingsItemSeparator />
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

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  page: { flexGrow: 1, flexShrink: 1, flexBasis: 0, backgroundColor: colors.brand.white },
  sky: { position: 'absolute', top: 0, right: 0, left: 0, height: '60%' },
  // The inset is padding of the content and not of the page, so the sky reaches up behind the
  // status bar and the content scrolls through there. `flexGrow` lets the content fill a tall
  // screen, which the panel needs in order to grow.
  content: (topInset: number) => ({ flexGrow: 1, gap: spacing.md, paddingTop: topInset + spacing.xs }),
  user: { alignItems: 'center', gap: spacing.xs },
  // Grows to the bottom edge, so that no sky shows below a short list. The larger of inset and
  // spacing is taken, not their sum: if `spacing.md` were 16, an inset of 34 would give 34 and an
  // inset of 0 would give 16.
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
