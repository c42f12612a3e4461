import { useContext, useMemo } from 'react';
import { EmergingPathwayContext } from '@/institutions/EmergingPathwayContext';
import { SchoolContext } from '@/school/profile/SchoolContext';
import { chooseGalleryData } from './chooseGalleryData';
import type { MediaGalleryData } from './MediaGalleryData';

/** The pictures, stories, videos and games of the school or provider around the caller. */
export function useMediaGalleryData(): MediaGalleryData {
  const school = useContext(SchoolContext);
  const provider = useContext(EmergingPathwayContext);
  return useMemo(() => chooseGalleryData(school, provider?.emergingPathway), [school, provider]);
}
