/*
 * Builds a list of pictures from a school's photos, or from a single photo repeated three times
 * while the explore tutorial is active.
 */
import { useMemo } from 'react';
import { campusPhotoUrl } from '@/core/settings/config';
import { useExploreTutorialStore } from '@/explore/tutorial/useExploreTutorialStore';
import { useSchoolImages } from '@/school/profile/blocks/useSchoolImages';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';

type Picture = { id: string; url: string };

/** The school's own photos: the first one at once, the others when they have loaded. */
export function useRecsCardPictures(school: SchoolRecord): Picture[] {
  const isPractice = useExploreTutorialStore(({ status }) => status === 'active');
  const photos = useSchoolImages(school);
  const practicePhoto = school.SCHOOL_IMAGE || campusPhotoUrl;

  // A real photo's url serves as its id; three copies of one url would share it, hence the endings
  // `_1` to `_3`. The list keeps its identity while its inputs do.
  return useMemo(
    () =>
      isPractice
        ? [1, 2, 3].map((number) => ({ id: `${practicePhoto}_${number}`, url: practicePhoto }))
        : photos.map((url) => ({ id: url, url })),
    [isPractice, practicePhoto, photos],
  );
}
