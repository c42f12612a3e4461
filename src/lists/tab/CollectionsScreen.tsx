/*
 * Shows collections from the CMS as a horizontal strip of boxes, with chips above it that narrow
 * the strip to one category. The screen holds the chosen category and filters the fetched
 * collections with that category's own test, so a chip only reports its press and draws the state
 * it is given. Each box opens the page of its collection by documentId. The colours and the chip
 * style stand below the components that use them, which works because they are read only on
 * rendering, after the whole module has run.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { FlatList, Pressable, ScrollView, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from '@/assistant/CONTEXTUAL_TIKO_HEADER_HEIGHT';
import type { EntityCollection } from '@/core/cms/EntityCollection';
import { useGetStrapiCollections } from '@/core/cms/useGetStrapiCollections';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { cssTransition } from '@/design/motion/cssTransition';
import { ChipRow } from '@/design/surfaces/ChipRow';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';

/**
 * One chip and the test behind it. A new category needs only an entry in the array below, as the
 * filter calls holds without knowing the id.
 */
type Category = {
  id: string;
  label: string;
  /**
   * A bundled image, which React Native refers to by number.
   */
  picture: number;
  holds: (collection: EntityCollection['attributes']) => boolean;
};

/**
 * The tests don't exclude each other: a collection with both schools and providers shows under
 * either chip, and one with neither shows only while no chip is chosen. The array must stay
 * outside the component, since the chosen category is compared by identity.
 */
const categories: Category[] = [
  { id: 'schools', label: 'Schools', picture: ThiingsIndex.university, holds: ({ schools }) => !!schools?.length },
  { id: 'gaps', label: 'Gap Years', picture: ThiingsIndex.trailMap, holds: ({ providers }) => !!providers?.length },
];
/**
 * The share is a part of the window's width, the height a minimum: in a window 400 wide, an lg box
 * is 0.62 * 400 = 248 wide and at least 125 high.
 */
const sizes = { sm: { share: 0.5, height: 92 }, lg: { share: 0.62, height: 125 } };

/** Collections of schools and programmes to browse. */
export function CollectionsScreen() {
  // Until there is data the list is empty, and the heading "Featured" stands over an empty strip.
  const { data: collections = [] } = useGetStrapiCollections();
  // Undefined means that no category is chosen and every collection passes.
  const [chosen, setChosen] = useState<Category>();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.inset}>
        Collections
      </NovariText>
      <ChipRow
        aria-label="Kinds of collections"
        items={categories}
        chosen={chosen}
        getKey={({ id }) => id}
        renderItem={(category) => (
          <CategoryChip
            category={category}
            isChosen={category === chosen}
            // a second press shows all of them again
            onPress={() => setChosen(category === chosen ? undefined : category)}
          />
        )}
      />
      <CollectionsCategoryList
        title="Featured"
        size="lg"
        data={collections.filter(({ attributes }) => !chosen || chosen.holds(attributes))}
      />
    </ScrollView>
  );
}

type ChipProps = { category: Category; isChosen: boolean; onPress: () => void };

function CategoryChip({ category, isChosen, onPress }: ChipProps) {
  // The unchosen line is the same purple with the alpha 00 appended, so the transition fades it in
  // and out without passing through another colour. This needs boldPurple to be a hex colour of
  // six digits. The border keeps its width of 2 in both states, so the chips don't move.
  const line = { borderBottomColor: isChosen ? brand.boldPurple : `${brand.boldPurple}00` };
  return (
    <Pressable role="radio" aria-checked={isChosen} onPress={onPress}>
      <Animated.View style={[chip, cssTransition('borderBottomColor', line, { duration: 400 })]}>
        <NovariImage source={category.picture} contentFit="contain" style={styles.chipPicture} />
        <NovariText type="body" size="md" weight="bold">
          {category.label}
        </NovariText>
      </Animated.View>
    </Pressable>
  );
}

type ListProps = { title: string; size: keyof typeof sizes; data: EntityCollection[] };

/**
 * The inset is on the heading and on the strip's content, not on the view around them, so the
 * boxes can scroll up to the edges of the screen.
 */
function CollectionsCategoryList({ title, size, data }: ListProps) {
  return (
    <View style={styles.list}>
      <NovariText type="body" size="md" weight="bold" role="heading" style={styles.inset}>
        {title}
      </NovariText>
      <FlatList
        horizontal
        data={data}
        keyExtractor={({ documentId }) => documentId}
        renderItem={({ item }) => <CollectionsCategory size={size} collection={item} />}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.boxes}
      />
    </View>
  );
}

function CollectionsCategory({ size, collection }: { size: keyof typeof sizes; collection: EntityCollection }) {
  const router = useRouter();
  // Taken from the hook, so the boxes are measured anew when the window is resized or turned.
  const { width } = useWindowDimensions();
  const { share, height } = sizes[size];
  const { documentId, attributes } = collection;
  return (
    <Pressable
      role="link"
      aria-label={attributes.name}
      onPress={() => router.navigate({ pathname: '/collection/[documentId]', params: { documentId } })}
      style={({ pressed }) => [styles.box, { width: share * width, minHeight: height }, pressed && styles.pressed]}
    >
      <NovariImageCloudinary
        uri={attributes.icon?.data?.attributes.url}
        contentFit="contain"
        style={styles.boxPicture}
      />
      <NovariText type="body" size="md" weight="bold" style={styles.boxName}>
        {attributes.name}
      </NovariText>
    </Pressable>
  );
}

const { colors, spacing } = lightTheme;
const { brand } = colors;
const chip = plainStyle({ alignItems: 'center', gap: spacing.xxs, padding: spacing.xs, borderBottomWidth: 2 });
const styles = StyleSheet.create((theme) => ({
  page: { flex: 1, backgroundColor: theme.colors.brand.white },
  content: { gap: theme.spacing.sm, paddingTop: CONTEXTUAL_TIKO_HEADER_HEIGHT, paddingBottom: theme.spacing['2xl'] },
  inset: { paddingHorizontal: theme.spacing.sm },
  chipPicture: { width: 54, height: 54, borderRadius: theme.radius.md },
  list: { gap: theme.spacing.xs },
  boxes: { gap: theme.spacing.sm, paddingHorizontal: theme.spacing.sm },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.xs,
    padding: theme.spacing.sm,
    borderRadius: theme.radius.lg,
    backgroundColor: theme.colors.brand.lightBlue,
  },
  pressed: { opacity: theme.opacity[70] },
  boxPicture: { width: 54, height: 54 },
  boxName: { flex: 1 },
}));
