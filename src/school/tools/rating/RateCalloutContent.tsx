/*
 * Fills a callout in which a student rates the open school or takes it off their list. The parent
 * owns the rating, so the slider's choice travels up through `setRating` and comes back as a prop.
 * Saving turns that choice into stars; on success the local school data gets the new score, a
 * refresh starts and the callout closes after a short delay. Removal runs beside this with a
 * mutation of its own and needs two presses. Both parts watch `isVisible`, so that nothing from
 * one opening reaches into the next, even when the component stays mounted.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { ParticleBurst, type ParticleBurstHandle } from '@/design/decorations/ParticleBurst';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { haptics } from '@/platform/haptics';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useRemoveSavedSchoolMutation } from '@/services/schools/useRemoveSavedSchoolMutation';
import { ElementSmallBodyGrey } from '../ElementText';
import { RatingSlider } from '../RatingSlider';
import { getRatingLabel, toScore } from '../ratingScale';
import { useRateSchoolMutation } from '../useRateSchoolMutation';

/** So that the student sees what was saved (ms). */
const CLOSING_DELAY = 1500;
const { brand, neutrals } = lightTheme.colors;

type Props = {
  isVisible: boolean;
  /** From 0 */
  rating: number;
  /**
   * Takes the same count from 0 as `rating`; the conversion to stars happens only on saving.
   */
  setRating: (rating: number) => void;
  /**
   * Runs `CLOSING_DELAY` after a saved rating, but at once after a removal.
   */
  onClose: () => void;
};

export function RateCalloutContent({ isVisible, rating, setRating, onClose }: Props) {
  const { schoolData, refreshSchoolData, updateLocalSchoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const burst = useRef<ParticleBurstHandle>(null);
  // A ref, because `save` and the effect's cleanup must reach the same timer and setting it needs
  // no new render.
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The cleanup runs when `isVisible` turns false and on unmount. If a student saves, closes by
  // hand after 500 ms and reopens at 1000 ms, the old timer would otherwise shut the new opening
  // at 1500 ms.
  useEffect(() => {
    if (!isVisible) return;
    // the next opening must not be closed by this one
    return () => clearTimeout(closing.current);
  }, [isVisible]);

  const entityId = String(schoolData.INUN_ID);
  const rate = useRateSchoolMutation({
    onSuccess: (_id, { stars }) => {
      haptics.success();
      Toast.show({ type: 'success', text1: 'Rating saved!', text2: getRatingLabel(stars - 1) });
      // The score goes into the local data first, so that it needn't wait for the refresh, which
      // is started but not awaited.
      updateLocalSchoolData({ score: stars });
      void refreshSchoolData();
    },
    onError: () =>
      Toast.show({ type: 'error', text1: 'Your rating could not be saved', text2: 'Please try again in a moment.' }),
  });

  const save = () => {
    // The burst answers the press itself and doesn't wait for the outcome.
    burst.current?.start();
    rate.mutate(
      { entityId, stars: toScore(rating) },
      {
        // React Query runs this after the hook's own `onSuccess`, and only while the component is
        // still mounted, so the toast doesn't depend on the closing step.
        onSuccess: () => {
          // A second save while the callout is still open restarts the delay; without this, the
          // first timer would close it too early.
          clearTimeout(closing.current);
          closing.current = setTimeout(onClose, CLOSING_DELAY);
        },
      },
    );
  };

  return (
    <>
      <View>
        <NovariText role="heading" type="body" size="lg" weight="bold">
          How likely are you to apply?
        </NovariText>
        <ElementSmallBodyGrey>Rate this school to be able to sort and filter by rating.</ElementSmallBodyGrey>
      </View>
      <View style={styles.slider}>
        <RatingSlider rating={rating} setRating={setRating} />
      </View>
      <ParticleBurst ref={burst} color={brand.boldPurple} maxDistance={5} style={styles.label}>
        <NovariText type="body" size="md" weight="bold" style={styles.labelText}>
          {getRatingLabel(rating)}
        </NovariText>
      </ParticleBurst>
      <NovariButton
        type="secondary"
        color="transparent"
        size="sm"
        title={rate.isPending ? 'saving...' : 'save rating'}
        disabled={rate.isPending}
        containerStyle={(pressed) => [styles.save, pressed && styles.savePressed]}
        onPress={save}
      />
      <View style={styles.divider} />
      <RemoveFromList isVisible={isVisible} onClose={onClose} />
    </>
  );
}

/** Asks again before it does it. */
function RemoveFromList({ isVisible, onClose }: Pick<Props, 'isVisible' | 'onClose'>) {
  const { schoolData, refreshSchoolData, updateLocalSchoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const [isConfirming, setIsConfirming] = useState(false);
  // Only a visible render registers the cleanup, which puts the question back to its first step
  // when the callout closes. The next opening thus never starts at "Are you sure?".
  useEffect(() => {
    if (isVisible) return () => setIsConfirming(false);
  }, [isVisible]);

  const remove = useRemoveSavedSchoolMutation({
    onSuccess: () => {
      Toast.show({
        type: 'success',
        text1: schoolData.NAME ?? 'The school',
        text2: 'has been removed from your favorites',
      });
      // Marks the school as deleted locally, ahead of the refresh, in the same order as a saved
      // rating.
      updateLocalSchoolData({ deleted: true });
      void refreshSchoolData();
    },
    onError: () =>
      Toast.show({
        type: 'error',
        text1: schoolData.NAME ?? 'The school',
        text2: 'could not be removed from your list.',
      }),
  });
  const confirmRemoval = () => {
    // The first press only changes the texts and shows "Cancel"; the second one, on the same
    // button, removes the school.
    if (!isConfirming) return setIsConfirming(true);
    remove.mutate(String(schoolData.INUN_ID), { onSuccess: onClose });
  };

  return (
    <>
      <View style={styles.question}>
        <ElementSmallBodyGrey>
          {isConfirming ? 'Are you sure?' : 'No longer interested in this school?'}
        </ElementSmallBodyGrey>
        {isConfirming && (
          <Pressable role="button" hitSlop={12} onPress={() => setIsConfirming(false)}>
            <NovariText type="body" size="sm" weight="medium" color={brand.boldPurple}>
              Cancel
            </NovariText>
          </Pressable>
        )}
      </View>
      <Pressable role="button" disabled={remove.isPending} hitSlop={4} onPress={confirmRemoval} style={styles.remove}>
        <IconIndex.DeleteOutline width={20} height={20} color={neutrals[600]} />
        <ElementSmallBodyGrey style={styles.removeText}>
          {isConfirming ? `Yes, remove ${schoolData.NAME} from my list` : 'Remove from my list'}
        </ElementSmallBodyGrey>
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  slider: { height: 100, justifyContent: 'flex-end', paddingBottom: spacing.sm },
  label: { alignSelf: 'center' },
  labelText: { textAlign: 'center' },
  save: { alignSelf: 'center', borderWidth: 1, borderColor: colors.brand.darkPurple },
  savePressed: { borderColor: 'transparent' },
  divider: { height: 1, backgroundColor: colors.neutrals[200] },
  question: { flexDirection: 'row', justifyContent: 'center', gap: spacing.xs },
  remove: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
    paddingVertical: spacing.xs,
  },
  removeText: { flexShrink: 1 },
}));
