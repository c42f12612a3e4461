/*
 * Lets a student search for a high school, pick one, or say that it can't be found. Typed text
 * passes through a debounce into query, which drives the search together with the ZIP code. The
 * schools found become entries for the autocomplete, and the id of a picked entry is turned back
 * into its full record for onChange. The choice itself belongs to the caller.
 */
import { keepPreviousData } from '@tanstack/react-query';
import { useEffect, useMemo, useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { debounce } from '@/core/utils/debounce';
import { toTitleCase } from '@/core/utils/Utils';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariAutocomplete } from '@/inputs/autocomplete/NovariAutocomplete';
import type { HighSchoolRecord } from '@/onboarding/highSchools/onboardingService';
import { useSearchOnboardingHighSchoolsQuery } from '@/onboarding/highSchools/useSearchOnboardingHighSchoolsQuery';
import type { HighSchoolChoice } from './locationAnswers';

type Props = {
  zipCode?: string;
  /**
   * Has three states: a record for a chosen school, null for a skipped question, and undefined for
   * one that is still open or was cleared.
   */
  value: HighSchoolChoice;
  onChange: (choice: HighSchoolChoice) => void;
  disabled?: boolean;
};

/** Where a school is looked for when the student has no ZIP code. */
const FALLBACK_ZIP = '47649';
/** Finds schools before anything is typed. */
const ANY_SCHOOL = 'school';
/**
 * In milliseconds. Within this time a repeated search can be answered from the cache.
 */
const TEN_MINUTES = 600_000;
const NO_ANSWER = 'Your search got no answer. You can go on without it.';

const { brand, neutrals, success } = lightTheme.colors;

/** "ELM FORK HIGH", "ELM FORK", "in" → "Elm Fork High | Elm Fork, IN" */
const toEntry = ({ id, full_name, city, state }: HighSchoolRecord) => ({
  id: String(id),
  title: `${toTitleCase(full_name ?? '')} | ${toTitleCase(city ?? '')}, ${(state ?? '').toUpperCase()}`,
});

/** A search for the student's high school, which may also not be there. */
export function HighSchoolInput({ zipCode, value, onChange, disabled = false }: Props) {
  // Holds the text last searched for, which follows the typing only after a pause of half a
  // second.
  const [query, setQuery] = useState('');
  // useMemo keeps one debounced function across renders. A new one for each render would have a
  // timer of its own and could not hold back a call made through the one before.
  const search = useMemo(() => debounce(setQuery, 500), []);
  // Returns cancel as the cleanup, so a search still waiting does not set state after the field is
  // gone.
  useEffect(() => search.cancel, [search]);

  // The || replaces empty texts too, so both the query and the ZIP code have a value from the
  // start. keepPreviousData leaves the last schools in the list while the next search runs,
  // instead of emptying it for each new text.
  const {
    data: schools = [],
    isFetching,
    isError,
  } = useSearchOnboardingHighSchoolsQuery(
    { query: query || ANY_SCHOOL, zipCode: zipCode || FALLBACK_ZIP },
    { enabled: !disabled, staleTime: TEN_MINUTES, placeholderData: keepPreviousData },
  );
  // Has to come after the hooks, since React needs the same ones to run on each render. The
  // enabled option keeps the query from running meanwhile.
  if (disabled) return null;

  // Strictly null, because undefined means still open and must leave the skip button usable.
  const isSkipped = value === null;
  // Reaches the autocomplete only when a typed text was searched for and no request is running, so
  // it does not flash up during a search.
  const reason = isError ? NO_ANSWER : `No high school found for "${query}". Try a part of its name.`;
  // Entries carry their ids as text, so onSelect converts each school's id before comparing: the
  // number 12 is found by "12".
  return (
    <View style={styles.field}>
      <NovariText type="body" size="md" weight="bold" color={neutrals[600]}>
        What high school do you attend?
      </NovariText>
      <NovariAutocomplete
        aria-label="What high school do you attend?"
        placeholder="Search for your high school"
        entries={schools.map(toEntry)}
        selected={value ? toEntry(value) : undefined}
        onSelect={({ id }) => onChange(schools.find((school) => String(school.id) === id))}
        onClear={() => onChange(undefined)}
        onSearch={search}
        loading={isFetching}
        emptyText={isFetching || !query ? undefined : reason}
      />
      <Pressable
        role="button"
        aria-disabled={isSkipped}
        disabled={isSkipped}
        hitSlop={8}
        onPress={() => onChange(null)}
        style={({ pressed }) => [styles.skip, isSkipped && styles.skipped, pressed && styles.pressed]}
      >
        {isSkipped && <IconIndex.v2.Check width={16} height={16} color={success[500]} />}
        <NovariText type="body" size="sm" weight="medium" color={isSkipped ? success[500] : brand.boldPurple}>
          {isSkipped ? 'Skipped' : "I can't find my high school"}
        </NovariText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create(({ opacity, spacing }) => ({
  field: { gap: spacing.xs },
  skip: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: spacing.xxs, minHeight: 32 },
  skipped: { opacity: opacity[80] },
  pressed: { opacity: opacity[50] },
}));
