import type { Href } from 'expo-router';
import type { ComponentProps } from 'react';
import { ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { getBandHeight } from '@/assistant/TikoBand';
import { BACKPACK_SAFE_ZONE } from '@/backpack/backpackConstants';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { BaseNavigationCard } from './BaseNavigationCard';
import { ScreenBanners } from './ScreenBanners';
import { useStrapiBannersByScreen } from './useStrapiBannersByScreen';

type Page = Extract<Href, string>;
export type HubCard = Omit<ComponentProps<typeof BaseNavigationCard>, 'onPress' | 'gradient'> & { page: Page };

type Props = {
  title: string;
  greeting: string;
  /** What editors call this screen. */
  screen: 'explore' | 'schools';
  gradient: 'brand' | 'cloud';
  rows: HubCard[][];
  open: ((page: Page) => void) | undefined;
};

/** The first page of a tab: large cards that lead on, and the banners that editors place there. */
export function HubScreen({ title, greeting, screen, gradient, rows, open }: Props) {
  const { data: banners, isLoading, isFetched } = useStrapiBannersByScreen({ screen });

  // trying again after a failure changes nothing for the student
  if (isLoading && !isFetched) return <LottieSpinner />;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <View style={styles.greeting}>
        <NovariText type="body" size="lg" weight="bold" role="heading">
          {title}
        </NovariText>
        <NovariText type="body" size="sm" weight="regular" color={lightTheme.colors.neutrals[600]}>
          {greeting}
        </NovariText>
      </View>
      {rows.map((cards) => (
        <View key={cards[0]?.page} style={styles.row}>
          {cards.map(({ page, ...card }) => (
            <BaseNavigationCard key={page} {...card} gradient={gradient} onPress={() => open?.(page)} />
          ))}
        </View>
      ))}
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
  // the rows share the height; on a small phone, or with large text, the page scrolls instead of cutting them
  row: { flexGrow: 1, minHeight: 150, flexDirection: 'row', gap: spacing.sm, paddingHorizontal: spacing.sm },
}));
