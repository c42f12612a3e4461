/*
 * Shows a titled list that starts with a few rows and unfolds to all of them, for whatever kind of
 * item the caller can render. The caller passes the items and the term they answer; the only state
 * kept here is whether the list is unfolded, and for which term. The heading's button flips that
 * state, and the rows animate in, out and into place.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { FadeInDown, FadeOutUp, LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props<Item> = {
  title: string;
  /** The search that they answer: another one starts folded. */
  term: string;
  items: readonly Item[];
  renderItem: (item: Item) => ReactNode;
};

/** So many show until the student wants all. */
const FIRST = 3;
/**
 * Milliseconds that a row takes to enter, to leave or to move.
 */
const UNFOLD = 400;

/** Results of one kind. */
export function SearchResults<Item extends { id: string | number }>({ title, term, items, renderItem }: Props<Item>) {
  const [shown, setShown] = useState({ term, viewAll: false });
  // Setting state during render makes React start this component over before it goes on to the
  // children, so an unfolded list isn't carried over to a new term. The condition ends the loop:
  // on the next pass both terms are equal.
  if (shown.term !== term) setShown({ term, viewAll: false });
  const { viewAll } = shown;
  // Has to stay below useState, since hooks must run on every render, also when there is nothing
  // to show.
  if (items.length === 0) return null;
  return (
    <View style={styles.section}>
      <SearchSchoolSectionTitle
        title={title}
        viewAll={viewAll}
        viewAllVisible={items.length > FIRST}
        onViewAllPress={() => setShown({ term, viewAll: !viewAll })}
      />
      {(viewAll ? items : items.slice(0, FIRST)).map((item) => (
        <Animated.View
          key={item.id}
          entering={FadeInDown.duration(UNFOLD)}
          exiting={FadeOutUp.duration(UNFOLD)}
          layout={LinearTransition.duration(UNFOLD)}
        >
          {renderItem(item)}
        </Animated.View>
      ))}
    </View>
  );
}

type TitleProps = { title: string; viewAll: boolean; viewAllVisible: boolean; onViewAllPress: () => void };

/**
 * Holds no state of its own. With exactly three items the button is left out, as unfolding would
 * add no row.
 */
function SearchSchoolSectionTitle({ title, viewAll, viewAllVisible, onViewAllPress }: TitleProps) {
  return (
    <View style={styles.header}>
      <NovariText type="body" size="sm" weight="bold" role="heading" color={lightTheme.colors.black}>
        {title}
      </NovariText>
      {viewAllVisible && (
        <Pressable
          role="button"
          aria-label={`${viewAll ? 'View less' : 'View all'} ${title}`}
          hitSlop={12}
          onPress={onViewAllPress}
        >
          <NovariText type="body" size="sm" weight="bold" color={lightTheme.colors.brand.boldPurple}>
            {viewAll ? 'view less' : 'view all'}
          </NovariText>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  section: { gap: spacing.sm },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));
