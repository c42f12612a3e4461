import type { ReactNode } from 'react';
import type Animated from 'react-native-reanimated';
import type { AnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';

type Props = {
  data: string[];
  renderItem: (item: string) => ReactNode;
  /** Gets the new order after each drag. */
  onDragEnd: (data: string[]) => void;
  /** The list around, which moves along with a row at its edge. */
  scrollableRef: AnimatedRef<Animated.ScrollView>;
};

/** Rows that a short hold lifts, to be put elsewhere in the list. */
export const SortableList = ({ data, renderItem, onDragEnd, scrollableRef }: Props) => (
  <Sortable.Grid
    columns={1}
    rowGap={5}
    data={data}
    keyExtractor={(item) => item}
    renderItem={({ item }) => renderItem(item)}
    onDragEnd={(result) => onDragEnd(result.data)}
    scrollableRef={scrollableRef}
    dragActivationDelay={150}
    activationAnimationDuration={200}
    dropAnimationDuration={200}
    activeItemScale={1}
    activeItemShadowOpacity={0}
    inactiveItemOpacity={1}
    overDrag="vertical"
  />
);
