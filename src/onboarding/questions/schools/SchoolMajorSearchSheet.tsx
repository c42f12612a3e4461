/*
 * Shows a sheet in which a student types a name, submits it and toggles the schools and majors
 * that come back. Typing changes only the text; submitting copies it to the term, and the term is
 * what the query runs on. The answer is mapped to the selection types and shown one tab at a time,
 * with skeleton rows, a hint or a message in place of an empty list. Which entries are selected
 * comes in through props, and a press on a row goes back out through the toggle callbacks. Opening
 * through the ref starts with an empty search.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type TextInputInstance, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { Sheet, type SheetHandle } from '@/design/sheets/Sheet';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariSearch } from '@/inputs/search/NovariSearch';
import { useSearchQuery } from '@/inputs/search/useSearchQuery';
import { dismissKeyboard } from '@/platform/keyboard';
import { CountTabs, type SelectionTab } from './CountTabs';
import { MajorSearchResult, SchoolSearchResult } from './SearchResult';
import {
  mapInstitutionToSelectedSchool,
  mapMajorToSelectedMajor,
  type SelectedMajor,
  type SelectedSchool,
} from './selections';

/**
 * The selection is held by the parent. The sheet hands over the whole entry on a toggle, as the
 * parent can't look up a search result by its id.
 */
type Props = {
  ref?: Ref<SheetHandle>;
  selectedSchools: readonly SelectedSchool[];
  selectedMajors: readonly SelectedMajor[];
  onToggleSchool: (school: SelectedSchool) => void;
  onToggleMajor: (major: SelectedMajor) => void;
};

/**
 * Counts for the typed text, which decides what the round button does, and for the submitted term,
 * which decides whether the query is enabled.
 */
const MIN_LENGTH = 2;
const PLACEHOLDER = 'Search for a school or major...';
const HINT = 'Type a school or major name above and tap the search button to find results.';
const NO_ANSWER = 'Your search got no answer. Check your connection, then search again.';
const { brand, neutrals } = lightTheme.colors;
/**
 * Compares ids, not objects: results are mapped anew on each render, and a school read from a
 * stored answer has an empty city where the found one may have a real one.
 */
const has = (list: readonly { id: number }[], id: number) => list.some((entry) => entry.id === id);

/** Finds schools and majors by name. What is selected belongs to the question behind it. */
export function SchoolMajorSearchSheet({ ref, selectedSchools, selectedMajors, onToggleSchool, onToggleMajor }: Props) {
  // The sheet's own handle. The parent's ref gets the wrapped one made below, so that opening
  // can't skip the reset.
  const sheet = useRef<SheetHandle>(null);
  const input = useRef<TextInputInstance>(null);
  // The round button keeps whichever is larger, this inset or the small spacing, so it doesn't
  // touch the edge on a screen without an inset.
  const { bottom } = useSafeAreaInsets();
  const [text, setText] = useState('');
  // The last submitted text. It stays as it is while the student types on, so the results remain
  // until the next submit.
  const [term, setTerm] = useState('');
  // Kept from one search to the next; only opening the sheet sets it back to schools.
  const [tab, setTab] = useState<SelectionTab>('schools');

  const isTermLong = term.length >= MIN_LENGTH;
  const { data, isFetching, refetch } = useSearchQuery({ search: term }, { enabled: isTermLong, staleTime: 30_000 });
  // A failed search arrives as data with a flag, so it has to be told apart from an answer that
  // holds no entries.
  const hasFailed = isTermLong && data?.hasFailed === true;
  // Undefined while a request runs, even if older data is there. That hides the tabs and empties
  // the rows, and the empty list is what makes room for the skeletons.
  const found = isTermLong && !isFetching && !hasFailed ? data?.data : undefined;
  // Institutions of other types are dropped before mapping, so the count on the tab is that of the
  // rows shown.
  const schools = (found?.institutions ?? [])
    .filter(({ entity_type }) => entity_type === 'school')
    .map(mapInstitutionToSelectedSchool);
  const majors = (found?.majors ?? []).map(mapMajorToSelectedMajor);

  // Emptying the term as well disables the query and brings the hint back; emptying the text alone
  // would leave the old results standing.
  const clear = () => {
    setText('');
    setTerm('');
  };
  // Setting the same term again changes no state and so starts no request, hence the explicit
  // refetch when nothing is shown for it. Only submitting from the keyboard gets there: the round
  // button calls this just when the text differs from the term.
  const submit = (typed: string) => {
    // nothing found may have been a failed search
    if (typed === term && isTermLong && schools.length + majors.length === 0) void refetch();
    setTerm(typed);
  };

  // Resets before presenting, so the previous search doesn't show when the sheet opens again.
  // Closing leaves the state alone.
  useImperativeHandle(ref, () => ({
    present() {
      clear();
      setTab('schools');
      sheet.current?.present();
    },
    close: () => sheet.current?.close(),
  }));

  // With "Elm" typed and no term yet the button searches. Once "Elm" is submitted it turns into
  // Done and closes the sheet, and typing on to "Elms" makes it search again. A single letter
  // leaves it at Done.
  const canSearch = text.length >= MIN_LENGTH && text !== term;
  // The list holds one kind at a time. Its keys begin with the tab, because a school and a major
  // may have the same id.
  const rows = tab === 'schools' ? schools : majors;
  return (
    <Sheet
      ref={sheet}
      accessibilityLabel={PLACEHOLDER}
      snapPoints={['90%']}
      onChange={(index) => {
        // A negative index means closed and must not bring up the keyboard. The optional call
        // covers a sheet that is unmounted before the delay is over.
        if (index >= 0) setTimeout(() => input.current?.focus(), 100);
      }}
    >
      <View style={styles.header}>
        <NovariSearch
          ref={input}
          placeholder={PLACEHOLDER}
          searchText={text}
          setSearchText={setText}
          onSubmitEditing={submit}
          onClearPress={text || term ? clear : undefined}
          loading={isFetching}
        />
        {found && (
          <CountTabs active={tab} onChange={setTab} counts={{ schools: schools.length, majors: majors.length }} />
        )}
      </View>
      <BottomSheetFlatList<SelectedSchool | SelectedMajor>
        data={rows}
        extraData={[selectedSchools, selectedMajors]}
        keyExtractor={({ id }: { id: number }) => `${tab}-${id}`}
        renderItem={({ item, index }: { item: SelectedSchool | SelectedMajor; index: number }) => {
          // A single result is both first and last, and so gets the rounding at the top and at the
          // bottom.
          const place = { isFirst: index === 0, isLast: index === rows.length - 1 };
          // Tells the two types apart at run time: every mapped school has this key, and a major
          // never does.
          return 'inunId' in item ? (
            <SchoolSearchResult
              {...place}
              school={item}
              isSelected={has(selectedSchools, item.id)}
              onPress={onToggleSchool}
            />
          ) : (
            <MajorSearchResult
              {...place}
              major={item}
              isSelected={has(selectedMajors, item.id)}
              onPress={onToggleMajor}
            />
          );
        }}
        ListEmptyComponent={
          isFetching ? (
            <SkeletonRows />
          ) : (
            <NovariText type="body" size="md" weight="regular" color={neutrals[500]} style={styles.empty}>
              {hasFailed && NO_ANSWER}
              {!hasFailed && (term ? `No ${tab} found for "${term}". Try a different name or check for typos.` : HINT)}
            </NovariText>
          )
        }
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: spacing.sm, paddingBottom: 3 * spacing.xl }}
      />
      <View style={[styles.floating, { bottom: Math.max(bottom, spacing.sm) }]}>
        <PressToScale
          aria-label={canSearch ? 'Search' : 'Done'}
          onPress={() => {
            // Done in both cases: after a search the keyboard would cover results, and after
            // closing it would be left without its field.
            dismissKeyboard();
            if (canSearch) submit(text);
            else sheet.current?.close();
          }}
          style={round}
        >
          {canSearch ? <IconIndex.v2.Search color={brand.white} /> : <IconIndex.v2.Check color={brand.white} />}
        </PressToScale>
      </View>
    </Sheet>
  );
}

/**
 * Placeholders in the measures of a result, with the same 36 point tile, so that the rows shift
 * little when the results replace them.
 */
function SkeletonRows() {
  return (
    <Skeleton.Group show>
      <View role="progressbar" aria-label="Searching" style={styles.skeletons}>
        {['first', 'second', 'third'].map((row) => (
          <View key={row} style={styles.skeleton}>
            <Skeleton width={36} height={36} radius={8} />
            <View style={styles.lines}>
              <Skeleton width="55%" height={14} radius={4} />
              <Skeleton width="38%" height={12} radius={4} />
            </View>
          </View>
        ))}
      </View>
    </Skeleton.Group>
  );
}

/**
 * Read by the component above, which works because its body runs only at render, after the whole
 * module has been evaluated. Reading it in a constant further up would throw.
 */
const { spacing } = lightTheme;
/**
 * A radius of 26 is half of 52 and makes a circle; change them together.
 */
const round = {
  ...shadowStyle,
  width: 52,
  height: 52,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 26,
  backgroundColor: brand.boldPurple,
} as const;

const styles = StyleSheet.create((theme) => ({
  header: { gap: theme.spacing.xs, paddingHorizontal: theme.spacing.sm, paddingBottom: theme.spacing.xs },
  empty: { padding: theme.spacing.md, textAlign: 'center' },
  floating: { position: 'absolute', right: theme.spacing.sm },
  skeletons: { gap: theme.spacing.sm, padding: theme.spacing.xs },
  skeleton: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing.sm },
  lines: { flex: 1, gap: theme.spacing.xs },
}));
