import { useContext } from 'react';
import { useGetAdditionalData } from '@/core/cms/useGetAdditionalData';
import { SchoolContext } from '@/school/profile/SchoolContext';

/** Whether the open school's gallery couldn't be loaded: then there may be far more to see than what shows. */
export function useGalleryFailure() {
  const school = useContext(SchoolContext);
  const { isError, isFetching, refetch } = useGetAdditionalData(school?.schoolId ?? '', { enabled: Boolean(school) });
  return { hasFailed: isError && !school?.schoolCMSData, isTrying: isFetching, tryAgain: refetch };
}
