import { useRouter } from 'expo-router';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { BACKPACK_HANDLE_HEIGHT } from '@/backpack/backpackConstants';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariImage } from '@/design/images/NovariImage';
import { useSlide } from '@/design/motion/useSlide';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { type CardActions, InstitutionCard } from './InstitutionCard';
import type { SavedEntry } from './savedList';

type Props = CardActions & { rows: SavedEntry[]; isLoading: boolean };

const PLACEHOLDERS = [125, 95, 125, 125, 95];
const GAP = 1.2 * lightTheme.spacing.xs;

export function SchoolList({ rows, isLoading, ...actions }: Props) {
  const itemLayoutAnimation = useSlide(rows);
  if (isLoading) {
    return (
      <View role="progressbar" aria-label="Loading" style={styles.placeholders}>
        {PLACEHOLDERS.map((height, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change
          <Skeleton key={index} width="100%" height={height} radius={lightTheme.radius.xl} />
        ))}
      </View>
    );
  }
  if (rows.length === 0) return <SchoolListEmptyState />;
  return (
    <Animated.FlatList
      data={rows}
      keyExtractor={getId}
      renderItem={({ item }) => <InstitutionCard item={item} {...actions} />}
      itemLayoutAnimation={itemLayoutAnimation}
      ItemSeparatorComponent={Gap}
      initialNumToRender={6}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={16}
      windowSize={3}
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={list}
      contentContainerStyle={listContent}
    />
  );
}

const getId = ({ entityId }: SavedEntry) => entityId;
const Gap = () => <View style={{ height: GAP }} />;

function SchoolListEmptyState() {
  const router = useRouter();
  const search = () => router.navigate('/search');
  return (
    <Animated.ScrollView style={list} contentContainerStyle={emptyContent}>
      <NovariText type="body" size="lg" weight="bold" role="heading">
        No schools found
      </NovariText>
      <NovariText type="body" size="md" weight="regular" style={styles.centered}>
        Try searching for schools or scrolling in the discover feed.
      </NovariText>
      <PressToScale aria-label="Search" onPress={search}>
        <NovariImage source={ThiingsIndex.magnifyingGlass} contentFit="contain" style={styles.picture} />
      </PressToScale>
      <View style={styles.buttons}>
        <NovariButton
          type="primary"
          size="xl"
          title="Search for schools"
          IconLeading={IconIndex.v2.Search}
          onPress={search}
        />
        <NovariButton
          type="primary"
          size="xl"
          title="Go to Discover"
          IconLeading={IconIndex.v2.Hand}
          // also from the page over the tabs, which must not stay in front
          onPress={() => router.dismissTo('/explore/swipes')}
        />
      </View>
    </Animated.ScrollView>
  );
}

const { spacing } = lightTheme;
// animated views in a browser take plain styles only
const list = { flex: 1 } as const;
const listContent = { paddingHorizontal: spacing.sm, paddingBottom: BACKPACK_HANDLE_HEIGHT } as const;
const emptyContent = {
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: spacing.sm,
  padding: spacing.sm,
} as const;

const styles = StyleSheet.create((theme) => ({
  placeholders: { flex: 1, gap: GAP, overflow: 'hidden', paddingHorizontal: theme.spacing.sm },
  centered: { textAlign: 'center' },
  picture: { width: 140, height: 140 },
  buttons: { alignSelf: 'stretch', gap: theme.spacing.xs },
}));
