import { createContext, useContext } from 'react';
import type { CmsSchoolRecord } from '@/core/cms/CmsSchoolRecord';
import type { ApplicationRequirementsResult } from '@/services/applications/ApplicationRequirementsResult';
import type { InstitutionalTasksResponse } from '@/services/applications/PortalTask';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import type { FastTrackSubmission } from '@/services/fasttrack/FastTrackSubmission';
import type { AnyGame } from '@/services/games/AnyGame';
import type { DerivedSchoolData } from '@/services/schools/SchoolRanking';
import type { SchoolColors } from './parseSchoolColors';
import type { SchoolQuizSummary } from './SchoolQuizSummary';

export type SchoolContextValue = {
  /** The school's INUN id. */
  schoolId: number;
  schoolData: SchoolRecord;
  schoolColors: SchoolColors;
  /** Whether what decides the page's make-up has come. Until then, it shows only what the school's own record tells. */
  isComplete: boolean;
  /** The CMS entry is late, and will most likely come: partners have one. */
  isContentAwaited: boolean;
  /** What doesn't change once the page is complete: games and quiz as they were, and the first CMS entry that came. */
  zadEzudData: SchoolQuizSummary | undefined;
  gamesData: readonly AnyGame[];
  schoolCMSData: CmsSchoolRecord | null;
  /** Undefined while it isn't known whether there is one. */
  userFastTrackData: FastTrackSubmission | null | undefined;
  /** Undefined while it loads, null when it couldn't be read. */
  applicationData: ApplicationRequirementsResult | null | undefined;
  tasks: InstitutionalTasksResponse | undefined;
  /** The student's stars, 1 to 5; 0 or nothing when there are none. */
  score: number | null | undefined;
  derivedData: DerivedSchoolData;
  /** Shows at once what has been written; it writes nothing itself. */
  updateLocalSchoolData: (changes: Partial<SchoolRecord>) => void;
  /** Reads the school again. Resolves when that has ended, also when it failed. */
  refreshSchoolData: () => Promise<void>;
  /** Asks the CMS for the school again. Takes the current time. */
  setForceSchoolDataReload: (time: number) => void;
};

export const SchoolContext = createContext<SchoolContextValue | undefined>(undefined);

/** The open school. `schoolDataGuaranteed` says that the caller can't do without its record. */
export function useSchoolData({ schoolDataGuaranteed }: { schoolDataGuaranteed?: boolean } = {}): SchoolContextValue {
  const value = useContext(SchoolContext);
  if (!value) throw new Error('useSchoolData must be used within a SchoolProvider');
  if (schoolDataGuaranteed && !value.schoolData) {
    throw new Error('School data is unexpectedly undefined when it was guaranteed to be defined');
  }
  return value;
}
