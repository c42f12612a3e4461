/*
 * Gathers the entries of all kinds of editorial content into one record, keyed by the name of each
 * kind. Schools, providers and the current time go in, and the builders of the single kinds do the
 * work.
 */
import { buildAdmissionContent } from './admissionSchools.ts';
import type { Catalogue } from './catalogue.ts';
import { buildCheckIns } from './content/checkIns.ts';
import { buildCollections, buildReferralPartners, buildResources, buildScholarships } from './content/collections.ts';
import type { Entry } from './content/entries.ts';
import { buildBanners, buildBulletins } from './content/home.ts';
import { buildLessons } from './content/lessons.ts';
import { buildMajorLists, buildSchoolContent } from './content/schoolContent.ts';
import { buildGalleryContent } from './gallerySchools.ts';
import { oddSchoolsWithContent } from './oddSchools.ts';
import { buildPartnerContent } from './partnerSchools.ts';

/** Everything that editors wrote, by the names under which the content service offers it. */
export function buildContent({ schools, providers }: Catalogue, now: Date): Record<string, Entry[]> {
  // Built once and used twice: the collections pick from the same entries that are offered as
  // scholarships, so the two agree.
  const scholarships = buildScholarships(now);
  // The schools come from four builders and end up in one list, so an id should not occur in two
  // of them.
  return {
    lessons: buildLessons(),
    banners: buildBanners(now),
    bulletins: buildBulletins(now),
    'check-in-question-sets': buildCheckIns(now),
    'entity-collections': buildCollections(schools, providers, scholarships),
    scholarships,
    'referral-partners': buildReferralPartners(schools),
    'resource-libraries': buildResources(),
    'school-majors': buildMajorLists(),
    schools: [
      ...buildSchoolContent([...schools, ...oddSchoolsWithContent]),
      ...buildGalleryContent(),
      ...buildAdmissionContent(),
      ...buildPartnerContent(),
    ],
  };
}
