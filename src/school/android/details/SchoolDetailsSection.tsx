import { memo } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { getSchoolLinks } from '@/school/profile/blocks/getSchoolLinks';
import { SchoolBase } from '@/school/profile/SchoolBase';
import { useSchoolData } from '@/school/profile/SchoolContext';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import { SectionFrame, type SectionFrameProps } from '../SectionFrame';
import { AcademicOutcomes } from './AcademicOutcomes';
import { AdmissionsInfo } from './AdmissionsInfo';
import { CareerOutcomes } from './CareerOutcomes';
import { FinancialDetails } from './FinancialDetails';
import { OnCampusHousing } from './OnCampusHousing';
import { StudentBody } from './StudentBody';
import {
  getAcceptancePercentage,
  getAthleticsFigures,
  getCareerFigures,
  getHousingFigures,
  getRetentionRate,
} from './schoolFigures';
import { VarsityAthletics } from './VarsityAthletics';

export function LocationAwareDetailsSection(props: SectionFrameProps) {
  return (
    <SectionFrame name="details" {...props}>
      <SchoolDetailsSection />
    </SectionFrame>
  );
}

/** The school in figures. Each card decides by itself whether it has something to tell. */
const SchoolDetailsSection = memo(function SchoolDetailsSection() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  return (
    <View style={styles.list}>
      <NovariText type="body" size="lg" weight="regular" role="heading" color={lightTheme.colors.neutrals[500]}>
        School Details
      </NovariText>
      <FinancialDetails />
      <CareerOutcomes />
      <AcademicOutcomes />
      <AdmissionsInfo />
      <StudentBody />
      <VarsityAthletics />
      <OnCampusHousing />
      <About />
      <SchoolBase.UsefulLinks />
      {!hasDetails(schoolData) && (
        <NovariText type="body" size="md" weight="regular">
          This school hasn’t told us more yet.
        </NovariText>
      )}
    </View>
  );
});

/** Whether any part of the section shows. */
function hasDetails(school: SchoolRecord): boolean {
  const figures = [
    school.NET_PRICE,
    getCareerFigures(school).earlyEarnings,
    getRetentionRate(school),
    getAcceptancePercentage(school),
    school.EN_TOT_UG_N,
    getAthleticsFigures(school).teams,
    getHousingFigures(school).yearsRequired,
  ];
  return figures.some(Boolean) || Boolean(school.ABOUT_US) || getSchoolLinks(school).length > 0;
}

function About() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  if (!schoolData.ABOUT_US) return null;
  return (
    <View style={styles.about}>
      <NovariText type="body" size="lg" weight="bold" role="heading">
        About
      </NovariText>
      <SchoolBase.About />
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  list: { width: '100%', paddingHorizontal: spacing.sm, gap: spacing.sm },
  about: { marginTop: spacing.sm, gap: spacing.xs },
}));
