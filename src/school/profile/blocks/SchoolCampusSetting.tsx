/*
 * Shows the open school's campus setting as a gray badge labelled by schoolUtils, or nothing when
 * the record has none.
 */
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { schoolUtils } from '@/services/schools/schoolUtils';
import { useSchoolData } from '../SchoolContext';

export function SchoolCampusSetting() {
  const { CMPS_SETTING } = useSchoolData({ schoolDataGuaranteed: true }).schoolData;
  if (!CMPS_SETTING) return null;
  return <BadgeV2 size="md" color="gray" label={schoolUtils.getCampusSettings(CMPS_SETTING, true)} />;
}
