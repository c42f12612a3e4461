/*
 * Joins the school's record with what the parent has loaded and gives both to the pages as one
 * context value. The record comes from a query and can change while the pages are open, whereas
 * quiz, games and CMS entry are held in state and stay as they were first kept. That state isn't
 * reset when `schoolId` changes, so the parent has to give this component a key for each school.
 */
import { useQueryClient } from '@tanstack/react-query';
import { type ReactNode, useMemo, useState } from 'react';
import type { CmsSchoolRecord } from '@/core/cms/CmsSchoolRecord';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import type { AnyGame } from '@/services/games/AnyGame';
import { useGetLocalSchoolByInunIdQuery } from '@/services/schools/useGetLocalSchoolByInunIdQuery';
import { openSchoolRecord } from './openSchoolRecord';
import { parseSchoolColors } from './parseSchoolColors';
import { SchoolContext, type SchoolContextValue } from './SchoolContext';
import type { SchoolQuizSummary } from './SchoolQuizSummary';

export type SchoolProviderProps = {
  children: ReactNode;
  schoolId: number;
  /** Shown where the query cache has no record of the school yet. */
  initialData: SchoolRecord;
  zadEzud?: SchoolQuizSummary;
  games?: readonly AnyGame[];
  cmsData?: CmsSchoolRecord | null;
  /**
   * Counts as true when left out, so quiz and games are then kept from the first render on.
   */
  isComplete?: boolean;
  isContentAwaited?: boolean;
} & Pick<
  SchoolContextValue,
  'userFastTrackData' | 'applicationData' | 'tasks' | 'derivedData' | 'setForceSchoolDataReload'
>;

const noGames: readonly AnyGame[] = [];
/**
 * A constant, so that `gamesData` stays the same array until the page is complete and doesn't
 * cause a new context value on each render.
 */
const nothingYet = { zadEzud: undefined, games: noGames };

/** Gives all pages of one school its data. Another school needs another provider. */
export function SchoolProvider({
  children,
  schoolId,
  initialData,
  zadEzud,
  games = noGames,
  cmsData = null,
  isComplete = true,
  isContentAwaited = false,
  userFastTrackData,
  applicationData,
  tasks,
  derivedData,
  setForceSchoolDataReload,
}: SchoolProviderProps) {
  // Without `refetchOnMount: false`, a record that counts as stale would be loaded again as soon
  // as the pages open.
  const { data: schoolData } = useGetLocalSchoolByInunIdQuery(
    { inunId: schoolId },
    { initialData, refetchOnMount: false },
  );
  const queryClient = useQueryClient();
  // Made once for each client and school, so the functions stay the same between renders and don't
  // renew the context value.
  const operations = useMemo(() => openSchoolRecord(queryClient, schoolId), [queryClient, schoolId]);

  // games that arrive late wait for the next visit: buttons would push the page down under the student's finger
  const [kept, setKept] = useState(isComplete ? { zadEzud, games } : undefined);
  // Setting state while rendering makes React render again before it draws the children. `!kept`
  // lets this happen once: if `isComplete` goes false, false, true, the third render keeps the
  // games of that moment, and later ones are ignored.
  if (isComplete && !kept) setKept({ zadEzud, games });
  const { zadEzud: zadEzudData, games: gamesData } = kept ?? nothingYet;
  const [schoolCMSData, setSchoolCMSData] = useState(cmsData);
  // Unlike the games, a CMS entry may still come in after the page is complete; once there is one,
  // it stays.
  if (!schoolCMSData && cmsData) setSchoolCMSData(cmsData);

  // The hooks below must run even without a record, hence the empty object.
  const { PRIMARY_HEX_CODE, SECONDARY_HEX_CODE } = schoolData ?? {};
  // Depends on the two codes alone, so a change elsewhere in the record, such as a new score,
  // leaves the colours object as it is.
  const schoolColors = useMemo(
    () => parseSchoolColors([PRIMARY_HEX_CODE || '#FFFFFF', SECONDARY_HEX_CODE || '#FFFFFF']),
    [PRIMARY_HEX_CODE, SECONDARY_HEX_CODE],
  );

  // Readers of the context render again only when one of these parts changes. `score` needs no
  // dependency of its own, since it comes from `schoolData`.
  const value = useMemo(
    () =>
      schoolData && {
        schoolId,
        schoolData,
        schoolColors,
        isComplete,
        isContentAwaited,
        zadEzudData,
        gamesData,
        schoolCMSData,
        userFastTrackData,
        applicationData,
        tasks,
        score: schoolData.score,
        derivedData,
        setForceSchoolDataReload,
        ...operations,
      },
    [
      schoolId,
      schoolData,
      schoolColors,
      isComplete,
      isContentAwaited,
      zadEzudData,
      gamesData,
      schoolCMSData,
      userFastTrackData,
      applicationData,
      tasks,
      derivedData,
      setForceSchoolDataReload,
      operations,
    ],
  );
  // Without a record no page is drawn at all, so whatever stands beneath can count on
  // `schoolData`.
  return value ? <SchoolContext value={value}>{children}</SchoolContext> : null;
}
