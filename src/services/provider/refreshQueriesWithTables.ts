import type { CommonPowerSyncDatabase } from '@powersync/common';
import { queryClient } from '@/core/queryCache/queryClient';
import type { TableName } from '@/core/sync/tables';
import { useGetApplicationRequirements } from '@/services/applications/useGetApplicationRequirements';
import { useGetOnboardingQADataQuery } from '@/services/onboarding/useGetOnboardingQADataQuery';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';

/**
 * Queries that show rows which the back end sends later. A school found by search, for example, isn't on the device when
 * it is saved: its record follows a second later, and the student's list has been read by then.
 */
const shown: { queryKey: readonly unknown[]; tables: TableName[] }[] = [
  { queryKey: useGetUserQuery.getKey(), tables: ['users'] },
  // read once at sign-in, when a new student hasn't answered anything yet
  { queryKey: useGetOnboardingQADataQuery.getKey(), tables: ['user_onboarding_answers'] },
  {
    queryKey: useGetSavedSchoolsQuery.getKey(),
    tables: ['saved_schools', 'schools_json', 'institution_providers_json'],
  },
  {
    // those of a single school too
    queryKey: useGetApplicationRequirements.getKey().slice(0, 1),
    tables: ['application_requirements_json', 'schools_json'],
  },
];

/** While much arrives at once, nobody needs each step (ms). */
const PAUSE = 300;

/** Open pages follow the database from now on. Returns how to end it. */
export function refreshQueriesWithTables(database: CommonPowerSyncDatabase): () => void {
  const end = new AbortController();
  for (const { queryKey, tables } of shown) {
    database.onChangeWithCallback(
      { onChange: () => queryClient.invalidateQueries({ queryKey }) },
      { tables, throttleMs: PAUSE, signal: end.signal },
    );
  }
  return () => end.abort();
}
