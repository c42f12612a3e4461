import { LoadFailure } from '@/design/surfaces/LoadFailure';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useGetSchoolByInunIdQuery } from '@/services/schools/useGetSchoolByInunIdQuery';
import { ToolPage } from '../ToolPage';
import { DeadlinesScreen } from './DeadlinesScreen';

/** One hour (ms). */
const KEPT = 3_600_000;

/** Reminders are kept by the main API, which knows the school by a record of its own. */
export function SchoolDeadlinesScreen() {
  const { schoolId } = useSchoolData();
  const { data: school, isFetching, refetch } = useGetSchoolByInunIdQuery({ inunId: schoolId }, { gcTime: KEPT });

  if (school) return <DeadlinesScreen school={school} />;
  if (isFetching) return <LottieSpinner />;
  return (
    <ToolPage title="Deadlines">
      <LoadFailure text="The deadlines could not be loaded. Are you online?" onRetry={() => refetch()} />
    </ToolPage>
  );
}
