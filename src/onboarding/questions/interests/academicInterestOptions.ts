/*
 * Joins each area in academicsMap with a picture and looks areas up by id. The options follow the
 * key order of the map, while a lookup of several ids follows the order of the ids given.
 */
import type { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { academicsMap } from '@/services/onboarding/academicsMap';

/**
 * The satisfies clause demands a known picture for each area, so an area added to academicsMap
 * without an icon here fails to compile.
 */
const ICONS = {
  art: 'artWorkshop',
  business: 'briefcase',
  communications: 'message',
  computerscience: 'computerScience',
  education: 'graduationCap',
  engineering: 'engineering',
  health: 'healthSciences',
  humanities: 'scroll',
  mathematics: 'priceCalculator',
  naturalsciences: 'biologyClass',
  socialsciences: 'groupOfPeople',
} as const satisfies Record<keyof typeof academicsMap, keyof typeof ThiingsIndex>;

type AreaId = keyof typeof academicsMap;

/** The areas of study with their pictures. */
export const ACADEMIC_INTEREST_OPTIONS = (Object.keys(academicsMap) as AreaId[]).map((id) => ({
  id,
  title: academicsMap[id],
  icon: ICONS[id],
}));

type AcademicInterest = (typeof ACADEMIC_INTEREST_OPTIONS)[number];

export const getAcademicInterestById = (id: string): AcademicInterest | undefined =>
  ACADEMIC_INTEREST_OPTIONS.find((option) => option.id === id);

/**
 * Unknown ids are dropped silently, so the result may be shorter than the input. Repeated ids stay
 * repeated.
 */
export const getAcademicInterestsByIds = (ids: readonly string[]): AcademicInterest[] =>
  ids.map(getAcademicInterestById).filter((option) => option !== undefined);

export const getAcademicInterestTitles = (ids: readonly string[]): string[] =>
  getAcademicInterestsByIds(ids).map(({ title }) => title);
