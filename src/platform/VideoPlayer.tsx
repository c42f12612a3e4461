/*
 * Puts the app's own player interface over expo-video. The hook wraps the SDK's player in an
 * object whose getters and setters go straight through to it, so no playback state is kept twice.
 * A map from wrapper to SDK player lets the view find what it must draw without the interface
 * exposing it.
 */
import * as Expo from 'expo-video';
import { type ComponentProps, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UseVideoPlayer, VideoPlayer, VideoViewProps } from './VideoPlayer.types';

/** The SDK's player behind each of ours: only the view needs it. */
type NativePlayer = ReturnType<typeof Expo.useVideoPlayer>;
/**
 * The keys are held weakly, so an entry doesn't keep a discarded wrapper alive.
 */
const nativePlayers = new WeakMap<VideoPlayer, NativePlayer>();

/**
 * `address` is kept for `play`, which needs it to load the video again after an error.
 */
function wrapPlayer(native: NativePlayer, address: string | null): VideoPlayer {
  const player: VideoPlayer = {
    get playing() {
      return native.playing;
    },
    get duration() {
      return native.duration;
    },
    get currentTime() {
      return native.currentTime;
    },
    set currentTime(seconds) {
      native.currentTime = seconds;
    },
    get muted() {
      return native.muted;
    },
    set muted(muted) {
      native.muted = muted;
    },
    get loop() {
      return native.loop;
    },
    set loop(loop) {
      native.loop = loop;
    },
    play: () => {
      // what failed without a network isn't loaded again by itself
      if (native.status === 'error') void native.replaceAsync(address);
      native.play();
    },
    pause: () => native.pause(),
    seekBy: (seconds) => native.seekBy(seconds),
    onPlayingChange: (callback) => {
      const subscription = native.addListener('playingChange', ({ isPlaying }) => callback(isPlaying));
      return () => subscription.remove();
    },
    onEnd: (callback) => {
      const subscription = native.addListener('playToEnd', callback);
      return () => subscription.remove();
    },
  };
  // Without this entry `VideoView` would find no SDK player and show an empty box.
  nativePlayers.set(player, native);
  return player;
}

export const useVideoPlayer: UseVideoPlayer = (wanted, setUp) => {
  // An empty string counts as no video, just like null and undefined.
  const address = wanted || null;
  const native = Expo.useVideoPlayer(address, (created) => {
    created.staysActiveInBackground = false;
    // `setUp` gets a wrapper of its own, not the object that the hook returns. Its settings still
    // hold, because both write to the same SDK player.
    setUp?.(wrapPlayer(created, address));
  });
  // Keeps the wrapper's identity between renders, so effects that depend on it don't run again
  // until the SDK player or the address changes.
  return useMemo(() => wrapPlayer(native, address), [native, address]);
};

export function VideoView({ player, fit = 'contain', nativeControls = false, style, ...props }: VideoViewProps) {
  const native = nativePlayers.get(player);
  return (
    <View {...props} style={[{ overflow: 'hidden' }, style]}>
      {native ? (
        <Expo.VideoView
          player={native as ComponentProps<typeof Expo.VideoView>['player']}
          contentFit={fit}
          nativeControls={nativeControls}
          // the default surface view ignores rounded corners and everything drawn below it
          surfaceType="textureView"
          allowsPictureInPicture={nativeControls}
          fullscreenOptions={{ enable: nativeControls }}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </View>
  );
}
