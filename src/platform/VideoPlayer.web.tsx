/*
 * Gives browsers the same hook and view on top of a player made elsewhere. The hook creates one
 * player per component and opens or closes addresses on it; each view hands its own div to the
 * player to be shown in.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { type BrowserVideoPlayer, createBrowserVideoPlayer } from './browserVideoPlayer.web';
import type { UseVideoPlayer, VideoViewProps } from './VideoPlayer.types';

export const useVideoPlayer: UseVideoPlayer = (address, setUp) => {
  const [player] = useState(() => {
    const created = createBrowserVideoPlayer();
    // Runs during the first render, so the settings are in place before the effect below opens an
    // address.
    setUp?.(created);
    return created;
  });
  useEffect(() => {
    player.open(address);
    return () => player.close();
  }, [player, address]);
  return player;
};

export function VideoView({ player, fit = 'contain', nativeControls = false, style, ...props }: VideoViewProps) {
  const box = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    if (box.current) return (player as BrowserVideoPlayer).show(box.current);
  }, [player]);

  useEffect(() => {
    // Layout effects run before this one, so a video element that `show` has put into the box can
    // be found here.
    const element = box.current?.querySelector('video');
    if (element) element.controls = nativeControls;
  }, [nativeControls]);

  return (
    <View {...props} style={[{ overflow: 'hidden' }, style]}>
      <div ref={box} style={{ position: 'absolute', inset: 0, objectFit: fit }} />
    </View>
  );
}
