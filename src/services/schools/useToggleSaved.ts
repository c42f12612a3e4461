import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { crashReporting } from '@/platform/crashReporting';
import { useRemoveSavedSchoolMutation } from './useRemoveSavedSchoolMutation';
import { useSaveSchoolMutation } from './useSaveSchoolMutation';
import { useSchoolSavedStatus } from './useSchoolSavedStatus';

type Options = {
  /** Where the student has found it. */
  source: string;
  onChanged?: () => void;
};

/** The save button of a card: what it shows, and what a press does. */
export function useToggleSaved(entityId: string, { source, onChanged }: Options) {
  const { isSaved, isLoading, refreshStatus } = useSchoolSavedStatus(entityId);
  const save = useSaveSchoolMutation();
  const remove = useRemoveSavedSchoolMutation();

  // the page behind the card has a save button too; asking once more, when the student comes back, doesn't grey this one
  const [isKnown, setKnown] = useState(false);
  if (!isLoading && !isKnown) setKnown(true);
  useFocusEffect(
    useCallback(() => {
      const question = refreshStatus();
      return () => question.abort();
    }, [refreshStatus]),
  );

  const toggle = async () => {
    try {
      if (isSaved) await remove.mutateAsync(entityId);
      else await save.mutateAsync({ entityIds: [entityId], source });
      refreshStatus();
      onChanged?.();
    } catch (error) {
      console.error(`there was a problem updating the saved status of ${entityId}`, error);
      crashReporting.captureException(error);
    }
  };
  return { isSaved, toggle, isBusy: !isKnown || save.isPending || remove.isPending };
}
