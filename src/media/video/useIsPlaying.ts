/*
 * Redraws a component when its player starts or stops; `useCallback` spares a new subscription at
 * each redraw.
 */
import { useCallback, useSyncExternalStore } from 'react';
import type { VideoPlayer } from '@/platform/VideoPlayer.types';

export function useIsPlaying(player: VideoPlayer): boolean {
  const subscribe = useCallback((notify: () => void) => player.onPlayingChange(notify), [player]);
  return useSyncExternalStore(subscribe, () => player.playing);
}
