/*
 * Runs the search page: a field, a bar of active filters and a sheet to edit them, above the
 * sections of results. Typing changes only the text in the field; pressing return copies it to the
 * term, and the query is given the term and the filters. The sheet hands back its choices through
 * toSearchFilters, which turns a form without active filters into undefined. The three sections
 * share the term, so a new one folds them all.
 */
import { keepPreviousData } from '@tanstack/react-query';
import { router } from 'expo-router';
import { type ReactNode, useRef, useState } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import type { SearchFilters, SearchResponse } from '@/inputs/search/SearchSchemas';
import { useSearchQuery } from '@/inputs/search/useSearchQuery';
import { SearchBox } from './SearchBox';
import { SearchCareerPathCard } from './SearchCareerPathCard';
import { SearchFilterBar } from './SearchFilterBar';
import { SearchFiltersSheet, type SearchFiltersSheetHandle } from './SearchFiltersSheet';
import { SearchMajorCard } from './SearchMajorCard';
import { SearchResults } from './SearchResults';
import { SearchSchoolCard } from './SearchSchoolCard';
import { getActiveFilters, toSearchFilters } from './searchFilters';

/**
 * Stands in until the query has data, so the sections can read their lists without checks. Living
 * outside the component, it is the same object on every render.
 */
const nothing: SearchResponse['data'] = { institutions: [], careers: [], majors: [] };
/** The sections make room for the bar, and for each other. A browser would squash what stands in them. */
const slide = Platform.OS === 'web' ? undefined : LinearTransition.duration(400).delay(100);
const neutrals = lightTheme.colors.neutrals;

// opened by a link, the page has nothing behind it
const goBack = () => (router.canGoBack() ? router.back() : router.replace('/'));

/** Schools, careers and majors for a word that the student has in mind. */
export function SearchScreen() {
  const { top, bottom } = useSafeAreaInsets();
  // The sheet is opened by a call and not by a prop, so it needs a handle.
  const sheet = useRef<SearchFiltersSheetHandle>(null);
  const [search, setSearch] = useState('');
  /** What the return key was last pressed for. */
  const [term, setTerm] = useState('');
  // Undefined means no filters at all, and submit logs hasFilters on that ground.
  const [filters, setFilters] = useState<SearchFilters>();

  // The query stays off while the term is empty, so opening the page fetches nothing. The previous
  // results serve as placeholder while a new term or other filters load; without that the sections
  // would vanish and come back with each search.
  const { data, isFetching, refetch } = useSearchQuery(
    { search: term, filters },
    { enabled: term !== '', placeholderData: keepPreviousData },
  );
  const results = data?.data ?? nothing;
  // Also true before the first search and while a first answer is on its way. That is why the
  // message at the end of the list asks for a term and for a finished fetch as well.
  const isEmpty = Object.values(results).every(({ length }) => length === 0);

  // Blank text is kept out of the analytics. Searching again for the same word would leave the
  // term as it is, and with it the query, so only an explicit refetch can ask once more. That
  // happens just when nothing is on screen: after "law" brought results, a second "law" changes
  // nothing.
  const submit = (text: string) => {
    if (text.trim()) {
      BrazeCustomEvents.searchLogged({ query: text, source: 'in_app', hasFilters: filters !== undefined });
    }
    // it may have got no answer
    if (text !== '' && text === term && isEmpty) void refetch();
    // Comes last, though the comparison above would hold in either order: term stays the value of
    // this render until the next one.
    setTerm(text);
  };
  // Hands the sheet the filters in force, so that editing starts from them. The field and the
  // filter bar both open it this way.
  const openFilters = () => sheet.current?.present(filters);

  return (
    <View style={styles.page(top)}>
      <View style={styles.head}>
        <PressToScale aria-label="Go back" hitSlop={12} style={back} onPress={goBack}>
          <IconIndex.ArrowLeft width={24} height={24} color={neutrals[500]} />
        </PressToScale>
        <SearchBox
          search={search}
          setSearch={setSearch}
          onSearchSubmit={submit}
          isFetching={isFetching}
          hasFilters={getActiveFilters(filters).length > 0}
          onFiltersPress={openFilters}
        />
        <SearchFilterBar filters={filters} setFilters={setFilters} onEdit={openFilters} />
      </View>
      <Animated.View layout={slide} style={rest}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.results(bottom)}
        >
          <Sliding>
            <SearchResults
              title="Schools"
              term={term}
              items={results.institutions}
              renderItem={(item) => <SearchSchoolCard item={item} />}
            />
          </Sliding>
          <Sliding>
            <SearchResults
              title="Career Paths"
              term={term}
              items={results.careers}
              renderItem={(item) => <SearchCareerPathCard item={item} />}
            />
          </Sliding>
          <Sliding>
            <SearchResults
              title="Majors"
              term={term}
              items={results.majors}
              renderItem={(item) => <SearchMajorCard item={item} />}
            />
          </Sliding>
          {term !== '' && isEmpty && !isFetching && (
            <NovariText
              type="body"
              size="md"
              weight="regular"
              color={neutrals[500]}
              aria-live="polite"
              style={styles.nothing}
            >
              {data?.hasFailed
                ? 'Your search got no answer. Please search again.'
                : `Nothing found for “${term.trim()}”.`}
            </NovariText>
          )}
        </ScrollView>
      </Animated.View>
      <SearchFiltersSheet ref={sheet} onSubmit={(chosen) => setFilters(toSearchFilters(chosen))} />
    </View>
  );
}

/**
 * Defined outside SearchScreen on purpose of identity: a component created anew in each render
 * would count as another type, and React would remount the sections and forget which are unfolded.
 */
const Sliding = ({ children }: { children: ReactNode }) => <Animated.View layout={slide}>{children}</Animated.View>;

const back = plainStyle({ alignSelf: 'flex-start' });
const rest = plainStyle({ flex: 1 });

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: (topInset: number) => ({
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    paddingTop: topInset + spacing.xs,
    backgroundColor: colors.brand.white,
  }),
  head: { gap: spacing.sm, paddingHorizontal: spacing.sm, paddingBottom: spacing.xs },
  // Takes the larger of the two and not their sum, so a device without a bottom inset still gets
  // some room, and one with a large inset gets no double gap.
  results: (bottomInset: number) => ({
    gap: spacing.md,
    paddingHorizontal: spacing.sm,
    paddingTop: spacing.sm,
    paddingBottom: Math.max(bottomInset, spacing.md),
  }),
  nothing: { textAlign: 'center', paddingTop: spacing.xl },
}));
