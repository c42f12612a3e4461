import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';

type Props<Item> = {
  items: readonly Item[];
  /** Stands first for as long as it is chosen. */
  chosen?: Item;
  getKey: (item: Item) => string;
  renderItem: (item: Item) => ReactNode;
  'aria-label': string;
};

const SLIDE = 300;

/** Chips to choose one of. The others keep their order, and the row comes back to its start to show the choice. */
export function ChipRow<Item>({ items, chosen, getKey, renderItem, 'aria-label': label }: Props<Item>) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const chosenKey = chosen && getKey(chosen);
  // biome-ignore lint/correctness/useExhaustiveDependencies: after each change of the choice, once the chips have slid
  useEffect(() => {
    const timer = setTimeout(() => row.current?.scrollTo({ x: 0, animated: true }), SLIDE);
    return () => clearTimeout(timer);
  }, [chosenKey]);

  const isChosen = (item: Item) => getKey(item) === chosenKey;
  const ordered = [...items.filter(isChosen), ...items.filter((item) => !isChosen(item))];
  return (
    <ScrollView ref={row} horizontal bounces={false} showsHorizontalScrollIndicator={false} style={styles.row}>
      <View role="group" aria-label={label} style={styles.chips}>
        {ordered.map((item) => (
          <Animated.View key={getKey(item)} layout={LinearTransition.duration(SLIDE)}>
            {renderItem(item)}
          </Animated.View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  row: { flexGrow: 0 },
  chips: { flexDirection: 'row', gap: spacing.xs, paddingHorizontal: spacing.xs },
}));
