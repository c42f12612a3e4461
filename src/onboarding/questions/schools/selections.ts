import type { SearchInstitutionResult, SearchMajorResult } from '@/inputs/search/SearchSchemas';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';

export type SelectedSchool = {
  id: number;
  inunId: number;
  /** 0 for a school that was found by search. */
  ipedsId: number;
  name: string;
  shortName: string;
  /** Empty when it isn't known, as with every stored school. */
  city: string;
  state: string;
  isPublic: boolean;
};

export type SelectedMajor = {
  id: number;
  promptId: number;
  promptText: string;
  primaryCategory?: string;
  lessonId?: string;
  commonCareers: string[];
};

/** A school as it is stored with the answer. Every reader knows the key "inum_id" by that spelling. */
export type CollegeApplyingToEntry = {
  id: number;
  ipeds_id: number;
  inum_id: number;
  name: string;
  short_name: string;
};

type StoredCollege = Pick<CollegeApplyingToEntry, 'id' | 'name'> & Partial<CollegeApplyingToEntry>;

export function readSelections(profile: OnboardingProfile): { schools: SelectedSchool[]; majors: SelectedMajor[] } {
  const { know_if_colleges_applying_to: colleges, onboarding_majors: majors } = profile;
  return {
    schools: Array.isArray(colleges) ? colleges.map(toSelectedSchool) : [],
    majors: Array.isArray(majors) ? majors : [],
  };
}

function toSelectedSchool({ id, inum_id, ipeds_id, name, short_name }: StoredCollege): SelectedSchool {
  return {
    id,
    inunId: inum_id ?? 0,
    ipedsId: ipeds_id ?? 0,
    name,
    shortName: short_name ?? name,
    city: '',
    state: '',
    isPublic: false,
  };
}

const orNull = <Entry>(list: Entry[]) => (list.length > 0 ? list : null);

export const toStoredSchools = (schools: readonly SelectedSchool[]): CollegeApplyingToEntry[] | null =>
  orNull(
    schools.map(({ id, ipedsId, inunId, name, shortName }) => ({
      id,
      ipeds_id: ipedsId,
      inum_id: inunId,
      name,
      short_name: shortName,
    })),
  );

/** The six fields alone, whatever else an entry has brought along. */
export const toStoredMajors = (majors: readonly SelectedMajor[]): SelectedMajor[] | null =>
  orNull(
    majors.map(({ id, promptId, promptText, primaryCategory, lessonId, commonCareers }) => ({
      id,
      promptId,
      promptText,
      primaryCategory,
      lessonId,
      commonCareers,
    })),
  );

export function mapInstitutionToSelectedSchool(found: SearchInstitutionResult): SelectedSchool {
  const id = Number.parseInt(found.entity_id, 10);
  return {
    id,
    inunId: id,
    ipedsId: 0,
    name: found.name,
    shortName: found.name,
    city: found.city ?? '',
    state: found.state_code ?? '',
    isPublic: found.control === '1',
  };
}

export const mapMajorToSelectedMajor = (found: SearchMajorResult): SelectedMajor => ({
  id: found.id,
  promptId: found.prompt_id,
  promptText: found.prompt_text,
  primaryCategory: found.primary_category,
  lessonId: found.lesson_id,
  commonCareers: found.commonCareers,
});

/** Takes every entry with this id out, or adds the new one at the end. */
export function toggleById<Entry extends { id: number }>(list: readonly Entry[], entry: Entry): Entry[] {
  const others = list.filter(({ id }) => id !== entry.id);
  return others.length < list.length ? others : [...list, entry];
}

/** "Crown Point, IN", or what of it is known. */
export const placeOf = ({ city, state }: Pick<SelectedSchool, 'city' | 'state'>) =>
  [city, state].filter(Boolean).join(', ');
