/*
 * Draws one featured collection as a coloured card with its name, the number of its scholarships
 * and, where there is one, its icon. The card keeps no state: its place in the list picks the
 * colours, and a press hands the whole collection back to the parent.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { EntityCollection } from '@/core/cms/EntityCollection';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { NovariText } from '@/design/text/NovariText';
import { ScholarshipName } from './ScholarshipName';

type Props = { collection: EntityCollection; index: number; onPress: (collection: EntityCollection) => void };

/**
 * Background and text colour belong together; change them as a pair to keep the text readable.
 */
const palette = [
  { background: '#E8B941', text: '#1A1A1A' },
  { background: '#6B4CE6', text: '#FFFFFF' },
  { background: '#3B82F6', text: '#FFFFFF' },
];

/** A collection that editors recommend. */
export function CollectionFeaturedItem({ collection, index, onPress }: Props) {
  const { name, icon, scholarships } = collection.attributes;
  // The colours repeat after the third card: index 4 gives 4 % 3 = 1, the second pair. The empty
  // object satisfies the type of an indexed read.
  const { background, text } = palette[index % palette.length] ?? {};
  // Each step may be missing. Without a url the texts take the full width, and minHeight keeps the
  // card's height.
  const picture = icon?.data?.attributes.url;
  return (
    <Pressable
      role="button"
      onPress={() => onPress(collection)}
      style={({ pressed }) => [styles.card, { backgroundColor: background }, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <ScholarshipName name={name} color={text} />
        <NovariText type="body" size="md" weight="regular" color={text} numberOfLines={1} style={styles.count}>
          {scholarships?.length ?? 0} scholarships
        </NovariText>
      </View>
      {picture && <NovariImageCloudinary uri={picture} contentFit="contain" style={styles.picture} />}
    </Pressable>
  );
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  card: {
    minHeight: 111,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.sm,
    borderRadius: radius.lg,
  },
  pressed: { opacity: 0.6 },
  texts: { flex: 1, gap: spacing.xxs },
  count: { opacity: 0.8 },
  picture: { width: 80, height: 80 },
}));
