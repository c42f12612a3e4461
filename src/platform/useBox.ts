/*
 * Passes on the layout that React Native measures, without a ref.
 */
import type { UseBox } from './useBox.types';

export const useBox: UseBox = (report) => ({ onLayout: ({ nativeEvent }) => report(nativeEvent.layout) });
