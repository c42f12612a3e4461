/*
 * Turns a short list of section entries into full configs, each with its heights, a test of
 * visibility and a place in the order, and offers them as a list and as a lookup by id. The
 * position in `entries` is the default order, so moving an entry changes its `defaultPriority`.
 * All of this is built once when the module loads; the visibility tests run later, when a caller
 * passes them the open school's context.
 */
import { essaysSectionUtils } from './essaysSectionUtils';
import type { SchoolContextValue } from './SchoolContext';
import { taskListSectionUtils } from './taskListSectionUtils';

export type SectionId =
  | 'Overview'
  | 'FastFacts'
  | 'ApplicationDetails'
  | 'Essays'
  | 'Tasks'
  | 'FinancialDetails'
  | 'CareerOutcomes'
  | 'AcademicSummary'
  | 'StudentBody'
  | 'VarsityAthletics'
  | 'OnCampusHousing';

export type SectionConfig = {
  id: SectionId;
  displayName: string;
  collapsed: { height: number };
  expanded: { height: 'auto' };
  isVisible: (context: SchoolContextValue) => boolean;
  /** The place in the default order. */
  defaultPriority: number;
};

/**
 * An entry may leave out what the mapping below fills in: a missing `height` becomes 250, and a
 * missing `isVisible` becomes a test that always passes.
 */
type Entry = Pick<SectionConfig, 'id' | 'displayName'> &
  Partial<Pick<SectionConfig, 'isVisible'>> & { height?: number };

const entries: Entry[] = [
  { id: 'Overview', displayName: 'Overview' },
  { id: 'FastFacts', displayName: 'Fast Facts' },
  {
    id: 'ApplicationDetails',
    displayName: 'Application Details',
    // An empty list hides the section just as data does that is still loading (undefined) or
    // couldn't be read (null).
    isVisible: ({ applicationData }) => Boolean(applicationData?.ApplicationRequirementsData?.length),
  },
  { id: 'Essays', displayName: 'Essays', isVisible: essaysSectionUtils.isEssaysSectionVisible },
  { id: 'Tasks', displayName: 'Tasks', isVisible: taskListSectionUtils.isTaskListSectionVisible },
  {
    id: 'FinancialDetails',
    displayName: 'Financial Details',
    // A figure of 0 hides the section too, as a missing one does.
    isVisible: ({ schoolData }) => Boolean(schoolData.NET_PRICE),
  },
  {
    id: 'CareerOutcomes',
    displayName: 'Career Outcomes',
    isVisible: ({ schoolData }) => Boolean(schoolData.MID_MEDIAN_EARNINGS),
  },
  {
    id: 'AcademicSummary',
    displayName: 'Academic Summary',
    height: 360,
    isVisible: ({ schoolData }) => Boolean(schoolData.GRS_BACH_4YR_P),
  },
  {
    id: 'StudentBody',
    displayName: 'Student Body',
    isVisible: ({ schoolData }) => Boolean(schoolData.EN_TOT_FT_UG_N),
  },
  { id: 'VarsityAthletics', displayName: 'Varsity Athletics' },
  { id: 'OnCampusHousing', displayName: 'On-Campus Housing' },
];

/** The sections of a school's page in their default order, with when each has something to tell. */
export const SECTION_REGISTRY: readonly SectionConfig[] = entries.map(
  ({ height = 250, isVisible = () => true, ...entry }, defaultPriority) => ({
    ...entry,
    isVisible,
    defaultPriority,
    collapsed: { height },
    expanded: { height: 'auto' },
  }),
);

/**
 * The keys are typed as plain strings, so that an id from elsewhere can be looked up without a
 * cast.
 */
export const SECTION_CONFIG_MAP: ReadonlyMap<string, SectionConfig> = new Map(
  SECTION_REGISTRY.map((section) => [section.id, section]),
);

/**
 * Throws on an unknown id, so callers get a config without having to check for undefined.
 */
export function getSectionConfig(id: string): SectionConfig {
  const section = SECTION_CONFIG_MAP.get(id);
  if (!section) throw new Error(`No config found for section: ${id}`);
  return section;
}
