/*
 * Holds whether the thumbnail strip is shown, together with an animated height that follows it.
 * Toggling by hand sets a flag in the UI store, after which autoHide does nothing until unmounting
 * resets that flag.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { useVideoThumbnailCacheStore } from '../thumbnails/useVideoThumbnailCacheStore';
import { STRIP_HEIGHT } from './galleryMeasures';
import { useMediaGalleryUIStore } from './useMediaGalleryUIStore';

const MOVE = { duration: 200 };

/** The strip of thumbnails gives way to stories and videos, until the student decides about it. */
export function useThumbnailStrip() {
  const [isShown, setIsShown] = useState(true);
  const height = useSharedValue(STRIP_HEIGHT);

  const latestIsShown = useRef(isShown);
  const show = useCallback(
    (shown: boolean) => {
      // Updated at once, not on the next render, so two quick toggles cancel out instead of both
      // reading the old state.
      latestIsShown.current = shown;
      setIsShown(shown);
      height.value = withTiming(shown ? STRIP_HEIGHT : 0, MOVE);
    },
    [height],
  );

  useEffect(
    () => () => {
      // Runs on unmount, so that the next visit begins with automatic hiding again.
      useVideoThumbnailCacheStore.getState().trim();
      useMediaGalleryUIStore.getState().reset();
    },
    [],
  );

  return {
    isShown,
    height,
    toggle: useCallback(() => {
      useMediaGalleryUIStore.getState().setHasUserToggledThumbnails(true);
      show(!latestIsShown.current);
    }, [show]),
    autoHide: useCallback(() => {
      if (!useMediaGalleryUIStore.getState().hasUserToggledThumbnails) show(false);
    }, [show]),
  };
}
