/*
 * Decides whether the review question is due and passes a happy answer on to the store's review
 * dialog. askForReview, reached through the ref, consults the activity store, notes the version
 * there and fills the sheet. Only the right answer goes on to openStoreReview; the left one just
 * closes.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { isStoreReviewAvailable, requestStoreReview } from '@/platform/storeReview';
import { useUserActivityStore } from '../activity/useUserActivityStore';
import { NovariBottomSheetConfirm, type NovariBottomSheetConfirmHandle } from './NovariBottomSheetConfirm';

export type AppReviewModalHandle = {
  /** Asks once for each version of the app, however often it is called. */
  askForReview: () => void;
};

/** Asks whether the student enjoys the app; those who do are asked to say so in the store. */
export function AppReviewModal({ ref }: { ref?: Ref<AppReviewModalHandle> }) {
  const sheet = useRef<NovariBottomSheetConfirmHandle>(null);

  useImperativeHandle(ref, () => ({
    askForReview: () => {
      // getState reads the store at the moment of the call, so the component needn't subscribe to
      // it.
      const { checkIfAppReviewModalHaveToBeShown, trackLastAppReviewBuildVersionShown } =
        useUserActivityStore.getState();
      if (!checkIfAppReviewModalHaveToBeShown()) return;
      // Noted before the sheet opens: who closes it without an answer counts as asked too.
      trackLastAppReviewBuildVersionShown();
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
            // Nobody waits for this promise; openStoreReview catches its own errors, so it leaves
            // no unhandled rejection.
            void openStoreReview();
          },
        },
      });
    },
  }));

  return <NovariBottomSheetConfirm ref={sheet} />;
}

async function openStoreReview(): Promise<void> {
  try {
    if (await isStoreReviewAvailable()) await requestStoreReview();
    else console.info('In-app reviews are not supported on this device.');
  } catch (error) {
    console.warn('[AppReview] the store could not be asked for a review:', error);
  }
}
