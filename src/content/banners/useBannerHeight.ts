import { useWindowDimensions } from 'react-native';
import { useStandardizedDimensions } from '@/design/theme/useStandardizedDimensions';

/** A banner on the designers' canvas. Its width is up to the screen. */
export const bannerDimensions = { width: 334, height: 126 };

/** It grows with the window, and with the system's text size. */
export function useBannerHeight(): number {
  const { height } = useStandardizedDimensions(bannerDimensions);
  return height * Math.max(1, useWindowDimensions().fontScale);
}
