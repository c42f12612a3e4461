import type { VideoPlayer } from '@/platform/VideoPlayer.types';

/** What a press on the play button does; a finished video starts again. True when it plays now. */
export function playOrPause(player: VideoPlayer): boolean {
  if (player.playing) {
    player.pause();
    return false;
  }
  // a player may stop a little before the last frame
  if (player.duration > 0 && player.currentTime >= player.duration - 0.1) player.currentTime = 0;
  player.play();
  return true;
}
