import { type Href, router } from 'expo-router';
import { useMemo } from 'react';
import { useSchoolData } from '@/school/profile/SchoolContext';

/** Where the form goes on. Whole addresses: from the form's first page a relative one leads to the school's pages. */
export function useFastTrackPages() {
  const { schoolId } = useSchoolData({ schoolDataGuaranteed: true });
  return useMemo(() => {
    const school = `/school/${schoolId}` as const;
    // without a step: the form's first page
    const page = (step: string): Href => `${school}/fast-tracked-form${step && `/${step}`}`;
    return {
      /** A second press while the page opens doesn't open it again. */
      open: (step: string) => router.navigate(page(step)),
      replace: (step: string) => router.replace(page(step)),
      /** Back to the school's page, which is there only once then. */
      finish: () => router.dismissTo(school),
    };
  }, [schoolId]);
}
