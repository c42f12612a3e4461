import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export const STRIP_HEIGHT = 78;
/** The Hide/Show row above the thumbnails, and the counter below them. */
export const ROW_HEIGHT = 24;
export const HEADER_HEIGHT = 55;
export const TAB_BAR_HEIGHT = 36;

/** How much of a page the gallery's lower part covers beside its strip of thumbnails. */
export const useFooterRoom = (): number => 2 * ROW_HEIGHT + useSafeAreaInsets().bottom;

/** Keeps a page's content clear of the gallery's lower part, as its strip of thumbnails opens and closes. */
export function useClearOfThumbnails(thumbnailStripHeight: SharedValue<number>, distance = 0) {
  const room = useFooterRoom() + distance;
  return useAnimatedStyle(() => ({ flex: 1, marginBottom: room + thumbnailStripHeight.value }));
}
