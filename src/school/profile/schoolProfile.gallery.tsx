/*
 * Shows the school profile's cards and charts together on one page, filled with made-up data.
 * `SchoolBase` wraps them and gets the sample school and its content, so that parts which read the
 * open school find one without a database or network read of their own here. The cards below it
 * get their figures straight from props, and their presses lead to an empty function.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { CmsSchoolRecord } from '@/core/cms/CmsSchoolRecord';
import { campusPhotoUrl } from '@/core/settings/config';
import { IconIndex } from '@/design/assets/IconIndex';
import { AcademicProgramsForYou } from '@/school/android/forYou/AcademicProgramsForYou';
import { FeaturedSectionGrid } from '@/school/android/forYou/FeaturedSectionGrid';
import { Tags } from '@/school/android/forYou/Tags';
import { PrepareSectionButton } from '@/school/android/prepare/PrepareSectionButton';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import { BottomSheetPillList } from './cards/BottomSheetPillList';
import { DetailCard } from './cards/DetailCard';
import { DetailCardWithDonut } from './cards/DetailCardWithDonut';
import { DonutChart } from './cards/DonutChart';
import { SchoolSizeBadgeV2 } from './cards/SchoolSizeBadgeV2';
import { SchoolBase } from './SchoolBase';
import { noRankings } from './useSchoolLayoutData';

/**
 * `satisfies` checks the names and types of these few fields before the cast claims a whole
 * record. The id is the same 0 that `SchoolBase` gets as `schoolId`.
 */
const school = { INUN_ID: 0, NAME: 'Lakeside College', saved: false } satisfies Partial<SchoolRecord> as SchoolRecord;

/**
 * One photo serves as both the full picture and its thumbnail.
 */
const slide = { subtitle: '', media: { url: campusPhotoUrl, formats: { thumbnail: { url: campusPhotoUrl } } } };
/**
 * Two titled groups of three equal slides, with the ids "0" and "1". The cast goes through
 * `unknown` because the gallery is the one field filled in, so the compiler doesn't check this
 * shape: a change to the content type must be carried over by hand.
 */
const content = {
  media_gallery: {
    media: ['Move-in day', 'Late lunch'].map((title, id) => ({ id: String(id), title, slides: [slide, slide, slide] })),
  },
} as unknown as CmsSchoolRecord;

const tags = [
  { code: 'areaPublicTransit', title: 'Public Transit' },
  { code: 'extrasRadio', title: 'Radio' },
  { code: 'generalAPCredit', title: 'AP Credit' },
  { code: 'extrasMarchingBand', title: 'Marching Band' },
];
/**
 * Same shape as the tags, a code with its title, but each code here also carries a field before
 * the underscore.
 */
const programs = [
  { code: 'Engineering_Civil', title: 'Civil Engineering' },
  { code: 'Health_Nursing', title: 'Nursing' },
  { code: 'Art_Film', title: 'Film' },
  { code: 'Business_Finance', title: 'Finance' },
];

const nothing = () => {};

function Gallery() {
  // The samples include edge cases: the rings stand at both ends, 0 and 100, and at a fraction
  // between them, and the pill list gets an empty and an undefined entry among its names.
  // Percentages and variants double as keys, so a value added to those lists must be a new one.
  return (
    <SchoolBase
      schoolId={0}
      initialData={school}
      cmsData={content}
      userFastTrackData={null}
      applicationData={null}
      tasks={undefined}
      derivedData={noRankings}
      setForceSchoolDataReload={nothing}
    >
      <View style={styles.list}>
        <DetailCard
          wrapperTitle="Financial Details"
          variant="currency"
          metricPrefix="$"
          metricAsString="18450"
          title="Net Price"
          badgeLabel="Public"
          handlePress={nothing}
        />
        <DetailCardWithDonut
          wrapperTitle="Admissions Info"
          variant="donut"
          metricAsString="36"
          title="Acceptance Rate"
          handlePress={nothing}
        />
        <View style={styles.row}>
          {[0, 49.5, 100].map((percentage) => (
            <DonutChart key={percentage} percentage={percentage} size={89} strokeWidth={12} />
          ))}
        </View>
        <DonutChart type="half-donut" percentage={73} />
        <BottomSheetPillList listData={['Finance', '', undefined, 'Law']} />
        <SchoolSizeBadgeV2 students={12_345} size="md" />
        <Tags tags={tags} />
        <AcademicProgramsForYou cards={programs} />
        <FeaturedSectionGrid />
        {['brand', 'cloud'].map((variant) => (
          <PrepareSectionButton
            key={variant}
            variant={variant}
            link="/schools/list"
            titleIcon={IconIndex.Rocket}
            titleText="Start your application"
            subTitleText="Four steps, and you are done"
          />
        ))}
      </View>
    </SchoolBase>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  list: { gap: spacing.sm },
  row: { flexDirection: 'row', gap: spacing.sm },
}));

export default { title: 'School profile', Gallery };
