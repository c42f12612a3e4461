import { useIsFetching } from '@tanstack/react-query';
import Toast from 'react-native-toast-message';
import { useHasReadFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { isCurrentlySaved } from '@/services/schools/isCurrentlySaved';
import { useGetLocalSchoolByInunIdQuery } from '@/services/schools/useGetLocalSchoolByInunIdQuery';
import { useSaveSchoolMutation } from '@/services/schools/useSaveSchoolMutation';
import { useSchoolData } from './SchoolContext';

type SaveOpenSchool = {
  /** False on a new device, until the list and what the student has noted there have arrived. */
  isListKnown: boolean;
  isSaved: boolean;
  save: () => void;
  /** The same for what needs the school on the list: it resolves once it is there, and fails when it can't be. */
  saveFirst: () => Promise<void>;
};

/**
 * Whether the open school is on the student's list, and how to put it there. `isSaved` turns at the press; what tells of
 * a success waits for the write, and after a failure the school is not saved again.
 */
export function useSaveOpenSchool(): SaveOpenSchool {
  const { schoolId, schoolData, updateLocalSchoolData, refreshSchoolData } = useSchoolData({
    schoolDataGuaranteed: true,
  });
  const { globalProgressService } = useNovariPowerSync();
  const name = schoolData.NAME ?? 'This school';
  const isBeingRead = useIsFetching({ queryKey: useGetLocalSchoolByInunIdQuery.getKey(schoolId), exact: true }) > 0;
  const isListKnown = useHasReadFirstSync(isBeingRead);

  const { mutate, mutateAsync, isPending } = useSaveSchoolMutation({
    onSuccess: () => {
      updateLocalSchoolData({ saved: true });
      void refreshSchoolData();
      void globalProgressService.incrementProgressValue('schools_saved', 1);
      Toast.show({ type: 'success', text1: name, text2: 'has been added to your favorites' });
    },
    onError: () => Toast.show({ type: 'error', text1: name, text2: 'could not be saved. Please try again.' }),
  });

  const school = { entityIds: [String(schoolId)], source: 'SCHOOL_DETAILS' };
  return {
    isListKnown,
    isSaved: isPending || isCurrentlySaved(schoolData),
    save: () => mutate(school),
    saveFirst: () => mutateAsync(school),
  };
}
