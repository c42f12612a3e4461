/*
 * Holds the rating of the open school until it is saved. A fresh choice takes precedence over the
 * stored score, and saving sends it as stars. Success shows a toast, updates the local data,
 * starts a refresh and reports the event before `onSaved` runs.
 */
import { useState } from 'react';
import Toast from 'react-native-toast-message';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useSaveOpenSchool } from '@/school/profile/useSaveOpenSchool';
import { getRatingLabel, toRating, toScore } from '../ratingScale';
import { useRateSchoolMutation } from '../useRateSchoolMutation';
import { showRatingFailure } from './showRatingFailure';

/** The student's rating of the open school. `onSaved` runs once it is written. */
export function useRateOpenSchool(onSaved: () => void) {
  const { schoolData, updateLocalSchoolData, refreshSchoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const { INUN_ID, NAME, saved } = schoolData;
  const { isListKnown } = useSaveOpenSchool();
  const [chosen, setRating] = useState<number>();
  // `??` keeps a chosen 0, the lowest step, which `||` would replace with the stored rating. A
  // stored score of 4 gives 3; no score gives `undefined`.
  const rating = chosen ?? toRating(schoolData.score);

  const { mutate, isPending } = useRateSchoolMutation({
    onSuccess: (_id, { stars }) => {
      Toast.show({
        type: 'success',
        text1: `Your rating for ${NAME} is set to: `,
        text2: getRatingLabel(stars - 1),
      });
      updateLocalSchoolData({ score: stars });
      void refreshSchoolData();
      // The event gets the count from 0, unlike the stored score.
      BrazeCustomEvents.schoolRanked(INUN_ID, stars - 1);
    },
    onError: () => showRatingFailure(NAME, saved),
  });

  const save = () => {
    // The button stays pressable without a rating, so the check is needed here.
    if (rating === undefined) return;
    mutate({ entityId: String(INUN_ID), stars: toScore(rating) }, { onSuccess: onSaved });
  };
  // a rating belongs to the list, which may still be on its way
  return { rating, setRating, isSaving: isPending || !isListKnown, save };
}
