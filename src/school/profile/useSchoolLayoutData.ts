import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useMemo, useState } from 'react';
import { useGetAdditionalData } from '@/core/cms/useGetAdditionalData';
import { useGetReferralPartnersQuery } from '@/core/cms/useGetReferralPartnersQuery';
import { useIsLater } from '@/core/utils/useIsLater';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import { imageCache } from '@/design/images/imageCache';
import { useGetApplicationRequirements } from '@/services/applications/useGetApplicationRequirements';
import { useGetTasksForInstitutionalProfileQuery } from '@/services/applications/useGetTasksForInstitutionalProfileQuery';
import { useGetFastTrackSubmissionQuery } from '@/services/fasttrack/useGetFastTrackSubmissionQuery';
import type { AnyGame } from '@/services/games/AnyGame';
import { useGetGamesQuery } from '@/services/games/useGetGamesQuery';
import type { DerivedSchoolData } from '@/services/schools/SchoolRanking';
import { useGetDerivedSchoolData } from '@/services/schools/useGetDerivedSchoolData';
import { useGetLocalSchoolByInunIdQuery } from '@/services/schools/useGetLocalSchoolByInunIdQuery';
import { summarizeQuiz } from './SchoolQuizSummary';

/** How long the page's lower part waits for the network (ms). A student without one should see it within 2 s. */
const PATIENCE = 1200;
/** For a school that isn't on the device, before the student is told that it can't be opened (ms). */
const PATIENCE_FOR_SCHOOL = 10_000;

const noGames: AnyGame[] = [];

export const noRankings: DerivedSchoolData = {
  diversityRanking: null,
  graduationRateRanking: null,
  costRanking: null,
  numberOfTeamsRanking: null,
  earlyCareerSalaryRanking: null,
  midCareerSalaryRanking: null,
  jobSatisfactionRanking: null,
};

/** Loads everything that the pages of one school show. */
export function useSchoolLayoutData(inunId: number) {
  // what the last visit left in the cache may be older than the student's last note: this visit reads it again
  const school = useGetLocalSchoolByInunIdQuery({ inunId }, { refetchOnMount: 'always' });
  const requirements = useGetApplicationRequirements({ inun_id: inunId });
  const derived = useGetDerivedSchoolData(inunId);
  const content = useGetAdditionalData(inunId);
  const tasks = useGetTasksForInstitutionalProfileQuery(String(inunId));
  const fastTrack = useGetFastTrackSubmissionQuery(inunId);
  const games = useGetGamesQuery({ entity_id: String(inunId) });
  const partners = useGetReferralPartnersQuery();
  const gamesData = games.data ?? noGames;

  const [reloadTime, setForceSchoolDataReload] = useState(Date.now);
  const { refetch: reloadContent } = content;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another time asks for another reload
  useEffect(() => {
    void reloadContent({ cancelRefetch: false });
  }, [reloadContent, reloadTime]);

  const imageUrls = school.data?.IMAGE_URLS;
  useEffect(() => {
    const [first] = typeof imageUrls === 'string' ? imageUrls.split(',') : [];
    if (first) void imageCache.prefetch([cloudinaryUtils.toImage(first.trim())]);
  }, [imageUrls]);

  const isOutOfPatience = useIsLater(PATIENCE);
  const isGivenUp = useIsLater(PATIENCE_FOR_SCHOOL);
  const isWaiting = [content, games, partners].some(isAskedFor);
  // once the page is open, nothing that is asked again takes it away from the student
  const isOpen = useHasBeen(school.isFetchedAfterMount);
  const isComplete = useHasBeen(!requirements.isPending && (isOutOfPatience || !isWaiting));

  return {
    school: school.data,
    applicationData: requirements.data,
    quizData: useMemo(() => summarizeQuiz(gamesData), [gamesData]),
    strapiData: content.data?.strapiData,
    userFastTrackData: fastTrack.data,
    gamesData,
    tasksData: tasks.data,
    derivedData: derived.data ?? noRankings,
    /** Only the school's own record holds the page. */
    isLoading: school.isPending ? !isGivenUp : !isOpen,
    /** What else decides what the page consists of has come, or the student has waited long enough. */
    isComplete,
    isContentAwaited: Boolean(school.data?.verified) && isAskedFor(content),
    error: school.error,
    setForceSchoolDataReload,
  };
}

/** Through all its tries: on a bad network the second one may succeed. */
const isAskedFor = ({ isPending, isFetching }: UseQueryResult) => isPending && isFetching;

/** Stays true from the first time on. */
function useHasBeen(condition: boolean): boolean {
  const [hasBeen, setHasBeen] = useState(condition);
  if (condition && !hasBeen) setHasBeen(true);
  return condition || hasBeen;
}
