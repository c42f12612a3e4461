/*
 * Marks the school's policy on test scores among the three possible ones.
 */
import { useSchoolData } from '../SchoolContext';
import { getTestingPolicy } from './getTestingPolicy';
import { PolicySegments } from './PolicySegments';

/**
 * The keys have to stay the values that getTestingPolicy returns, or no segment matches.
 */
const POLICIES = [
  { key: 'free', label: 'Free' },
  { key: 'required', label: 'Required' },
  { key: 'optional', label: 'Optional' },
];

export function SchoolTestingPolicy() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  return <PolicySegments segments={POLICIES} selected={getTestingPolicy(schoolData)} look="green" />;
}
