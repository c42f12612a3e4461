/*
 * Puts the full-screen rating of the open school together: one hook holds the rating and the
 * saving, which the form in the page and the button in the footer share.
 */
import { useRouter } from 'expo-router';
import { ToolPage } from '../ToolPage';
import { RatingForm } from './RatingForm';
import { ResourcesPrompt } from './ResourcesPrompt';
import { UpdateRatingButton } from './UpdateRatingButton';
import { useRateOpenSchool } from './useRateOpenSchool';

export function SchoolRatingScreen() {
  const router = useRouter();
  // Going back is the hook's `onSaved`, so a failed save leaves the student here with their
  // choice.
  const { rating, setRating, isSaving, save } = useRateOpenSchool(() => router.back());
  return (
    <ToolPage
      title="Rate School"
      hasContactButton
      footer={<UpdateRatingButton rating={rating} isSaving={isSaving} onPress={save} />}
    >
      <RatingForm
        kind="school"
        subtitle="Rate this school to be able to sort and filter by rating."
        rating={rating}
        setRating={setRating}
      >
        <ResourcesPrompt />
      </RatingForm>
    </ToolPage>
  );
}
