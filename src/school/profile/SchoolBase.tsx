/*
 * Wraps one school's pages in the provider of its data and, within that, the provider of its
 * sections, and hangs the blocks that show single facts on the component as members. The order of
 * the two providers matters: SectionConfigProvider reads the school through useSchoolData, which
 * throws outside of a SchoolProvider.
 */
import { SchoolAbout } from './blocks/SchoolAbout';
import { SchoolAcademicsAccordion } from './blocks/SchoolAcademicsAccordion';
import { SchoolBlurredInfo } from './blocks/SchoolBlurredInfo';
import { SchoolCampusSetting } from './blocks/SchoolCampusSetting';
import { SchoolFunFact } from './blocks/SchoolFunFact';
import { SchoolHousingPolicy } from './blocks/SchoolHousingPolicy';
import { SchoolImageCarousel } from './blocks/SchoolImageCarousel';
import { SchoolInstitutionalClassification } from './blocks/SchoolInstitutionalClassification';
import { SchoolTagsAccordion } from './blocks/SchoolTagsAccordion';
import { SchoolTestingPolicy } from './blocks/SchoolTestingPolicy';
import { SchoolUsefulLinks } from './blocks/SchoolUsefulLinks';
import { SchoolWhyYouMatched } from './blocks/SchoolWhyYouMatched';
import { SchoolYearsOnCampusPolicy } from './blocks/SchoolYearsOnCampusPolicy';
import { SchoolProvider, type SchoolProviderProps } from './SchoolProvider';
import { SectionConfigProvider } from './SectionConfigProvider';

/**
 * Everything around the pages of one school. Its members are facts to place on them: each reads the open school by
 * itself, as in `<SchoolBase.About />`.
 */
export function SchoolBase({ children, ...school }: SchoolProviderProps) {
  // Going from school 12 to school 34 changes the key from `school-12` to `school-34`, so React
  // drops the old provider with its kept quiz, games and CMS entry and mounts a new one. Without
  // the key those would survive, as SchoolProvider fills each of them only once.
  return (
    // nothing of one school may stay when another one opens
    <SchoolProvider key={`school-${school.schoolId}`} {...school}>
      <SectionConfigProvider>{children}</SectionConfigProvider>
    </SchoolProvider>
  );
}

// These assignments run as the module loads, so the members are there for whoever imports
// SchoolBase.
SchoolBase.About = SchoolAbout;
SchoolBase.AcademicsAccordion = SchoolAcademicsAccordion;
SchoolBase.BlurredInfo = SchoolBlurredInfo;
SchoolBase.CampusSetting = SchoolCampusSetting;
SchoolBase.FunFact = SchoolFunFact;
SchoolBase.HousingPolicy = SchoolHousingPolicy;
SchoolBase.ImageCarousel = SchoolImageCarousel;
SchoolBase.InstitutionalClassification = SchoolInstitutionalClassification;
SchoolBase.TagsAccordion = SchoolTagsAccordion;
SchoolBase.TestingPolicy = SchoolTestingPolicy;
SchoolBase.UsefulLinks = SchoolUsefulLinks;
SchoolBase.WhyYouMatched = SchoolWhyYouMatched;
SchoolBase.YearsOnCampusPolicy = SchoolYearsOnCampusPolicy;
