/*
 * Carries an answer to a recommendation from the press to the stored result. `save` and `dismiss`
 * differ in their mutation and message but share `answer`, which fixes the order: listener first,
 * then the write, then progress and success. What follows in either runs only once the write has
 * succeeded.
 */
import { usePathname } from 'expo-router';
import { useContext } from 'react';
import { useCTikoService } from '@/assistant/useCTikoService';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { useDismissSchoolMutation } from '@/feed/recommendations/useDismissSchoolMutation';
import { haptics } from '@/platform/haptics';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useSaveSchoolMutation } from '@/services/schools/useSaveSchoolMutation';
import { NotificationContext } from '@/shell/badges/NotificationContext';

type Listeners = {
  /** At the press */
  onAnswer: (entityId: string) => void;
  onFailure: (entityId: string) => void;
  onSuccess: () => void;
};

/** Saves and dismisses recommendations, and tells the student once that is stored. Both reject when it wasn't. */
export function useAnswerRecs({ onAnswer, onFailure, onSuccess }: Listeners) {
  const path = usePathname();
  const { sendMessage } = useCTikoService();
  const { globalProgressService } = useNovariPowerSync();
  const { setSavedNotification } = useContext(NotificationContext);
  // The pending flag covers saves only; a dismissal leaves `isSaving` false.
  const { mutateAsync: saveSchool, isPending: isSaving } = useSaveSchoolMutation();
  const { mutateAsync: dismissSchool } = useDismissSchoolMutation();

  // Bound to the path of the screen that uses the hook, so a late message doesn't appear on
  // another one.
  const tell = (text: string) => sendMessage({ text, priority: 'immediate', timeout: 4000, showOnScreens: [path] });

  // each answer has its own end: the callbacks of a mutation would only follow the last one
  const answer = async ({ entityId }: RecsEntity, write: () => Promise<void>): Promise<void> => {
    // Before the write, so the card can go without waiting for it; `onFailure` undoes this with
    // the same id.
    onAnswer(entityId);
    try {
      await write();
    } catch (error) {
      console.error('[MatchesScreen] an answer was not stored', error);
      onFailure(entityId);
      // Thrown again so that `save` and `dismiss` stop before their message and analytics event.
      // Callers must catch it.
      throw error;
    }
    // Not awaited: the progress count doesn't hold up the answer.
    void globalProgressService.incrementProgressValue('recs_reactioned', 1);
    onSuccess();
  };

  const save = async (rec: RecsEntity) => {
    haptics.success();
    const { entityId, name } = rec;
    await answer(rec, () => saveSchool({ entityIds: [entityId], source: 'MATCHES' }));
    // Reached only after a stored save, so a failed one neither raises the badge nor counts as a
    // saved school.
    setSavedNotification(true);
    void globalProgressService.incrementProgressValue('schools_saved', 1);
    BrazeCustomEvents.institutionSaved(entityId);
    tell(`👍 School saved!\nWe added ${name} to your list`);
  };

  const dismiss = async (rec: RecsEntity) => {
    haptics.impact('soft');
    await answer(rec, () => dismissSchool([rec.entityId]));
    BrazeCustomEvents.matchDismissed(rec);
    tell(`${rec.short_name} has been removed from your recs!`);
  };

  return { save, dismiss, isSaving };
}
