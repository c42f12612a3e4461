import { useEffect } from 'react';
import { useSettingsStore } from '@/core/storage/useSettingsStore';
import type { VideoPlayer } from '@/platform/VideoPlayer.types';

/** One setting for all films: what this one does is what the next one does. */
export function useFilmSound(player: VideoPlayer) {
  const audioMuted = useSettingsStore((settings) => settings.audioMuted);
  const toggleAudioMuted = useSettingsStore((settings) => settings.toggleAudioMuted);
  useEffect(() => {
    player.muted = audioMuted;
  }, [player, audioMuted]);
  return { audioMutedRef: { current: audioMuted }, toggleAudioMuted };
}
