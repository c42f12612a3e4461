import { useRouter } from 'expo-router';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { getBandHeight } from '@/assistant/TikoBand';
import { BACKPACK_HANDLE_HEIGHT } from '@/backpack/backpackConstants';
import { BaseNavigationCard } from '@/content/banners/BaseNavigationCard';
import { ScreenBanners } from '@/content/banners/ScreenBanners';
import { useStrapiBannersByScreen } from '@/content/banners/useStrapiBannersByScreen';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { ApplicationsIllustration, RecsIllustration, SavedIllustration, SearchIllustration } from './illustrations';

/** The hub of the schools tab. */
export function SchoolsIndexScreen() {
  const router = useRouter();
  const { data: user } = useGetUserQuery();
  const { data: banners, isLoading, isFetched } = useStrapiBannersByScreen({ screen: 'schools' });

  // trying again after a failure changes nothing for the student
  if (isLoading && !isFetched) return <LottieSpinner />;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <View style={styles.greeting}>
        <NovariText type="body" size="lg" weight="bold" role="heading">
          Schools Mode
        </NovariText>
        <NovariText type="body" size="sm" weight="regular" color={lightTheme.colors.neutrals[600]}>
          {`Research the right schools for you, ${user?.first_name ?? ''}`}
        </NovariText>
      </View>
      <View style={styles.row}>
        <BaseNavigationCard
          title="College recs"
          subtitle="See curated schools based on your interests"
          gradient="brand"
          Image={RecsIllustration}
          onPress={() => router.navigate('/schools/recs')}
        />
      </View>
      <View style={styles.row}>
        <BaseNavigationCard
          title="Saved schools"
          subtitle="View the schools you saved to your Novari list"
          gradient="brand"
          Image={SavedIllustration}
          onPress={() => router.navigate('/schools/saved-schools')}
        />
      </View>
      <View style={styles.row}>
        <BaseNavigationCard
          title="(NEW) App center"
          subtitle="App details for schools"
          gradient="brand"
          Image={ApplicationsIllustration}
          onPress={() => router.navigate('/schools/my-apps/all-applications')}
        />
        <BaseNavigationCard
          title="Search schools"
          subtitle="Find a college and add it"
          gradient="brand"
          Image={SearchIllustration}
          onPress={() => router.navigate('/search')}
        />
      </View>
      <ScreenBanners entries={banners} />
    </ScrollView>
  );
}

const styles = StyleSheet.create(({ colors, spacing }, { breakpoint }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  content: {
    flexGrow: 1,
    gap: spacing.sm,
    paddingTop: getBandHeight(breakpoint) + spacing.xs,
    paddingBottom: BACKPACK_HANDLE_HEIGHT,
  },
  greeting: { gap: spacing.xxs, paddingHorizontal: spacing.sm },
  // the rows share the height; on a small phone, or with large text, the page scrolls instead of cutting them
  row: { flexGrow: 1, flexBasis: 150, flexDirection: 'row', gap: spacing.sm, paddingHorizontal: spacing.sm },
}));
