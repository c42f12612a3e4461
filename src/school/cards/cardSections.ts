import { essaysSectionUtils } from '@/school/profile/essaysSectionUtils';
import type { SchoolContextValue } from '@/school/profile/SchoolContext';
import type { SectionId } from '@/school/profile/SECTION_REGISTRY';

/** What decides which cards a school has, and how high they are. */
export type CardSchool = Pick<SchoolContextValue, 'schoolData' | 'applicationData' | 'derivedData'>;

type CardSection = {
  id: SectionId;
  /** Of the closed card. */
  height: number | ((school: CardSchool) => number);
  /** Of the open card: a number, or a share of the window. */
  expandedMinHeight?: number | { ofWindow: number };
  isVisible: (school: CardSchool) => boolean;
};

const always = () => true;

/** In the order that holds until the student makes their own. */
export const CARD_SECTIONS: readonly CardSection[] = [
  { id: 'Overview', height: 250, isVisible: always },
  { id: 'FastFacts', height: 250, expandedMinHeight: 450, isVisible: always },
  {
    id: 'ApplicationDetails',
    height: 250,
    isVisible: ({ applicationData }) => Boolean(applicationData?.ApplicationRequirementsData?.length),
  },
  { id: 'Essays', height: 250, isVisible: essaysSectionUtils.isEssaysSectionVisible },
  { id: 'FinancialDetails', height: 250, isVisible: ({ schoolData }) => Boolean(schoolData.NET_PRICE) },
  { id: 'Tasks', height: 250, expandedMinHeight: { ofWindow: 0.7 }, isVisible: always },
  {
    id: 'CareerOutcomes',
    height: ({ derivedData }) => (derivedData?.earlyCareerSalaryRanking ? 360 : 300),
    isVisible: ({ schoolData }) => Boolean(schoolData.EARLY_MEDIAN_EARNINGS),
  },
  { id: 'AcademicSummary', height: 360, isVisible: ({ schoolData }) => Boolean(schoolData.GRS_BACH_4YR_P) },
  { id: 'StudentBody', height: 250, isVisible: ({ schoolData }) => Boolean(schoolData.EN_TOT_FT_UG_N) },
  {
    id: 'VarsityAthletics',
    height: 250,
    expandedMinHeight: 480,
    isVisible: ({ schoolData }) => Boolean(schoolData.INTC_MEN || schoolData.INTC_WMN),
  },
  {
    id: 'OnCampusHousing',
    height: 280,
    expandedMinHeight: 440,
    isVisible: ({ schoolData }) => Boolean(schoolData.HOUS_REQ_YR),
  },
];

/** The first cards keep their places whatever order the student has made. */
export const PINNED_SECTION_COUNT = 2;

const DEFAULT_HEIGHT = 250;

/** The school's cards from top to bottom. Those that the student's order doesn't name follow the others. */
export function getCardOrder(school: CardSchool, sectionOrder: readonly string[] | null): SectionId[] {
  const visible = CARD_SECTIONS.filter(({ isVisible }) => isVisible(school)).map(({ id }) => id);
  if (!sectionOrder?.length) return visible;
  const place = (id: string) => (sectionOrder.includes(id) ? sectionOrder.indexOf(id) : CARD_SECTIONS.length);
  const movable = visible.slice(PINNED_SECTION_COUNT).sort((a, b) => place(a) - place(b));
  return [...visible.slice(0, PINNED_SECTION_COUNT), ...movable];
}

export function getCardHeight(id: string, school: CardSchool): number {
  const height = CARD_SECTIONS.find((section) => section.id === id)?.height ?? DEFAULT_HEIGHT;
  return typeof height === 'function' ? height(school) : height;
}

export function getExpandedMinHeight(id: string, windowHeight: number): number | undefined {
  const minimum = CARD_SECTIONS.find((section) => section.id === id)?.expandedMinHeight;
  return typeof minimum === 'object' ? minimum.ofWindow * windowHeight : minimum;
}
