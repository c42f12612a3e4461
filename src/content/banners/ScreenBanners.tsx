/*
 * Turns the entries of a screen into cards and joins them in the order of PLACEMENTS. No card
 * draws nothing at all, not even the margins; one card stands alone, and several go into a
 * carousel that waits to be swiped.
 */
import { useWindowDimensions, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { BannerEntry } from '@/core/cms/BannerEntry';
import { PLACEMENTS } from '@/design/images/BannerScreenData';
import { normalizeStrapiDataForBannerComponent } from '@/design/images/normalizeStrapiDataForBannerComponent';
import { lightTheme } from '@/design/theme/lightTheme';
import { BannerCard } from './BannerCard';
import { BannerCarousel } from './BannerCarousel';

/** The banners of a screen in one place: those for its top first, those for its bottom last. */
export function ScreenBanners({ entries = [] }: { entries?: BannerEntry[] }) {
  // The two margins taken off here are the ones that the area style sets, so both must change
  // together or the cards no longer fit between them.
  const width = useWindowDimensions().width - 2 * lightTheme.spacing.sm;
  const data = normalizeStrapiDataForBannerComponent(entries);
  const cards = PLACEMENTS.flatMap((place) => data[place]?.banners ?? []);
  const [first] = cards;
  if (!first) return null;
  return (
    <View style={styles.area}>
      {cards.length === 1 ? (
        <BannerCard card={first} width={width} carousel={false} />
      ) : (
        <BannerCarousel cards={cards} width={width} autoScrollCarousel={false} />
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ area: { marginHorizontal: spacing.sm } }));
