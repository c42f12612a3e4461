/*
 * Turns the stored profile into the form of the location page, judges the form, and turns it back
 * into the answers to store. Both directions treat a missing answer and a stored null differently
 * where the school is concerned.
 */
import type { HighSchoolRecord } from '@/onboarding/highSchools/onboardingService';
import type { GivenAnswer } from '@/services/onboarding/GivenAnswer';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';

/** Null: the student can't find their school. Undefined: no choice. */
export type HighSchoolChoice = HighSchoolRecord | null | undefined;

export type LocationForm = {
  isInUS: boolean;
  zipCode: string;
  countryCode: string;
  highSchool: HighSchoolChoice;
};

/**
 * Anything but a string, null included, becomes an empty field.
 */
const text = (answer: unknown) => (typeof answer === 'string' ? answer : '');

export function readLocation(profile: OnboardingProfile): LocationForm {
  const { zip_code, which_country_are_you_based_in: country, highschool_attended } = profile;
  // Without a stored country the form starts in the US, and a stored zip code wins over a country.
  // A school stored as null reads as no choice.
  return {
    isInUS: !country || Boolean(zip_code),
    zipCode: text(zip_code),
    countryCode: text(country),
    highSchool: highschool_attended ?? undefined,
  };
}

/**
 * Works on text, so leading zeros count: '01234' passes.
 */
export const isZipCode = (zip: string) => /^\d{5}$/.test(zip);

export const isLocationValid = ({ isInUS, zipCode, countryCode }: LocationForm) =>
  isInUS ? isZipCode(zipCode) : countryCode.length >= 2 && countryCode !== 'US';

/** What to store. The other kind of place, and a school that is no longer chosen, are cleared where they were stored. */
export function getLocationAnswers(form: LocationForm, stored: OnboardingProfile): GivenAnswer[] {
  const { isInUS, zipCode, countryCode, highSchool } = form;
  const zip = { questionKey: 'zip_code', answer: isInUS ? zipCode : null };
  const country = { questionKey: 'which_country_are_you_based_in', answer: isInUS ? null : countryCode };
  const school = { questionKey: 'highschool_attended', answer: highSchool ?? null };

  const [place, otherPlace] = isInUS ? [zip, country] : [country, zip];
  // A stored null counts as stored, so the school is written again as null even when the form has
  // no choice. Only a profile without the key leaves it out.
  const isChoice = highSchool !== undefined || stored.highschool_attended !== undefined;
  // A place that is already null isn't cleared again. With zip code '90210' stored and 'FR'
  // chosen, the result is the country 'FR' followed by zip_code null.
  return [place, ...(stored[otherPlace.questionKey] ? [otherPlace] : []), ...(isChoice ? [school] : [])];
}
