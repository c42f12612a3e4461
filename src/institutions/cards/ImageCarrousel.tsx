import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { ImageCarousel } from '@/design/carousel/ImageCarousel';
import { useCloudinaryImage } from '@/design/images/useCloudinaryImage';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
import { providerPictures } from './providerPictures';

/** More dots don't fit on a small phone; the gallery has all pictures. */
const MOST = 12;

/** The provider's pictures across the screen, moving on by themselves. */
export function EmergingPathwayImageCarrousel() {
  const { emergingPathway } = useEmergingPathwayData();
  const { width, height } = useWindowDimensions();
  const pictures = useCloudinaryImage(
    useMemo(() => providerPictures(emergingPathway).slice(0, MOST), [emergingPathway]),
  );
  return (
    <ImageCarousel sources={pictures.map((url) => ({ url }))} autoScrollCarousel width={width} height={height / 2} />
  );
}
