import type { SegmentProfile } from './SegmentProfile';
import { zipToState } from './zipToState';

/** The student's latest answers by question key, as far as content is aimed by them. */
type Answers = { readonly [questionKey: string]: unknown };

type Coded = { code?: string } | null;
type Identity = { gender?: Coded; race_ethnicity?: Coded; race?: Coded; ethnicity?: Coded } | null | undefined;
type Proximity = { type?: string; states?: { region: string; selected?: boolean }[] } | null | undefined;

function getRegions(proximity: Proximity): string[] {
  const states = proximity?.states ?? [];
  // a state picked on the map is in the list because it was picked; the other form lists every state
  const chosen = proximity?.type === 'mapPick' ? states : states.filter(({ selected }) => selected === true);
  return [...new Set(chosen.map(({ region }) => region))];
}

/** Older answers name race and ethnicity apart; newer ones hold both in one, which counts as the race. */
function getOrigin(identity: Identity) {
  if (identity?.race_ethnicity?.code) return { race: identity.race_ethnicity.code, ethnicity: '' };
  if (identity?.race) return { race: identity.race.code ?? '', ethnicity: identity.ethnicity?.code ?? '' };
  return { race: '', ethnicity: '' };
}

export function normalizeProfileDataForBannerSegments(answers: Answers): SegmentProfile {
  const list = (key: string) => (answers[key] as string[] | null | undefined) ?? [];
  const identity = answers.how_do_you_identify as Identity;
  return {
    academicInterests: list('academic_interests'),
    financialNeed: answers.onboarding_financial_need,
    regionalPreferences: getRegions(answers.school_proximity as Proximity),
    searchCriteria: list('criteria_interests'),
    settingPreference: list('campus_setting'),
    homeState: zipToState(String(answers.zip_code ?? ''))?.[1] ?? '',
    gender: identity?.gender?.code ?? '',
    ...getOrigin(identity),
    graduationYear: answers.graduation_year,
  };
}
