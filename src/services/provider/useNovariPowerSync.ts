import { createContext, useContext } from 'react';
import type { ApplicationService } from '@/services/applications/ApplicationService';
import type { CheckInService } from '@/services/checkins/CheckInService';
import type { FastTrackService } from '@/services/fasttrack/FastTrackService';
import type { GameService } from '@/services/games/GameService';
import type { TikoOnboardingService } from '@/services/onboarding/TikoOnboardingService';
import type { GlobalProgressService } from '@/services/progress/GlobalProgressService';
import type { PromptService } from '@/services/prompts/PromptService';
import type { SchoolService } from '@/services/schools/SchoolService';
import type { UserService } from '@/services/user/UserService';

export type DataServices = {
  schoolService: SchoolService;
  userService: UserService;
  globalProgressService: GlobalProgressService;
  promptService: PromptService;
  tikoOnboardingService: TikoOnboardingService;
  applicationService: ApplicationService;
  checkInService: CheckInService;
  gameService: GameService;
  fastTrackService: FastTrackService;
};

export type SyncFlags = {
  /** The back end has answered since this student signed in; a connection lost later doesn't change it. */
  isPowerSyncInitialized: boolean;
  /** What the first screens show is complete. */
  hasCoreDataSynced: boolean;
  hasPowerSyncSynced: boolean;
};

export type NovariPowerSync = DataServices & SyncFlags;

/**
 * While nobody is signed in each service is an empty object. Whoever may be drawn then asks for the operation before
 * calling it: `if (promptService.on) …`.
 */
export const noServices = {
  schoolService: {},
  userService: {},
  globalProgressService: {},
  promptService: {},
  tikoOnboardingService: {},
  applicationService: {},
  checkInService: {},
  gameService: {},
  fastTrackService: {},
  isPowerSyncInitialized: false,
  hasCoreDataSynced: false,
  hasPowerSyncSynced: false,
} as NovariPowerSync;

export const NovariPowerSyncContext = createContext(noServices);

/** The signed-in student's data services, and how far their data has come. */
export const useNovariPowerSync = (): NovariPowerSync => useContext(NovariPowerSyncContext);
