import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { getBandHeight } from '@/assistant/TikoBand';
import { BACKPACK_SAFE_ZONE } from '@/backpack/backpackConstants';
import { BaseNavigationCard } from '@/content/banners/BaseNavigationCard';
import { ScreenBanners } from '@/content/banners/ScreenBanners';
import { useStrapiBannersByScreen } from '@/content/banners/useStrapiBannersByScreen';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { useExploreLayoutContext } from './ExploreLayoutContext';
import { GamesIllustration, HighlightsIllustration, SwipeIllustration } from './illustrations';

const { colors } = lightTheme;

/** The hub of the explore tab. */
export function ExploreIndexScreen() {
  const { data: user } = useGetUserQuery();
  const { navigate } = useExploreLayoutContext();
  const { data: banners, isLoading, isFetched } = useStrapiBannersByScreen({ screen: 'explore' });

  // trying again after a failure changes nothing for the student
  if (isLoading && !isFetched) return <LottieSpinner />;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <View style={styles.greeting}>
        <NovariText type="body" size="lg" weight="bold" color={colors.brand.solidBlack} role="heading">
          Explore Mode
        </NovariText>
        <NovariText type="body" size="sm" weight="regular" color={colors.neutrals[600]}>
          Discover your best fit, program {user?.first_name}
        </NovariText>
      </View>
      <View style={styles.row}>
        <BaseNavigationCard
          title="Swipe on interests"
          subtitle="Discover and define your fit"
          gradient="cloud"
          Image={SwipeIllustration}
          onPress={() => navigate?.('/explore/swipes')}
        />
      </View>
      <View style={styles.row}>
        <BaseNavigationCard
          title="Games"
          subtitle="Play and learn about colleges"
          gradient="cloud"
          Image={GamesIllustration}
          onPress={() => navigate?.('/explore/games')}
        />
        <BaseNavigationCard
          title="Highlights"
          subtitle="View DMs from colleges"
          gradient="cloud"
          Image={HighlightsIllustration}
          onPress={() => navigate?.('/explore/highlights')}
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
    paddingBottom: BACKPACK_SAFE_ZONE + spacing.lg,
  },
  greeting: { gap: spacing.xxs, paddingHorizontal: spacing.sm },
  // they share the height; on a small phone, or with large text, the page scrolls instead of cutting them
  row: { flexGrow: 1, flexBasis: 160, flexDirection: 'row', gap: spacing.sm, paddingHorizontal: spacing.sm },
}));
