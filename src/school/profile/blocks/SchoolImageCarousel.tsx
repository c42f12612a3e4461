/*
 * Hands the school's photos to a carousel as wide as the window and half as high.
 */
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { ImageCarousel } from '@/design/carousel/ImageCarousel';
import { useSchoolData } from '../SchoolContext';
import { useSchoolImages } from './useSchoolImages';

/** The school's photos across the screen, moving on by themselves. */
export function SchoolImageCarousel() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const { width, height } = useWindowDimensions();
  const images = useSchoolImages(schoolData, 5);
  // Made anew only when `images` changes, so a render for another reason, such as a turned phone,
  // passes the same sources on.
  const sources = useMemo(() => images.map((url) => ({ url })), [images]);
  return <ImageCarousel sources={sources} autoScrollCarousel width={width} height={height / 2} />;
}
