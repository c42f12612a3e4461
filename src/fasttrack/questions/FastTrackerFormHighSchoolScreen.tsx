/*
 * Lets the student search for their high school, pick one and confirm it. The typed text and the
 * submitted query are separate states: typing changes only the text, and submitting copies it to
 * the query, which starts the request. A pick is held on the page until the confirm button writes
 * it to the store and opens the program page. Picking also empties the search, so the results give
 * way to the card.
 */
import { useState } from 'react';
import { toTitleCase } from '@/core/utils/Utils';
import { NovariSearch } from '@/inputs/search/NovariSearch';
import { useSearchOnboardingHighSchoolsQuery } from '@/onboarding/highSchools/useSearchOnboardingHighSchoolsQuery';
import { dismissKeyboard } from '@/platform/keyboard';
import { ConfirmButton } from '../parts/ConfirmButton';
import { FastTrackPage } from '../parts/FastTrackPage';
import { fieldBox } from '../parts/fieldBox';
import { ChosenCard, SearchResults } from '../parts/searchParts';
import { type FastTrackHighSchool, useFastTrackFormStore } from '../useFastTrackFormStore';
import { useFastTrackPages } from '../useFastTrackPages';

/** The search looks near it when the student has told none. */
const DEFAULT_ZIP_CODE = '47649';

/** "Central High | Springfield, IL": the directory has names in capitals. */
function getHighSchoolLabel({ name, city, state }: FastTrackHighSchool): string {
  // A state counts only along with a city, and filter drops missing parts, so no stray comma is
  // left. Without a place the name stands alone.
  const place = [city && toTitleCase(city), city && state].filter(Boolean).join(', ');
  return name && place ? `${toTitleCase(name)} | ${place}` : toTitleCase(name ?? '');
}

export function FastTrackerFormHighSchoolScreen() {
  const { highSchool: confirmed, zipCode } = useFastTrackFormStore((store) => store.form);
  const setFormFields = useFastTrackFormStore((store) => store.setFormFields);
  const pages = useFastTrackPages();
  // Starts from the confirmed school, so it shows when the page is opened again. Taking it away
  // changes only this page, not the store.
  const [highSchool, setHighSchool] = useState(confirmed);
  const [text, setText] = useState('');
  const [query, setQuery] = useState('');
  // Off while the query is empty. An empty zip code gets the default too, because of || in place
  // of ??.
  const search = useSearchOnboardingHighSchoolsQuery(
    { query, zipCode: zipCode || DEFAULT_ZIP_CODE },
    { enabled: query !== '' },
  );
  const clearSearch = () => {
    // Both must go: with the query left, the old results would stay on the page.
    setText('');
    setQuery('');
  };

  return (
    <FastTrackPage
      footer={
        <ConfirmButton
          title="Confirm high school"
          disabled={!highSchool}
          onPress={() => {
            setFormFields({ highSchool });
            pages.open('program');
          }}
        />
      }
    >
      <NovariSearch
        label="High school"
        placeholder="Search"
        inputContainerStyle={fieldBox}
        searchText={text}
        setSearchText={setText}
        // the same word asks again after a failure
        onSubmitEditing={(term) => (term === query ? void search.refetch() : setQuery(term))}
        onClearPress={text ? clearSearch : undefined}
        loading={search.isFetching}
      />
      {highSchool && <ChosenCard label={getHighSchoolLabel(highSchool)} onPress={() => setHighSchool(undefined)} />}
      {query !== '' && !search.isFetching && (
        <SearchResults
          results={(search.data ?? []).map(({ full_name, ceeb, city, state }) => ({
            name: full_name,
            ceeb,
            city,
            state,
          }))}
          term={query}
          things="high schools"
          hasFailed={search.isError}
          getLabel={getHighSchoolLabel}
          onPress={(found) => {
            setHighSchool(found);
            clearSearch();
            dismissKeyboard();
          }}
        />
      )}
    </FastTrackPage>
  );
}
