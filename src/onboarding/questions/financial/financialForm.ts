/*
 * Turns a stored profile into the form, checks the form and turns it back into answers, all
 * without side effects. The check belongs before the answers: getFinancialAnswers converts the
 * typed index without testing it again.
 */
import { financialDefinitions } from '@/services/onboarding/financialDefinitions';
import type { GivenAnswer } from '@/services/onboarding/GivenAnswer';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';

/** In thousands of dollars. */
export const PARENTAL_INCOME_OPTIONS = [
  { label: '$0 - $30k', value: ['0', '30'] },
  { label: '$30k - $48k', value: ['30', '48'] },
  { label: '$48k - $75k', value: ['48', '75'] },
  { label: '$75k - $110k', value: ['75', '110'] },
  { label: '$110k - $150k', value: ['110', '150'] },
  { label: '$150k - $250k', value: ['150', '250'] },
  { label: '$250k+', value: ['250'] },
];

export type FinancialForm = {
  /** The slider's position. */
  financialNeed: number;
  /**
   * Kept apart from the contents, because a field can be shown and still be empty, which is an
   * error, whereas an absent field is fine.
   */
  addedSai: boolean;
  addedParentalIncome: boolean;
  /** The Student Aid Index as typed. */
  sai: string;
  parentalIncome: readonly string[];
};

/**
 * A position in financialDefinitions, so it has to move if an entry is inserted before it.
 */
const MODERATE = 2;
const HIGHEST_SAI = 999_999;

export function readFinancialForm(profile: OnboardingProfile): FinancialForm {
  const {
    onboarding_financial_need: need,
    onboarding_financial_sai: sai,
    onboarding_financial_parental_income_range: income,
  } = profile;
  const position = financialDefinitions.findIndex(({ value }) => value === need);
  // 0 is a real index, and null is what a removed one is stored as, so only null and undefined
  // count as missing.
  const hasSai = sai !== undefined && sai !== null;
  const parentalIncome = Array.isArray(income) ? income : [];
  return {
    financialNeed: position < 0 ? MODERATE : position,
    addedSai: hasSai,
    addedParentalIncome: parentalIncome.length > 0,
    sai: hasSai ? String(sai) : '',
    parentalIncome,
  };
}

/** What keeps the student from going on. */
export function findFinancialErrors(form: FinancialForm): { sai?: string; parentalIncome?: string } {
  const { addedSai, addedParentalIncome, sai, parentalIncome } = form;
  // Spreading false adds no key, so the result has keys for actual errors only, and the caller can
  // count them.
  return {
    ...(addedSai && checkSai(sai)),
    ...(addedParentalIncome && parentalIncome.length === 0 && { parentalIncome: 'Required' }),
  };
}

function checkSai(text: string): { sai?: string } {
  const sai = Number(text);
  // Number('') is 0, so blank text has to be caught here or it would pass as a valid index.
  if (text.trim() === '') return { sai: 'Required' };
  if (Number.isNaN(sai)) return { sai: 'Must be a valid number' };
  if (sai < 0) return { sai: 'Must be 0 or greater' };
  return sai > HIGHEST_SAI ? { sai: 'Must be 999,999 or less' } : {};
}

export const getFinancialNeed = ({ financialNeed }: FinancialForm) => financialDefinitions[financialNeed]?.value;

/** What to store. A field that was there at first and has been removed is cleared. */
export function getFinancialAnswers(form: FinancialForm, before: FinancialForm): GivenAnswer[] {
  const { addedSai, addedParentalIncome, sai, parentalIncome } = form;
  const answers: GivenAnswer[] = [{ questionKey: 'onboarding_financial_need', answer: getFinancialNeed(form) }];
  // Stored and then removed gives null; never stored and not added gives no entry, so nothing is
  // cleared needlessly. A typed '1500' becomes the number 1500.
  if (addedSai || before.addedSai) {
    answers.push({ questionKey: 'onboarding_financial_sai', answer: addedSai ? Number(sai) : null });
  }
  if (addedParentalIncome || before.addedParentalIncome) {
    const answer = addedParentalIncome ? parentalIncome : null;
    answers.push({ questionKey: 'onboarding_financial_parental_income_range', answer });
  }
  return answers;
}
