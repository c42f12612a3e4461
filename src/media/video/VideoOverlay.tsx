/*
 * Shows a mute button and the time that is left over a video. The two follow their sources in
 * different ways: the button reads a ref and redraws itself after a press, while the badge asks
 * the player four times a second. Neither keeps the sound setting or the position itself; the
 * badge holds only the text it shows.
 */
import { BlurView } from 'expo-blur';
import { useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { VideoPlayer } from '@/platform/VideoPlayer.types';
import { formatRemainingTime } from './videoRules';

type MuteProps = {
  /** True while there is no sound. */
  audioMutedRef: { readonly current: boolean };
  toggleAudioMuted: () => void;
};

/** Sound and remaining time, in the lower left corner of a video. */
export function VideoOverlay({ player, audioMutedRef, toggleAudioMuted }: MuteProps & { player: VideoPlayer }) {
  return (
    <View style={styles.overlay}>
      <MuteToggle audioMutedRef={audioMutedRef} toggleAudioMuted={toggleAudioMuted} />
      <DurationBadge player={player} />
    </View>
  );
}

function MuteToggle({ audioMutedRef, toggleAudioMuted }: MuteProps) {
  const [, redraw] = useState({});
  const isMuted = audioMutedRef.current;
  const Icon = isMuted ? IconIndex.v2.Mute : IconIndex.v2.UnMute;
  return (
    <Pressable
      role="button"
      aria-label={isMuted ? 'Turn sound on' : 'Turn sound off'}
      hitSlop={10}
      onPress={() => {
        toggleAudioMuted();
        // A change in a ref causes no redraw, so a new object is passed: React compares by
        // identity, and each `{}` counts as a change.
        redraw({});
      }}
      style={styles.control}
    >
      <Icon color={lightTheme.colors.brand.white} />
    </Pressable>
  );
}

function DurationBadge({ player }: { player: VideoPlayer }) {
  const [remaining, setRemaining] = useState(() => formatRemainingTime(player));
  useEffect(() => {
    // Four looks a second keep the text close to the film. With 83 seconds left it is `01:23`, and
    // a look that finds the same text again needs no redraw.
    const timer = setInterval(() => setRemaining(formatRemainingTime(player)), 250);
    return () => clearInterval(timer);
  }, [player]);

  return (
    <View style={styles.badge}>
      <BlurView tint="extraLight" intensity={75} style={StyleSheet.absoluteFill} />
      <NovariText type="label" aria-label={`${remaining} left`} style={styles.time}>
        {remaining}
      </NovariText>
    </View>
  );
}

/**
 * Digits of equal width keep the badge from changing its size as the time runs, and `overflow`
 * cuts the blur to the round corners.
 */
const styles = StyleSheet.create(({ colors, radius }) => ({
  overlay: {
    position: 'absolute',
    bottom: 16,
    left: 16,
    flexDirection: { xs: 'column', iPhone: 'row' },
    gap: { xs: 16, iPhone: 8 },
  },
  control: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.boldPurple,
  },
  badge: {
    height: 36,
    justifyContent: 'center',
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  time: {
    fontFamily: FontIndex.DMSans.Bold_700,
    fontSize: 12,
    fontVariant: ['tabular-nums'],
    color: colors.brand.solidBlack,
  },
}));
