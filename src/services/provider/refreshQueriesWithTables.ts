import type { CommonPowerSyncDatabase } from '@powersync/common';
import { queryClient } from '@/core/queryCache/queryClient';
import type { TableName } from '@/core/sync/tables';
import {
  useGetAllApplicationStatusesQuery,
  useGetApplicationStatusQuery,
} from '@/services/applications/applicationStatusQueries';
import { useGetCheckListByUserQuery } from '@/services/applications/checkListQueries';
import { useGetTasksQuery } from '@/services/applications/taskQueries';
import { useGetApplicationRequirements } from '@/services/applications/useGetApplicationRequirements';
import { useGetEssayNotesQuery } from '@/services/applications/useGetEssayNotesQuery';
import { useGetEssayStats } from '@/services/applications/useGetEssayStats';
import { useGetSavedSchoolsApplicationStats } from '@/services/applications/useGetSavedSchoolsApplicationStats';
import { useGetCheckInAnswersQuery } from '@/services/checkins/useGetCheckInAnswersQuery';
import { useGetFastTrackSubmissionQuery } from '@/services/fasttrack/useGetFastTrackSubmissionQuery';
import { useGetGamesQuery } from '@/services/games/useGetGamesQuery';
import { useGetOnboardingQADataQuery } from '@/services/onboarding/useGetOnboardingQADataQuery';
import { useGetDecisionsQuery } from '@/services/prompts/useGetDecisionsQuery';
import { useGetDerivedSchoolData } from '@/services/schools/useGetDerivedSchoolData';
import { useGetLocalSchoolByInunIdQuery } from '@/services/schools/useGetLocalSchoolByInunIdQuery';
import { useGetMatchesQuery } from '@/services/schools/useGetMatchesQuery';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';

/**
 * Queries that show rows which the back end sends later. A school found by search, for example, isn't on the device when
 * it is saved: its record follows a second later, and the student's list has been read by then.
 */
const shown: { queryKey: readonly unknown[]; tables: TableName[] }[] = [
  { queryKey: useGetUserQuery.getKey(), tables: ['users'] },
  // a single game too
  { queryKey: useGetGamesQuery.getKey(), tables: ['games'] },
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
  // a school's own status too
  { queryKey: useGetApplicationStatusQuery.getKey(), tables: ['saved_schools'] },
  { queryKey: useGetAllApplicationStatusesQuery.getKey(), tables: ['saved_schools'] },
  { queryKey: useGetCheckListByUserQuery.getKey(), tables: ['user_checklists', 'checklists'] },
  { queryKey: useGetSavedSchoolsApplicationStats.getKey(), tables: ['saved_schools', 'application_requirements_json'] },
  { queryKey: useGetEssayNotesQuery.getKey(), tables: ['local_essay_notes'] },
  { queryKey: useGetEssayStats.getKey(), tables: ['local_essay_notes'] },
  // the back end keeps the task list in the checklists; the tasks of one school too
  { queryKey: useGetTasksQuery.getKey(), tables: ['user_checklists'] },
  {
    queryKey: useGetMatchesQuery.getKey(),
    tables: ['matched_schools', 'schools_json', 'institution_providers_json'],
  },
  // the page of an open school or programme provider
  {
    queryKey: useGetLocalSchoolByInunIdQuery.getKey(0).slice(0, 1),
    tables: ['schools_json', 'institution_providers_json', 'saved_schools', 'matched_schools'],
  },
  { queryKey: useGetDecisionsQuery.getKey(), tables: ['saved_schools', 'matched_schools'] },
  { queryKey: useGetDerivedSchoolData.getKey(), tables: ['schools_json', 'saved_schools'] },
  { queryKey: useGetFastTrackSubmissionQuery.getKey(), tables: ['fast_track_submissions'] },
  { queryKey: useGetCheckInAnswersQuery.getKey(), tables: ['user_checkin_answers'] },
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
