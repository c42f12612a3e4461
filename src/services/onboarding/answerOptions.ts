/**
 * Holds the answer codes of three multiple-choice questions with their titles and icons, and turns
 * them into what screens need. One path goes from a table to a list of options to choose from, the
 * other from stored codes back to titles. The keys of the tables are the option ids, so renaming
 * one leaves answers stored under the old code without a title.
 */
type Entries = Record<string, { display: string; icon: string }>;

/** What the student cares about most in a school ("criteria_interests"). */
export const CRITERIA_VALUES = {
  campus: { display: 'Campus Facilities', icon: 'collegeBuilding' },
  career: { display: 'Career Readiness', icon: 'briefcase' },
  social: { display: 'Social Life', icon: 'message' },
  area: { display: 'Surrounding Area', icon: 'mapPin' },
  extras: { display: 'Extracurriculars', icon: 'boardGameNight' },
  athletics: { display: 'Athletics', icon: 'stadium' },
  diversity: { display: 'Diversity', icon: 'groupOfPeople' },
} as const;

/** What applies to the student ("identity_classification"). */
export const IDENTITY_VALUES = {
  learning_difference: { display: 'A learning difference', icon: 'incandescentLightBulb' },
  performer: { display: 'A performer/artist', icon: 'theatre' },
  athlete: { display: 'Student-Athlete', icon: 'footballHelmet' },
  first_gen: { display: 'First-Gen', icon: 'academicTerm' },
  military: { display: 'Military Interest (ROTC)', icon: 'rotc' },
} as const;

/** Kinds of schools that the student is looking for ("fit_classification"). */
export const FIT_VALUES = {
  hbcu: { display: 'HBCUs', icon: 'collegeBuilding' },
  hsi: { display: 'HSIs', icon: 'groupOfPeople' },
  all_male: { display: 'All Male Schools', icon: 'studentHoldingPapers' },
  all_female: { display: 'All Female Schools', icon: 'femalePresentor' },
  art_institute: { display: 'Art Institutes', icon: 'artGallery' },
  conservatory: { display: 'Conservatories', icon: 'conservatory' },
  tech_institute: { display: 'Tech Institutes', icon: 'mitGreatDome' },
  apprenticeship: { display: 'Apprenticeships', icon: 'briefcase' },
  faith_based_schools: { display: 'Faith-Based Schools', icon: 'chapel' },
} as const;

/** The options in the order of the table; `icon` is the name of a 3D illustration. */
export function valuesToOptions<Table extends Entries>(table: Table) {
  // Property order decides the order on screen, so moving an entry moves the option. The casts
  // restore the literal types that Object.entries widens to string. The entry campus becomes id
  // "campus", title "Campus Facilities" and icon "collegeBuilding".
  return Object.entries(table).map(([id, { display, icon }]) => ({
    id: id as keyof Table & string,
    title: display as Table[keyof Table]['display'],
    icon: icon as Table[keyof Table]['icon'],
  }));
}

/** Codes of older versions have no title. */
const titleIn =
  (table: Entries) =>
  (code: string): string | undefined =>
    Object.hasOwn(table, code) ? table[code]?.display : undefined;

/**
 * Only a table's own keys count, so a code such as "toString" gives undefined and not something
 * inherited.
 */
export const getCriteriaDisplayTitle = titleIn(CRITERIA_VALUES);
export const getIdentityDisplayTitle = titleIn(IDENTITY_VALUES);
export const getFitDisplayTitle = titleIn(FIT_VALUES);

/**
 * Keeps order and duplicates but drops codes without a title, so the result can be shorter than
 * the input and positions need not match.
 */
const titlesOf = (getTitle: (code: string) => string | undefined) => (codes: readonly string[]) =>
  codes.map(getTitle).filter((title) => title !== undefined);

/**
 * With ["campus", "gone", "area"] this gives ["Campus Facilities", "Surrounding Area"].
 */
export const getCriteriaTitles = titlesOf(getCriteriaDisplayTitle);
export const getIdentityTitles = titlesOf(getIdentityDisplayTitle);
export const getFitTitles = titlesOf(getFitDisplayTitle);
