/*
 * Ties each section id to the component that draws it, so that code holding just an id can find
 * what to render. All the components accept the same SchoolSectionProps, so a caller can render
 * whichever one it gets without telling the sections apart.
 */
import type { ComponentType } from 'react';
import type { SectionId } from '@/school/profile/SECTION_REGISTRY';
import { AcademicSummarySection } from '@/school/sections/academicSummary/AcademicSummarySection';
import { ApplicationDetailsSection } from '@/school/sections/applicationDetails/ApplicationDetailsSection';
import { CareerOutcomesSection } from '@/school/sections/careerOutcomes/CareerOutcomesSection';
import { EssaysSection } from '@/school/sections/essays/EssaysSection';
import { FastFactsSection } from '@/school/sections/fastFacts/FastFactsSection';
import { FinancialDetailsSection } from '@/school/sections/financialDetails/FinancialDetailsSection';
import { OnCampusHousingSection } from '@/school/sections/onCampusHousing/OnCampusHousingSection';
import { OverviewSection } from '@/school/sections/overview/OverviewSection';
import type { SchoolSectionProps } from '@/school/sections/SchoolSectionProps';
import { StudentBodySection } from '@/school/sections/studentBody/StudentBodySection';
import { TaskListSection } from '@/school/sections/taskList/TaskListSection';
import { VarsityAthleticsSection } from '@/school/sections/varsityAthletics/VarsityAthleticsSection';

/**
 * The Record type makes the compiler ask for an entry for each SectionId: a new id without a
 * component here fails the type check, and so does a misspelt key. Key and component name may
 * differ, as with Tasks and TaskListSection.
 */
export const sectionComponentMap: Record<SectionId, ComponentType<SchoolSectionProps>> = {
  Overview: OverviewSection,
  FastFacts: FastFactsSection,
  ApplicationDetails: ApplicationDetailsSection,
  Essays: EssaysSection,
  FinancialDetails: FinancialDetailsSection,
  Tasks: TaskListSection,
  CareerOutcomes: CareerOutcomesSection,
  AcademicSummary: AcademicSummarySection,
  StudentBody: StudentBodySection,
  VarsityAthletics: VarsityAthleticsSection,
  OnCampusHousing: OnCampusHousingSection,
};
