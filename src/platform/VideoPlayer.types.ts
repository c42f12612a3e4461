import type { ViewProps } from 'react-native';

/** Plays one video. Times are in seconds; `duration` is 0 until the video is known. */
export type VideoPlayer = {
  readonly playing: boolean;
  readonly duration: number;
  currentTime: number;
  muted: boolean;
  loop: boolean;
  play(): void;
  pause(): void;
  /** Forwards, or backwards with a negative number. */
  seekBy(seconds: number): void;
  onPlayingChange(callback: (isPlaying: boolean) => void): () => void;
  onEnd(callback: () => void): () => void;
};

/**
 * One player for as long as the component lives. `setUp` runs once, before anything plays. The player stops while the
 * app is in the background. Another address goes on in the same player.
 */
export type UseVideoPlayer = (address: string | null | undefined, setUp?: (player: VideoPlayer) => void) => VideoPlayer;

/**
 * Shows what a player plays. In a browser several views can show one player; on Android only the last one that was
 * mounted has a picture.
 */
export type VideoViewProps = Pick<ViewProps, 'style' | 'testID' | 'accessibilityLabel'> & {
  player: VideoPlayer;
  /** "contain" when absent */
  fit?: 'contain' | 'cover';
  /** The system's own controls over the video; absent: none. */
  nativeControls?: boolean;
};
