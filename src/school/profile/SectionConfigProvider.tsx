/*
 * Works out which sections of the registry have something to tell about the open school and shares
 * their ids through a context, along with the full list and the lookup of configs. It must stand
 * beneath the school's provider, and useSectionConfig beneath this one; otherwise either throws.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { useSchoolData } from './SchoolContext';
import { getSectionConfig, SECTION_REGISTRY, type SectionConfig, type SectionId } from './SECTION_REGISTRY';

type SectionConfigValue = {
  /** Those with something to tell about the open school. */
  visibleSections: SectionId[];
  getSectionConfig: (id: string) => SectionConfig;
  allSections: SectionId[];
};

const SectionConfigContext = createContext<SectionConfigValue | undefined>(undefined);

/**
 * Independent of the school, so one list serves every render.
 */
const allSections = SECTION_REGISTRY.map(({ id }) => id);

export function SectionConfigProvider({ children }: { children: ReactNode }) {
  const school = useSchoolData({ schoolDataGuaranteed: true });
  // Filtering keeps the registry's order. It runs again with each new school context, so a section
  // can appear when late data, such as `applicationData`, arrives.
  const value = useMemo(
    () => ({
      visibleSections: SECTION_REGISTRY.filter(({ isVisible }) => isVisible(school)).map(({ id }) => id),
      getSectionConfig,
      allSections,
    }),
    [school],
  );
  return <SectionConfigContext value={value}>{children}</SectionConfigContext>;
}

export function useSectionConfig(): SectionConfigValue {
  const value = useContext(SectionConfigContext);
  if (!value) throw new Error('useSectionConfig must be used within SectionConfigProvider');
  return value;
}
