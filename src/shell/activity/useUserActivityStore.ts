import dayjs from 'dayjs';
import { create } from 'zustand';
import { createJSONStorage, persist } from 'zustand/middleware';
import { persistedStoreStorage } from '@/core/storage/persistedStoreStorage';
import { resettableStores } from '@/core/storage/resettableStores';
import { appInfo } from '@/platform/appInfo';

/** A hint that the feed gives once for each kind of prompt, such as "first_view" of a "video". */
type PromptTutorial = { action: string; promptType: string };

type Activity = {
  /** A date; its ISO text once it was read back from the device */
  lastVisit?: Date | string;
  /** The app's version for which the review question was shown last */
  lastAppReviewBuildVersionShown?: string;
  promptsTutorialViewed: PromptTutorial[];
  isFirstLaunch: boolean;
  myAppViewed?: number;
};

type Operations = {
  trackVisit: () => void;
  checkIfReEngagementIsRequired: () => boolean;
  markAsLaunched: () => void;
  markPromptTutorialViewed: (tutorial: PromptTutorial) => void;
  isPromptTutorialRequired: (tutorial: PromptTutorial) => boolean;
  markMyAppViewed: () => void;
  checkIfAppReviewModalHaveToBeShown: () => boolean;
  trackLastAppReviewBuildVersionShown: () => void;
};

const nativeVersion = () => appInfo.nativeVersion ?? undefined;

/** What the student has done with the app so far. */
export const useUserActivityStore = create<Activity & Operations>()(
  persist(
    (set, get) => ({
      promptsTutorialViewed: [],
      isFirstLaunch: true,

      trackVisit: () => set({ lastVisit: new Date() }),
      checkIfReEngagementIsRequired: () => {
        const { lastVisit } = get();
        return lastVisit !== undefined && dayjs().startOf('day').diff(dayjs(lastVisit).startOf('day'), 'day') >= 1;
      },
      markAsLaunched: () => set({ isFirstLaunch: false }),
      markPromptTutorialViewed: (tutorial) =>
        set(({ promptsTutorialViewed }) => ({ promptsTutorialViewed: [...promptsTutorialViewed, tutorial] })),
      isPromptTutorialRequired: ({ action, promptType }) =>
        !get().promptsTutorialViewed.some((seen) => seen.action === action && seen.promptType === promptType),
      markMyAppViewed: () => set({ myAppViewed: Date.now() }),
      checkIfAppReviewModalHaveToBeShown: () => {
        const { lastAppReviewBuildVersionShown: shown } = get();
        if (shown) return shown !== nativeVersion();
        set({ lastAppReviewBuildVersionShown: nativeVersion() });
        return true;
      },
      trackLastAppReviewBuildVersionShown: () => set({ lastAppReviewBuildVersionShown: nativeVersion() }),
    }),
    { name: 'user-activity-store', storage: createJSONStorage(() => persistedStoreStorage) },
  ),
);

resettableStores.register(useUserActivityStore);
