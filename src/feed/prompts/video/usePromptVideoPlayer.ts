import { usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';
import { useSettingsStore } from '@/core/storage/useSettingsStore';
import { useVideoPlayer } from '@/platform/VideoPlayer';
import { getMediaAddress } from '../base/mediaPayload';
import { usePromptData } from '../PromptContext';

/** A card's film: it plays while the card is in front, and goes on where it was when the student comes back. */
export function usePromptVideoPlayer() {
  const { prompt, focused } = usePromptData();
  const isFeedOpen = usePathname() === '/explore/swipes';
  const audioMutedRef = useRef(useSettingsStore.getState().audioMuted);

  const player = useVideoPlayer(getMediaAddress(prompt), (created) => {
    created.loop = true;
    created.muted = audioMutedRef.current;
  });

  const isWanted = focused && isFeedOpen;
  useEffect(() => {
    // not in a clean-up: when the card goes, its player has gone before
    if (isWanted) player.play();
    else player.pause();
  }, [player, isWanted]);

  const toggleAudioMuted = () => {
    audioMutedRef.current = !audioMutedRef.current;
    player.muted = audioMutedRef.current;
    useSettingsStore.getState().toggleAudioMuted();
  };

  return { player, audioMutedRef, toggleAudioMuted };
}
