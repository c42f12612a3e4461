/*
 * Keeps the backpack's counts in one zustand store, along with how the counting stands and two
 * timed entries for essay statistics and resources. The counting hook drives it through
 * `getState`: `reset` when the student changes, `setLoading(true)` before each start, then
 * `updateCounts` with what arrives or `setError` on a failure. Components read through the
 * selector hooks at the end, so that a change elsewhere in the store doesn't draw them again.
 */
import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import type { ApplicationResource } from '@/core/cms/ApplicationResource';
import { resettableStores } from '@/core/storage/resettableStores';
import type { ApplicationEssayStats } from '@/services/applications/EssayCounts';
import { type BackpackCounts, noCounts } from './BackpackCounts';

type StreamStatus = 'idle' | 'connecting' | 'connected' | 'error';

/** Times in milliseconds. */
export type TimedData<Data> = { data: Data | null; fetchedAt: number | null; ttl: number };

type BackpackData = {
  counts: BackpackCounts;
  /**
   * Null until the first counts after a reset. Loading and errors leave it alone, so a recount
   * that fails still passes as counted.
   */
  lastUpdated: Date | null;
  /** The counting has begun, and nothing has come yet. */
  isLoading: boolean;
  error: string | null;
  isConnected: boolean;
  streamStatus: StreamStatus;
  essayStats: TimedData<ApplicationEssayStats>;
  resources: TimedData<ApplicationResource[]>;
};

type BackpackActions = {
  updateCounts: (counts: BackpackCounts) => void;
  setLoading: (isLoading: boolean) => void;
  setError: (error: string | null) => void;
  setStreamStatus: (streamStatus: StreamStatus) => void;
  updateEssayStats: (data: ApplicationEssayStats) => void;
  updateResources: (data: ApplicationResource[]) => void;
  reset: () => void;
};

const MINUTE = 60 * 1000;

const atFirst: BackpackData = {
  counts: noCounts,
  lastUpdated: null,
  isLoading: false,
  error: null,
  isConnected: false,
  streamStatus: 'idle',
  essayStats: { data: null, fetchedAt: null, ttl: 5 * MINUTE },
  resources: { data: null, fetchedAt: null, ttl: 10 * MINUTE },
};

/** The numbers that the backpack shows, as they are at this moment. */
export const useBackpackDataStore = create<BackpackData & BackpackActions>()((set) => ({
  ...atFirst,
  // Replaces the counts as a whole and clears whatever an earlier failure left, so one delivery is
  // enough to recover.
  updateCounts: (counts) =>
    set({
      counts,
      lastUpdated: new Date(),
      isLoading: false,
      error: null,
      isConnected: true,
      streamStatus: 'connected',
    }),
  // Switching it on also sets the status to 'connecting'. Switching it off leaves the status
  // alone, so that a 'connected' or 'error' isn't overwritten. The old counts stay readable
  // meanwhile.
  setLoading: (isLoading) => set(isLoading ? { isLoading, streamStatus: 'connecting' } : { isLoading }),
  // Null clears the message, but it also disconnects: the status is then 'idle' until the next
  // `updateCounts`.
  setError: (error) => set({ error, isLoading: false, isConnected: false, streamStatus: error ? 'error' : 'idle' }),
  setStreamStatus: (streamStatus) => set({ streamStatus }),
  // Spreading the old entry keeps its `ttl`. Nothing expires here: the data stays, however old,
  // until it is replaced or reset.
  updateEssayStats: (data) => set(({ essayStats }) => ({ essayStats: { ...essayStats, data, fetchedAt: Date.now() } })),
  updateResources: (data) => set(({ resources }) => ({ resources: { ...resources, data, fetchedAt: Date.now() } })),
  // `set` merges, so the data goes back to the start while the actions remain.
  reset: () => set(atFirst),
}));
resettableStores.register(useBackpackDataStore);

/** The feed takes that many super likes. */
export const SUPERLIKES_LIMIT = 5;

/**
 * zustand compares the selected value by identity: an equal number draws nothing again, but a new
 * array or object does, even with the same content.
 */
const useCount = <Key extends keyof BackpackCounts>(key: Key): BackpackCounts[Key] =>
  useBackpackDataStore(({ counts }) => counts[key]);

/** Until then every count is 0, and an empty list says nothing. */
export const useIsBackpackCounted = () => useBackpackDataStore(({ lastUpdated }) => lastUpdated !== null);

/** A count as it may be shown: none before the student's rows were counted. */
export const useOnceCounted = (count: number) => (useIsBackpackCounted() ? count : undefined);

export const useBackpackCounts = () => useBackpackDataStore(({ counts }) => counts);
export const useBackpackPrompts = () => useCount('prompts');
export const useBackpackSchools = () => useCount('schools');
export const useBackpackSchoolsOnly = () => useCount('schoolsOnly');
export const useBackpackTasks = () => useCount('tasks');
export const useBackpackChecklists = () => useCount('checklists');
export const useBackpackEssays = () => useCount('essays');
export const useBackpackInterests = () => useCount('interests');
export const useBackpackCareerPaths = () => useCount('careerPaths');
export const useBackpackSuperlikes = () => useCount('superlikes');
export const useBackpackRecs = () => useCount('recs');
export const useBackpackSuperlikesLimitReached = () => useCount('superlikes') >= SUPERLIKES_LIMIT;
export const useBackpackLatestSavedSchool = () => useCount('latestSavedSchool');
export const useBackpackTaskSummary = () => useCount('taskSummary');
export const useBackpackUpcomingTasks = () => useCount('upcomingTasks');

/**
 * The selector builds a new object at each call, which would never equal the last one.
 * `useShallow` compares the fields instead.
 */
export const useBackpackStatus = () =>
  useBackpackDataStore(
    useShallow(({ isLoading, error, isConnected, streamStatus, lastUpdated }) => ({
      isLoading,
      error,
      isConnected,
      streamStatus,
      lastUpdated,
    })),
  );
export const useBackpackDebug = () =>
  useBackpackDataStore(
    useShallow(({ counts, streamStatus, lastUpdated, error }) => ({
      counts,
      status: streamStatus,
      lastUpdated,
      error,
    })),
  );
