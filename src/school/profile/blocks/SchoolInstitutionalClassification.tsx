/*
 * Shows in a gray badge whether the school is public or private, and needs a SchoolContext above
 * it that already holds the school.
 */
import { IconIndex } from '@/design/assets/IconIndex';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { useSchoolData } from '../SchoolContext';
import { getClassification } from './getClassification';

export function SchoolInstitutionalClassification() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  return <BadgeV2 size="md" color="gray" IconLeading={IconIndex.School} label={getClassification(schoolData)} />;
}
