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

  const { mutate, isPending, isSuccess } = useSaveSchoolMutation({
    onSuccess: () => {
      refreshStatus();
      void globalProgressService.incrementProgressValue('schools_saved', 1);
      Toast.show({ type: 'success', text1: name, text2: 'has been added to your favorites' });
    },
    onError: () => Toast.show({ type: 'error', text1: name, text2: 'could not be saved. Please try again.' }),
  });

  return {
    isLoading: isLoading && !isSuccess,
    isSaved: isSaved || isPending || isSuccess,
    save: () => {
      if (provider_id && !isSaved && !isPending && !isSuccess) {
        mutate({ entityIds: [provider_id], source: 'EMERGING_PATHWAY_DETAILS' });
      }
    },
  };
}
