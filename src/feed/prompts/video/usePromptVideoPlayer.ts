import { usePathname } from 'expo-router';
import { useEffect } from 'react';
import { useSettingsStore } from '@/core/storage/useSettingsStore';
import { useVideoStateStore } from '@/explore/useVideoStateStore';
import { useFilmSound } from '@/media/video/useFilmSound';
import { useVideoPlayer } from '@/platform/VideoPlayer';
import type { VideoPlayer } from '@/platform/VideoPlayer.types';
import { getMediaAddress } from '../base/mediaPayload';
import { usePromptData, usePromptVisit } from '../PromptContext';

export function usePromptVideoPlayer() {
  const { prompt } = usePromptData();
  const player = useVideoPlayer(getMediaAddress(prompt), (created) => {
    created.loop = true;
    created.muted = useSettingsStore.getState().audioMuted;
  });
  return { player, ...useFilmSound(player) };
}

/** Plays the film while its card is in front; back from another page it goes on where it was. */
export function PlayInFront({ player }: { player: VideoPlayer }) {
  const { focused } = usePromptVisit();
  const isFeedOpen = usePathname() === '/explore/swipes';

  const isWanted = focused && isFeedOpen;
  useEffect(() => {
    // not in a clean-up: when the card goes, its player has gone before
    if (isWanted) player.play();
    else player.pause();
  }, [player, isWanted]);

  useEffect(() => {
    if (!focused) return;
    // Tiko's band makes room; the next film takes over without a gap
    const { setVideoFocused } = useVideoStateStore.getState();
    setVideoFocused(true);
    return () => setVideoFocused(false);
  }, [focused]);

  return null;
}
