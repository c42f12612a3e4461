/*
 * Lets the student pick a program from the majors in the school's data. These are filtered on the
 * device, so the matches follow each typed letter without a request. The page holds the choice as
 * a major's code, with null for none, until the confirm button stores it. Both footer buttons lead
 * on to the page about high school years.
 */
import { useState } from 'react';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariSearch } from '@/inputs/search/NovariSearch';
import { dismissKeyboard } from '@/platform/keyboard';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { ConfirmButton } from '../parts/ConfirmButton';
import { FastTrackPage } from '../parts/FastTrackPage';
import { fieldBox } from '../parts/fieldBox';
import { ChosenCard, SearchResults } from '../parts/searchParts';
import { useFastTrackFormStore } from '../useFastTrackFormStore';
import { useFastTrackPages } from '../useFastTrackPages';

export function FastTrackerFormProgramScreen() {
  const { schoolCMSData } = useSchoolData({ schoolDataGuaranteed: true });
  const confirmed = useFastTrackFormStore((store) => store.form.program);
  const setFormFields = useFastTrackFormStore((store) => store.setFormFields);
  const pages = useFastTrackPages();
  const [program, setProgram] = useState(confirmed);
  const [text, setText] = useState('');

  // A school with no majors in its data gives an empty list, so a typed term leads to the "No
  // results" text.
  const majors = schoolCMSData?.school_major?.majors ?? [];
  // Case doesn't count: "bus" finds "Business". A major without a title gives undefined here and
  // drops out. Empty text matches every titled major, but the results are shown only once
  // something is typed.
  const found = majors.filter(({ display_title }) => display_title?.toLowerCase().includes(text.toLowerCase()));
  const chosen = found.find(({ school_major_code }) => program !== null && school_major_code === program);
  const goOn = () => pages.open('high-school-years');

  return (
    <FastTrackPage
      footer={
        <>
          <PressToScale onPress={goOn} style={undecided}>
            <NovariText type="body" size="lg" weight="regular" color={lightTheme.colors.brand.boldPurple}>
              I'm undecided
            </NovariText>
          </PressToScale>
          <ConfirmButton
            title="Confirm program"
            disabled={program === null}
            onPress={() => {
              setFormFields({ program });
              goOn();
            }}
          />
        </>
      }
    >
      <NovariSearch
        label="Do you have a program you want to study?"
        hint={'Try things like "English" or "Business"'}
        placeholder="Search"
        inputContainerStyle={fieldBox}
        searchText={text}
        setSearchText={setText}
        onSubmitEditing={setText}
        onClearPress={text ? () => setText('') : undefined}
      />
      {chosen && <ChosenCard label={chosen.display_title ?? ''} onPress={() => setProgram(null)} />}
      {text !== '' && (
        <SearchResults
          results={found}
          term={text}
          things="programs"
          getLabel={({ display_title }) => display_title ?? ''}
          onPress={({ school_major_code }) => {
            // Only the code is kept; the title on the card is looked up again by that code.
            // Emptying the text hides the results.
            setProgram(school_major_code);
            setText('');
            dismissKeyboard();
          }}
        />
      )}
    </FastTrackPage>
  );
}

/**
 * The minimum height gives this text-only button a taller area to press.
 */
const undecided = { alignSelf: 'center', minHeight: 44, justifyContent: 'center' } as const;
