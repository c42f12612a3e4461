/*
 * Puts the rating form for the open school into a toolbar box that shows while the store names
 * "rate". The hook holds the chosen rating and saves it, and it is given the store's `closeModal`
 * as its callback. The form displays the rating and passes changes back through `setRating`.
 */
import { ScrollView } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { useSchoolDetailsStore } from '@/school/cards/toolbar/useSchoolDetailsStore';
import { RatingForm } from '../rating/RatingForm';
import { ResourcesPrompt } from '../rating/ResourcesPrompt';
import { useRateOpenSchool } from '../rating/useRateOpenSchool';
import { SchoolDetailsToolBarModal } from './SchoolDetailsToolBarModal';

/** The rating page in small, over the card screen. */
export function RateModal() {
  const closeModal = useSchoolDetailsStore((state) => state.closeModal);
  const { rating, setRating, isSaving, save } = useRateOpenSchool(closeModal);
  // The button is compared against undefined and not tested for truth, because 0 is a number that
  // can be saved like the others. It is also disabled during a save, so a second press can't start
  // another.
  return (
    <SchoolDetailsToolBarModal name="rate" aria-label="Rate this school">
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <RatingForm
          kind="school"
          subtitle="Rate this school to be able to sort and filter by rating."
          rating={rating}
          setRating={setRating}
        >
          <NovariButton
            type="secondary"
            size="sm"
            color="transparent"
            title="Update rating"
            disabled={isSaving || rating === undefined}
            onPress={save}
          />
          <ResourcesPrompt />
        </RatingForm>
      </ScrollView>
    </SchoolDetailsToolBarModal>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ content: { gap: spacing.sm } }));
