import { createContext } from 'react';
import type { PanGesture } from 'react-native-gesture-handler';

/** The gesture that turns the gallery's pages, for what else is done with a finger on them. */
export const PagerGestureContext = createContext<PanGesture | undefined>(undefined);
