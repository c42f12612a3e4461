/*
 * Shows the interests of a single reaction as a full-page list. The address supplies the reaction
 * and the earlier list's settings, `useInterests` the rows and the way to change one, and
 * `viewInterests` picks and orders what is shown. That choice is made anew on each render, so the
 * list follows the rows without a copy of its own.
 */
import { FlashList } from '@shopify/flash-list';
import { useLocalSearchParams } from 'expo-router';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { lightTheme } from '@/design/theme/lightTheme';
import { readQueryParams, viewInterests } from './interestView';
import { MyInterestsBackButton } from './MyInterestsBackButton';
import { MyInterestsCard } from './MyInterestsCard';
import { NoInterests } from './NoInterests';
import { reactionLooks } from './reactionLooks';
import { useInterests } from './useInterests';

/** Every card of one reaction, in the order and of the domains that the list before had. */
export function MyInterestsByReactionScreen() {
  // The reaction is taken out, so `params` holds only the settings for `readQueryParams`.
  const { reaction, ...params } = useLocalSearchParams<{ reaction: string }>();
  const { top, bottom } = useSafeAreaInsets();
  const { rows, changeReaction } = useInterests();
  // The address carries a look's `segment`, not its reaction, hence the search; an unknown one
  // leaves `look` undefined.
  const look = reactionLooks.find(({ segment }) => segment === reaction);
  // `reactions` comes after the spread, so this page's reaction replaces one read from the
  // address.
  const shown = viewInterests(rows ?? [], { ...readQueryParams(params), reactions: look ? [look.reaction] : [] });

  // Missing rows mean that they are still loading and show the spinner. An empty list shows
  // NoInterests, where `isFiltered` tells a student with no interests at all from one with none in
  // this group.
  return (
    <View style={styles.page(top)}>
      <View style={styles.back}>
        <MyInterestsBackButton backTo="My Interests" home="/settings/interests" />
      </View>
      {rows ? (
        <FlashList
          data={shown}
          keyExtractor={({ promptId }) => `list-${promptId}`}
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={<NoInterests isFiltered={rows.length > 0} group={look?.title} />}
          contentContainerStyle={{
            paddingHorizontal: lightTheme.spacing.sm,
            paddingBottom: Math.max(bottom, lightTheme.spacing.md),
          }}
          renderItem={({ item }) => (
            <MyInterestsCard prompt={item} onReactionChanged={(row, next) => void changeReaction(row, next)} />
          )}
        />
      ) : (
        <LottieSpinner />
      )}
    </View>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: (topInset: number) => ({
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    gap: spacing.md,
    paddingTop: topInset + spacing.xs,
    backgroundColor: colors.brand.white,
  }),
  back: { paddingHorizontal: spacing.sm },
  gap: { height: spacing.xs },
}));
