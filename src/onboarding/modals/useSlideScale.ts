import { useWindowDimensions } from 'react-native';

/** Up to this height of the window the pictures give way to the words. */
const TALL_ENOUGH = 740;

/** The size of a page's picture, as a share of its own. */
export const useSlideScale = () => Math.max(0.5, Math.min(1, 1 - (TALL_ENOUGH - useWindowDimensions().height) / 360));
