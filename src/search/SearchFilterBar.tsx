/*
 * Lists the applied filters as chips in a scrolling row above which a heading stands. The parent
 * owns the filters: a chip either hands back a reduced set or asks for the editor, depending on
 * whether its filter can be removed with one press.
 */
import { ScrollView, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { NovariText } from '@/design/text/NovariText';
import type { SearchFilters } from '@/inputs/search/SearchSchemas';
import { type FilterName, getActiveFilters, getFilterLabel } from './searchFilters';

type Props = {
  filters: SearchFilters | undefined;
  /**
   * Expects the complete set, not just the change: removing `selectivity` passes a copy of all
   * filters in which that one is `undefined`.
   */
  setFilters: (filters: SearchFilters) => void;
  onEdit: () => void;
};

/** A press takes these away; the others hold several values and are edited in the sheet. */
const removable: FilterName[] = ['college_size', 'selectivity'];

/** The filters in force. */
export function SearchFilterBar({ filters, setFilters, onEdit }: Props) {
  const active = getActiveFilters(filters);
  // Besides hiding an empty bar, the first check assures TypeScript that `filters` is defined for
  // the chips below.
  if (!filters || active.length === 0) return null;
  return (
    <Animated.View entering={FadeIn.delay(200)} exiting={FadeOut}>
      <View style={styles.bar}>
        <NovariText type="body" size="md" weight="regular">
          Applied Filters
        </NovariText>
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.chips}
        >
          {active.map((name) => (
            <BadgeV2
              key={name}
              size="md"
              color="purple"
              label={getFilterLabel(filters, name)}
              IconTrailing={CloseIcon}
              onPress={() => (removable.includes(name) ? setFilters({ ...filters, [name]: undefined }) : onEdit())}
            />
          ))}
        </ScrollView>
      </View>
    </Animated.View>
  );
}

/**
 * Kept outside the component so that its identity is stable between renders; being used only at
 * render time, it may stand below its use.
 */
const CloseIcon: Icon = ({ color }) => <IconIndex.v2.Close width={12} height={12} color={color} />;

const styles = StyleSheet.create(({ spacing }) => ({
  bar: { gap: spacing.xs, paddingTop: spacing.sm },
  chips: { gap: spacing.xs },
}));
