/*
 * Shows sample banners and navigation cards with fixed data. The same three cards appear twice,
 * first one below the other and then in a carousel that moves by itself, so both layouts can be
 * compared.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import type { BannerCardItem } from '@/design/images/BannerScreenData';
import { NovariImage } from '@/design/images/NovariImage';
import { BannerCard } from './BannerCard';
import { BannerCarousel } from './BannerCarousel';
import { BaseNavigationCard } from './BaseNavigationCard';

const WIDTH = 334;
const press = () => {};
/**
 * The kind serves as the id too, which keeps the keys apart. The longest title has 32 letters, so
 * at normal text size all three stay under the limit for long titles.
 */
const cards = ['primary', 'secondary', 'image'].map(
  (bg): BannerCardItem => ({
    id: bg,
    title: `A banner of the kind "${bg}"`,
    subtitle: 'With a second line',
    bg,
    tags: ['New', '2 min'],
    sponsored: bg === 'secondary',
    link: '',
    onPress: press,
  }),
);

const Picture = () => <NovariImage source={ThiingsIndex.school} style={{ width: 64, height: 64 }} />;

function Gallery() {
  return (
    <View style={styles.column}>
      {cards.map((card) => (
        <BannerCard key={card.id} card={card} width={WIDTH} carousel={false} />
      ))}
      <BannerCarousel cards={cards} width={WIDTH} autoScrollCarousel />
      <View style={styles.row}>
        <BaseNavigationCard title="Cloud" subtitle="With a picture" gradient="cloud" Image={Picture} onPress={press} />
        <BaseNavigationCard title="Brand" subtitle="Without one" gradient="brand" onPress={press} />
      </View>
    </View>
  );
}

/**
 * The navigation cards divide the width of the row between them and stretch to its fixed height.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  column: { gap: spacing.xs },
  row: { flexDirection: 'row', gap: spacing.xs, height: 180 },
}));

export default { title: 'Banners', Gallery };
