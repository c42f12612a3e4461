/*
 * Marks the school's policy by comparing the code in its record with three fixed keys; any other
 * code, or none, leaves all three unmarked.
 */
import { useSchoolData } from '../SchoolContext';
import { PolicySegments } from './PolicySegments';

const POLICIES = [
  { key: 'G', label: 'Guaranteed' },
  { key: 'P', label: 'Priority' },
  { key: 'N', label: 'None' },
];

/** Whether first-year students get a room on campus. */
export function SchoolHousingPolicy() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  return <PolicySegments segments={POLICIES} selected={schoolData.HOUS_FRSH_POLICY} look="purple" />;
}
