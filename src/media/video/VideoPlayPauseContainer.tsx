import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import type { VideoPlayer } from '@/platform/VideoPlayer.types';
import { playOrPause } from './playOrPause';
import { useIsPlaying } from './useIsPlaying';

/** How long the button stays after a tap (ms). */
const SHOWN_FOR = 2000;

type Props = {
  player: VideoPlayer;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Gets what a press on the button asked for. */
  onPlaybackChanged?: (isPlaying: boolean) => void;
  onTap?: () => void;
};

/** A surface over a video: a tap shows its play button for a moment, and while it is paused the button stays. */
export function VideoPlayPauseContainer({ player, children, style, onPlaybackChanged, onTap }: Props) {
  const isPlaying = useIsPlaying(player);
  const [isTapped, setIsTapped] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const tap = () => {
    setIsTapped(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsTapped(false), SHOWN_FOR);
    onTap?.();
  };

  const press = () => {
    const willPlay = playOrPause(player);
    onPlaybackChanged?.(willPlay);
  };

  const Icon = isPlaying ? IconIndex.PauseOutline : IconIndex.PlayOutline;
  return (
    // for a screen reader there is only the button, which is always there
    <Pressable accessible={false} tabIndex={-1} onPress={tap} style={[styles.area, style]}>
      <Animated.View style={[buttonPlace, cssTransition('opacity', { opacity: !isPlaying || isTapped ? 1 : 0 }, FADE)]}>
        <Pressable
          role="button"
          aria-label={isPlaying ? 'Pause video' : 'Play video'}
          onPress={press}
          style={styles.button}
        >
          <Icon color={lightTheme.colors.brand.white} width={32} height={32} />
        </Pressable>
      </Animated.View>
      {children}
    </Pressable>
  );
}

const FADE = { duration: 500 };
const buttonPlace = plainStyle({ position: 'absolute', bottom: '50%', left: 0, right: 0, alignItems: 'center' });

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  area: { ...StyleSheet.absoluteFill, paddingTop: spacing.sm, gap: spacing.xs, cursor: 'auto' },
  button: {
    padding: spacing.md,
    borderRadius: radius.full,
    // seen on white pictures too
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
    borderWidth: 1,
    borderColor: `${colors.brand.white}40`,
  },
}));
