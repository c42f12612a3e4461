/*
 * Lets the user type an address, lists suggestions for it and reports the one that is pressed. The
 * hook useGoogleAutocomplete holds the term and the results; a press on a row asks it for the
 * details, and the description goes to onSelect together with the position, if there is one. The
 * parent opens and closes the sheet through the ref. A counter of choices ties each answer to its
 * press, so that a late one can be dropped.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { type ComponentRef, type Ref, useImperativeHandle, useRef } from 'react';
import { type TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { config } from '@/core/settings/config';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariInputV2 } from '@/design/fields/NovariInputV2';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { PlaceEmptyState } from './PlaceEmptyState';
import { PlaceResultItem } from './PlaceResultItem';
import type { PlaceSelection } from './PlaceSelection';
import type { PlaceSuggestion } from './placesService';
import { useGoogleAutocomplete } from './useGoogleAutocomplete';

/**
 * Below this length the list stays empty and PlaceEmptyState asks for more characters.
 */
const MIN_LENGTH = 3;

type Props = {
  ref?: Ref<SheetHandle>;
  onSelect: (place: PlaceSelection) => void;
  label?: string;
  selectedPlace?: PlaceSelection | null;
  placeholder?: string;
};

/** Finds an address while it is typed. */
export function PlacesSearchSheet({ ref, onSelect, label, selectedPlace, placeholder }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const { bottom } = useSafeAreaInsets();
  const places = useGoogleAutocomplete(config.googlePlaces.key, {
    debounce: 300,
    language: 'en',
    queryTypes: 'address',
    minLength: MIN_LENGTH,
  });
  const { term, isSearching } = places;

  // Only the last row that was pressed counts, and none once the sheet closes.
  const lastChoice = useRef(0);
  const choose = async ({ place_id, description }: PlaceSuggestion) => {
    // Press row A and then row B: A holds 1, B raises the counter to 2, and A's answer is dropped
    // because 1 is no longer the latest, whichever answer comes first.
    const choice = ++lastChoice.current;
    try {
      const details = await places.searchDetails(place_id);
      if (choice !== lastChoice.current) return;
      onSelect({ description, ...readPosition(details) });
      sheet.current?.close();
    } catch (error) {
      // The sheet stays open after a failed lookup, so another press can try again.
      console.warn('[PlacesSearchSheet] The address could not be looked up:', error);
    }
  };

  // The parent gets this handle and not the sheet's own, because each opening has to start with an
  // empty term and no results from the visit before.
  useImperativeHandle(ref, () => ({
    present() {
      places.setTerm('');
      places.clearSearch();
      sheet.current?.present();
    },
    close: () => sheet.current?.close(),
  }));

  // A short term or a running search hands the list no rows, even if older results are still held,
  // so that PlaceEmptyState shows instead. Taps are handled while the keyboard is up; otherwise
  // the first one on a row would only close it.
  return (
    <Sheet
      ref={sheet}
      snapPoints={['90%']}
      onAnimate={(_, toIndex) => {
        // A target below 0 means that the sheet is closing. Counting up as the movement starts
        // also drops an answer that arrives while it slides away.
        if (toIndex < 0) lastChoice.current++;
      }}
      onChange={(index) => {
        // The focus waits a moment after the sheet has come to rest; if the input is gone by then,
        // nothing happens.
        if (index >= 0) setTimeout(() => input.current?.focus(), 100);
      }}
    >
      <View style={styles.header}>
        {label ? (
          <NovariText type="body" size="md" weight="bold" role="heading">
            {label}
          </NovariText>
        ) : null}
        <NovariInputV2
          ref={input}
          aria-label={label ?? placeholder}
          value={term}
          setValue={places.setTerm}
          placeholder={placeholder}
          IconLeading={IconIndex.v2.Search}
          autoCorrect={false}
          returnKeyType="search"
          onSubmitEditing={() => places.hasFailed && places.searchAgain()}
        />
      </View>
      <BottomSheetFlatList
        data={term.length < MIN_LENGTH || isSearching ? [] : places.locationResults}
        keyExtractor={(place: PlaceSuggestion) => place.place_id}
        renderItem={({ item }: { item: PlaceSuggestion }) => (
          <PlaceResultItem
            result={item}
            term={term}
            isSelected={item.description === selectedPlace?.description}
            onPress={() => choose(item)}
          />
        )}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={<PlaceEmptyState term={term} isSearching={isSearching} hasFailed={places.hasFailed} />}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: spacing.sm, paddingBottom: Math.max(2 * spacing.xl, bottom) }}
      />
    </Sheet>
  );
}

/**
 * May stand below the component that reads it, since that runs only after the whole module has
 * been loaded.
 */
const { spacing } = lightTheme;

const Line = () => <View style={styles.line} />;

function readPosition(details: Awaited<ReturnType<ReturnType<typeof useGoogleAutocomplete>['searchDetails']>>) {
  const { lat, lng } = details?.geometry?.location ?? {};
  // Gives both coordinates or neither. The comparison with undefined keeps a 0, which is a real
  // place on the equator or the prime meridian.
  return lat === undefined || lng === undefined ? {} : { lat, lng };
}

const styles = StyleSheet.create((theme) => ({
  header: {
    gap: theme.spacing.xs,
    paddingHorizontal: theme.spacing.sm,
    paddingTop: theme.spacing.xs,
    paddingBottom: theme.spacing.xs,
  },
  line: { height: 1, marginHorizontal: theme.spacing.xxs, backgroundColor: theme.colors.neutrals[200] },
}));
