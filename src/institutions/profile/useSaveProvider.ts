import { useRef } from 'react';
import Toast from 'react-native-toast-message';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useSaveSchoolMutation } from '@/services/schools/useSaveSchoolMutation';
import { useSchoolSavedStatus } from '@/services/schools/useSchoolSavedStatus';
import { useEmergingPathwayData } from '../EmergingPathwayContext';

/** Whether the open provider is on the student's list, and how to put it there. It counts, and says so, once written. */
export function useSaveProvider() {
  const { provider_id, name } = useEmergingPathwayData().emergingPathway;
  const { globalProgressService } = useNovariPowerSync();
  const { isSaved, isLoading, refreshStatus } = useSchoolSavedStatus(provider_id);

  // a second quick press comes before the bookmark has changed
  const isAsked = useRef(false);
  const { mutate, isPending, isSuccess } = useSaveSchoolMutation({
    onSuccess: () => {
      refreshStatus();
      void globalProgressService.incrementProgressValue('schools_saved', 1);
      Toast.show({ type: 'success', text1: name, text2: 'has been added to your favorites' });
    },
    onError: () => {
      isAsked.current = false;
      Toast.show({ type: 'error', text1: name, text2: 'could not be saved. Please try again.' });
    },
  });

  return {
    isLoading: isLoading && !isSuccess,
    isSaved: isSaved || isPending || isSuccess,
    save: () => {
      if (!provider_id || isAsked.current) return;
      isAsked.current = true;
      mutate({ entityIds: [provider_id], source: 'EMERGING_PATHWAY_DETAILS' });
    },
  };
}
