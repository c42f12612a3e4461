/*
 * Draws the search field with its busy indicator and the filter button. The text lives with the
 * parent: typing goes up through `setSearch`, and the field shows what comes back as `search`.
 * Only the focus is kept here, because it decides together with the text whether the animated
 * placeholder shows.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, Pressable, TextInput, type TextInputInstance, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { AnimatedSearchText } from './AnimatedSearchText';

type Props = {
  search: string;
  setSearch: (text: string) => void;
  /**
   * Gets the text from the submit event itself, so it doesn't depend on `search` having caught up
   * with the last keystroke.
   */
  onSearchSubmit: (text: string) => void;
  isFetching: boolean;
  /**
   * Switches the icon, its colour and the spoken label together, so the state isn't told by colour
   * alone.
   */
  hasFilters: boolean;
  onFiltersPress: () => void;
};

const { brand, neutrals } = lightTheme.colors;

export function SearchBox({ search, setSearch, onSearchSubmit, isFetching, hasFilters, onFiltersPress }: Props) {
  // Lets a press anywhere in the field's area, not just on the input, move the focus into it.
  const input = useRef<TextInputInstance>(null);
  // The placeholder needs both conditions: it goes as soon as the field has focus, even while
  // empty, and stays away after a blur when text such as "art" is left in it.
  const [isFocused, setIsFocused] = useState(false);
  const FilterIcon = hasFilters ? IconIndex.v2.FilterFilled : IconIndex.v2.Filter;

  // The outer Pressable is only a larger touch target and is kept from assistive technology and
  // the tab order, which should meet the input itself. The placeholder is a view laid over the
  // input, since the native one takes only plain text; being hidden from screen readers, it leaves
  // the naming to the input's `aria-label`.
  return (
    <View style={styles.box}>
      <Pressable accessible={false} tabIndex={-1} onPress={() => input.current?.focus()} style={styles.field}>
        <TextInput
          ref={input}
          aria-label="Search for schools, majors and careers"
          value={search}
          onChangeText={setSearch}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onSubmitEditing={({ nativeEvent }) => onSearchSubmit(nativeEvent.text)}
          returnKeyType="search"
          autoCorrect={false}
          style={styles.input}
        />
        {!isFocused && search === '' && (
          <View aria-hidden style={styles.placeholder}>
            <NovariText type="body" size="md" weight="regular">
              {'Search for '}
            </NovariText>
            <AnimatedSearchText />
          </View>
        )}
      </Pressable>
      {isFetching && <ActivityIndicator size="small" color={neutrals[500]} aria-label="Searching" />}
      <PressToScale aria-label={hasFilters ? 'Filters, on' : 'Filters'} hitSlop={14} onPress={onFiltersPress}>
        <FilterIcon width={17} height={17} color={hasFilters ? brand.boldPurple : neutrals[500]} />
      </PressToScale>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: 52,
    paddingHorizontal: spacing.sm,
    borderRadius: radius.xl,
    backgroundColor: colors.neutrals[50],
    boxShadow: '0px 2px 12px 0px rgba(110, 150, 251, 0.20)',
  },
  field: { flexGrow: 1, flexShrink: 1, flexBasis: 0, justifyContent: 'center', minHeight: 40 },
  input: {
    // without it a browser gives the text a width of its own and pushes the icons out of the box
    minWidth: 0,
    minHeight: 40,
    padding: 0,
    fontFamily: FontIndex.DMSans.Regular_400,
    fontSize: 16,
    color: colors.brand.solidBlack,
    _web: { outlineStyle: 'none' },
  },
  placeholder: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    _web: { pointerEvents: 'none' },
  },
}));
