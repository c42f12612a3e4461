/*
 * Turns the stored answer about the place into the form that the page edits, and the form back
 * into the answer to store. Stored answers come in two shapes, told apart by whether they have a
 * `type`. Details belong to the option in force: choosing another resets the distance and the
 * states, so nothing of the former option gets into the answer.
 */
import type { StateMapOption } from '@/inputs/regions/StateMapOption';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';

export type ProximityOption = 'closeToHome' | 'mapPick' | 'openToWherever';
export type ChosenState = Pick<StateMapOption, 'name' | 'region'>;

export type SchoolProximityAnswer =
  | { type: 'closeToHome'; distanceMiles: number }
  | { type: 'mapPick'; states: ChosenState[] }
  | { type: 'openToWherever' };

/** Without a `type`: from an earlier version, with every state and a mark on the chosen ones. */
type EarlierAnswer = { type?: undefined; displayText?: string; states?: StateMapOption[] };

type ProximityForm = {
  option?: ProximityOption;
  /** In miles. */
  distance: number;
  states: ChosenState[];
  international: boolean;
};

/**
 * In miles: the distance to start from, also when an earlier text names no number.
 */
const NEARBY = 25;

/**
 * Copies name and region alone, so a `selected` mark doesn't get into the form. What isn't an
 * array becomes an empty list.
 */
const toChosen = (states: unknown): ChosenState[] =>
  Array.isArray(states) ? states.map(({ name, region }) => ({ name, region })) : [];

function readEarlier({ displayText = '', states }: EarlierAnswer): Partial<ProximityForm> {
  // The filter has to come first, since `toChosen` drops the mark it goes by.
  const chosen = Array.isArray(states) ? toChosen(states.filter(({ selected }) => selected)) : [];
  if (!displayText) return { option: chosen.length > 0 ? 'mapPick' : undefined, states: chosen };
  if (displayText.includes('miles')) {
    // Takes the digits right before the word: "Within 50 miles of home" gives 50.
    const miles = displayText.match(/(\d+)\s*miles/)?.[1];
    return { option: 'closeToHome', distance: miles ? Number(miles) : NEARBY, states: chosen };
  }
  return { option: displayText.includes('open') ? 'openToWherever' : 'mapPick', states: chosen };
}

export function readProximityForm(profile: OnboardingProfile): ProximityForm {
  const stored: SchoolProximityAnswer | EarlierAnswer | null | undefined = profile.school_proximity;
  const start = { distance: NEARBY, states: [], international: profile.international_program ?? false };
  if (!stored) return start;
  // An earlier answer without a distance leaves out that key, so the one from `start` stays.
  if (stored.type === undefined) return { ...start, ...readEarlier(stored) };
  return {
    ...start,
    option: stored.type,
    distance: stored.type === 'closeToHome' ? stored.distanceMiles : NEARBY,
    states: stored.type === 'mapPick' ? toChosen(stored.states) : [],
  };
}

/** Another option begins anew. */
export const chooseOption = (form: ProximityForm, option: ProximityOption): ProximityForm =>
  option === form.option ? form : { ...form, option, distance: NEARBY, states: [] };

/** The answer to store; undefined while something is missing. */
export function getProximityAnswer({ option, distance, states }: ProximityForm): SchoolProximityAnswer | undefined {
  switch (option) {
    case 'closeToHome':
      return { type: option, distanceMiles: distance };
    case 'mapPick':
      return states.length > 0 ? { type: option, states } : undefined;
    default:
      // Reached with 'openToWherever', which needs no details, or with no option, which is passed
      // on as undefined.
      return option && { type: option };
  }
}
