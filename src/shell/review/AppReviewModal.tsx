import { type Ref, useImperativeHandle, useRef } from 'react';
import { createStore } from 'zustand';
import { resettableStores } from '@/core/storage/resettableStores';
import { isStoreReviewAvailable, requestStoreReview } from '@/platform/storeReview';
import { useUserActivityStore } from '../activity/useUserActivityStore';
import { NovariBottomSheetConfirm, type NovariBottomSheetConfirmHandle } from './NovariBottomSheetConfirm';

export type AppReviewModalHandle = {
  /** Asks once for each version of the app, however often it is called. */
  askForReview: () => void;
};

/** A question that the app asks by itself. While one is open no other opens over it, and the feed behind it waits. */
export const ownQuestion = createStore(() => ({ isOpen: false }));
// a sign-out takes an open question away without closing it
resettableStores.register(ownQuestion);

/** Asks whether the student enjoys the app; those who do are asked to say so in the store. */
export function AppReviewModal({ ref }: { ref?: Ref<AppReviewModalHandle> }) {
  const sheet = useRef<NovariBottomSheetConfirmHandle>(null);

  useImperativeHandle(ref, () => ({
    askForReview: () => {
      const { checkIfAppReviewModalHaveToBeShown, trackLastAppReviewBuildVersionShown } =
        useUserActivityStore.getState();
      if (!checkIfAppReviewModalHaveToBeShown()) return;
      trackLastAppReviewBuildVersionShown();
      ownQuestion.setState({ isOpen: true });
      sheet.current?.present({
        title: 'Novari',
        descriptionTitle: 'Are you enjoying Novari?',
        description: "We'd love to know what you think!",
        leftButtonProps: { type: 'secondary', color: 'gray', title: 'Not really', onPress: (close) => close() },
        rightButtonProps: {
          type: 'primary',
          title: "I'm loving it!",
          onPress: (close) => {
            close();
            void openStoreReview();
          },
        },
      });
    },
  }));

  return <NovariBottomSheetConfirm ref={sheet} onClose={() => ownQuestion.setState({ isOpen: false })} />;
}

async function openStoreReview(): Promise<void> {
  try {
    if (await isStoreReviewAvailable()) await requestStoreReview();
    else console.info('In-app reviews are not supported on this device.');
  } catch (error) {
    console.warn('[AppReview] the store could not be asked for a review:', error);
  }
}
