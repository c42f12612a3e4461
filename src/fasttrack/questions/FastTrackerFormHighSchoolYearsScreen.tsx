/*
 * Asks how many years of each subject the student takes in high school, one picker per subject.
 * The keys of the subjects table are also the names of the form and store fields, so the pickers,
 * the check on the button and the saved answers depend on the same names. One school, told by its
 * id, isn't asked about foreign language. Confirming stores the answers and opens the contact
 * page.
 */
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { PARTNER_SCHOOL_EXCEPTION_INUN_ID } from '@/core/settings/config';
import { NovariBottomSheetPickerControlled } from '@/inputs/picker/NovariBottomSheetPickerControlled';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { ConfirmButton } from '../parts/ConfirmButton';
import { DidYouKnow } from '../parts/DidYouKnow';
import { FastTrackPage } from '../parts/FastTrackPage';
import { useFastTrackFormStore } from '../useFastTrackFormStore';
import { useFastTrackPages } from '../useFastTrackPages';

type Years = { label: string; value: string };

/**
 * Values are text, not numbers, since "5+" stands for an open range.
 */
const yearsOptions: Years[] = [
  { label: '1 year', value: '1' },
  { label: '2 years', value: '2' },
  { label: '3 years', value: '3' },
  { label: '4 years', value: '4' },
  { label: '5 years or more', value: '5+' },
];
/**
 * Their order here is the order of the pickers.
 */
const subjects = {
  yearsHighSchoolScience: 'science',
  yearsHighSchoolMath: 'math',
  yearsHighSchoolForeignLanguage: 'foreign language',
} as const;
type Subject = keyof typeof subjects;

export function FastTrackerFormHighSchoolYearsScreen() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const setFormFields = useFastTrackFormStore((store) => store.setFormFields);
  const pages = useFastTrackPages();
  // There are no defaults, so a freshly mounted page begins unanswered, and the button stays
  // disabled until each asked picker has a value.
  const form = useForm<Partial<Record<Subject, Years>>>();
  const answers = useWatch({ control: form.control });

  const isLanguageAsked = schoolData.INUN_ID !== PARTNER_SCHOOL_EXCEPTION_INUN_ID;
  // Object.keys is typed as string[], hence the cast. The button checks this list and not the full
  // table; otherwise the school without the language question could never confirm.
  const asked = (Object.keys(subjects) as Subject[]).filter(
    (subject) => isLanguageAsked || subject !== 'yearsHighSchoolForeignLanguage',
  );

  return (
    <FormProvider {...form}>
      <FastTrackPage
        footer={
          <ConfirmButton
            title="Confirm courses"
            disabled={!asked.every((subject) => answers[subject])}
            onPress={() => {
              const { yearsHighSchoolScience, yearsHighSchoolMath, yearsHighSchoolForeignLanguage } = form.getValues();
              // Only the value of each option is kept, so "2 years" is stored as "2". A subject
              // that wasn't asked is passed as undefined.
              setFormFields({
                yearsHighSchoolScience: yearsHighSchoolScience?.value,
                yearsHighSchoolMath: yearsHighSchoolMath?.value,
                yearsHighSchoolForeignLanguage: yearsHighSchoolForeignLanguage?.value,
              });
              pages.open('contact');
            }}
          />
        }
      >
        {asked.map((subject) => (
          <NovariBottomSheetPickerControlled
            key={subject}
            name={subject}
            label={`Total years of high school ${subjects[subject]}`}
            hint="Answer based on your goals for all of high school"
            options={yearsOptions}
            keyExtractor={({ value }) => value}
            getLabel={({ label }) => label}
          />
        ))}
        <DidYouKnow
          title="Just a heads up"
          description={`When things get official, ${schoolData.NOVARI_NAME_SHORT} will require you to upload a formal transcript`}
        />
      </FastTrackPage>
    </FormProvider>
  );
}
