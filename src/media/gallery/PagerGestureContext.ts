import { createContext } from 'react';
import type { PanGesture } from 'react-native-gesture-handler';

/** The gesture that turns the gallery's pages: who holds a story still can also swipe it away. */
export const PagerGestureContext = createContext<PanGesture | undefined>(undefined);
