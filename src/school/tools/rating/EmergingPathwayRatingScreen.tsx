/*
 * Lets the student rate a programme provider with a slider. The outer component waits for a fresh
 * local read, then mounts the inner one, which holds the choice and saves it. A successful save
 * shows a toast, reports the rating and goes back; a failed one shows a message and keeps the page
 * open.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import Toast from 'react-native-toast-message';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { useEmergingPathwayData } from '@/institutions/EmergingPathwayContext';
import { useGetLocalInstitutionByIdQuery } from '@/institutions/useGetLocalInstitutionByIdQuery';
import type { SavedEntity } from '@/services/entities/SavedEntity';
import { getRatingLabel, toRating, toScore } from '../ratingScale';
import { ToolPage } from '../ToolPage';
import { useRateSchoolMutation } from '../useRateSchoolMutation';
import { RatingForm } from './RatingForm';
import { showRatingFailure } from './showRatingFailure';
import { UpdateRatingButton } from './UpdateRatingButton';

/** Where the slider stands for a provider that was never rated. */
const FIRST_RATING = 1;

export function EmergingPathwayRatingScreen() {
  const { provider_id } = useEmergingPathwayData().emergingPathway;
  // the stars may have been given a moment ago, on another page
  const { data: provider, isFetchedAfterMount } = useGetLocalInstitutionByIdQuery(
    { provider_id },
    { refetchOnMount: 'always' },
  );
  // Waits for the fetch of this mount and not just for data, because a cached score could be out
  // of date.
  if (!isFetchedAfterMount) return <LottieSpinner />;
  return <ProviderRating provider={provider} />;
}

function ProviderRating({ provider }: { provider: SavedEntity | null | undefined }) {
  const router = useRouter();
  const { provider_id, novari_short_name } = useEmergingPathwayData().emergingPathway;
  const [chosen, setRating] = useState<number>();
  // The student's own choice comes first, then the stored score, then the starting value. `??`
  // lets a chosen 0 stand, where `||` would skip it.
  const rating = chosen ?? toRating(provider?.score) ?? FIRST_RATING;

  const { mutate, isPending } = useRateSchoolMutation({
    // The label and the report count one lower than the saved stars: 3 stars are looked up and
    // reported as 2.
    onSuccess: (_id, { stars }) => {
      Toast.show({
        type: 'success',
        text1: `Your rating for ${novari_short_name} is set to: `,
        text2: getRatingLabel(stars - 1, 'institution'),
      });
      BrazeCustomEvents.schoolRanked(provider_id, stars - 1);
    },
    // The second argument is false both for an unknown provider and for one without `created_at`.
    onError: () => showRatingFailure(novari_short_name, Boolean(provider?.created_at)),
  });

  // What is saved is the rating on display, so pressing the button without moving the slider
  // stores the starting value of an unrated provider.
  return (
    <ToolPage
      title="Rate Institution"
      footer={
        <UpdateRatingButton
          rating={rating}
          isSaving={isPending}
          onPress={() => mutate({ entityId: provider_id, stars: toScore(rating) }, { onSuccess: () => router.back() })}
        />
      }
    >
      <RatingForm kind="institution" subtitle="Rate this institution based on" rating={rating} setRating={setRating} />
    </ToolPage>
  );
}
