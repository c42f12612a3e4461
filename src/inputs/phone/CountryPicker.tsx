/*
 * Offers countries in a bottom sheet that its owner opens through `ref`. The list inside holds the
 * search term, asks `findCountries` for matches, drops the excluded ones and draws the rows. A
 * press on a row travels back up: the owner gets the country, then the sheet closes. The choice
 * itself stays with the owner and comes back as `selected`.
 */
import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { FlashList } from '@shopify/flash-list';
import { type Ref, useState } from 'react';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariInputV2 } from '@/design/fields/NovariInputV2';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { CountryFlag } from './CountryFlag';
import type { Country, CountryCode } from './countries';
import { findCountries } from './findCountries';

const { brand, neutrals } = lightTheme.colors;

type Props = {
  /**
   * Marks its row and is also passed to the search. Without it no row is marked.
   */
  selected?: CountryCode;
  onSelect: (country: Country) => void;
  /** Left out of the list. */
  excludeCountries?: readonly CountryCode[];
  /** For a choice that has nothing to do with a telephone. */
  hideCallingCodes?: boolean;
};

/** A sheet with every country and a field to find one. */
export function CountryPicker({ ref, onSelect, ...list }: Props & { ref?: Ref<SheetHandle> }) {
  return (
    <Sheet ref={ref} accessibilityLabel="Choose a country" snapPoints={['90%']}>
      {(_data, close) => (
        <CountryList
          {...list}
          onSelect={(country) => {
            // The owner is told before the sheet closes, so an `onSelect` that throws leaves it
            // open.
            onSelect(country);
            close();
          }}
        />
      )}
    </Sheet>
  );
}

/**
 * Has to be rendered inside the sheet, because `useBottomSheetScrollableCreator` ties the list's
 * scrolling to the sheet around it. That call sits among the list's props but is a hook like the
 * others: an early return above it would break their order.
 */
function CountryList({ selected, onSelect, excludeCountries = [], hideCallingCodes = false }: Props) {
  const [term, setTerm] = useState('');
  const { bottom } = useSafeAreaInsets();

  // Exclusion follows the search, so a term that matches excluded countries alone ends in the
  // empty text. `extraData` makes the list draw its rows again when `selected` changes, even if
  // the countries stay the same. Because handled taps persist, a row takes the first press while
  // the keyboard is open; otherwise that press would just dismiss the keyboard.
  return (
    <View style={styles.content}>
      <View style={styles.search}>
        <NovariText type="body" size="lg" weight="bold" role="heading">
          Choose a country
        </NovariText>
        <NovariInputV2
          value={term}
          setValue={setTerm}
          placeholder="Search for a country"
          IconLeading={IconIndex.v2.Search}
          autoCorrect={false}
          returnKeyType="search"
        />
      </View>
      <FlashList
        data={findCountries(term, selected).filter(({ cca2 }) => !excludeCountries.includes(cca2))}
        keyExtractor={({ cca2 }) => cca2}
        extraData={selected}
        renderScrollComponent={useBottomSheetScrollableCreator()}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: lightTheme.spacing.sm, paddingBottom: bottom }}
        ListEmptyComponent={
          <NovariText type="body" size="sm" weight="regular" color={neutrals[500]} style={styles.empty}>
            {`No country found for "${term.trim()}".`}
          </NovariText>
        }
        renderItem={({ item }) => (
          <CountryRow
            country={item}
            isSelected={item.cca2 === selected}
            hideCallingCode={hideCallingCodes}
            onPress={() => onSelect(item)}
          />
        )}
      />
    </View>
  );
}

type RowProps = { country: Country; isSelected: boolean; hideCallingCode: boolean; onPress: () => void };

/**
 * The name takes the free width on a single line, so a long one is cut off and the calling code
 * keeps its place. Rows have a fixed height, so a second line would have no room.
 */
function CountryRow({ country, isSelected, hideCallingCode, onPress }: RowProps) {
  // Read out as well as shown: a country "Norway" with code 47 is announced as "Norway, +47", or
  // as "Norway" when codes are hidden.
  const code = `+${country.callingCode}`;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={hideCallingCode ? country.name : `${country.name}, ${code}`}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <CountryFlag country={country.cca2} />
      <NovariText
        type="body"
        size="md"
        weight={isSelected ? 'medium' : 'regular'}
        color={isSelected ? brand.boldPurple : brand.solidBlack}
        numberOfLines={1}
        style={styles.name}
      >
        {country.name}
      </NovariText>
      {!hideCallingCode && (
        <NovariText type="body" size="md" weight="regular" color={neutrals[500]}>
          {code}
        </NovariText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create(({ opacity, spacing }) => ({
  content: { flex: 1 },
  search: { gap: spacing.xs, paddingHorizontal: spacing.sm, paddingVertical: spacing.xs },
  empty: { padding: spacing.md, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, height: 52 },
  pressed: { opacity: opacity[50] },
  name: { flex: 1 },
}));
