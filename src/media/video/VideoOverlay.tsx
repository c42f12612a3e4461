import { BlurView } from 'expo-blur';
import { useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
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

type FullScreenProps = { fullScreen?: boolean; onFullScreenPress?: () => void };

type Props = MuteProps & FullScreenProps & { player: VideoPlayer; fullScreenSupport?: boolean };

/** Sound and remaining time, in the lower left corner of a video. No video has a full screen of its own yet. */
export function VideoOverlay({ player, audioMutedRef, toggleAudioMuted }: Props) {
  return (
    <View style={styles.overlay}>
      <MuteToggle audioMutedRef={audioMutedRef} toggleAudioMuted={toggleAudioMuted} />
      <DurationBadge player={player} />
    </View>
  );
}

export function MuteToggle({ audioMutedRef, toggleAudioMuted }: MuteProps) {
  const [, redraw] = useState({});
  const isMuted = audioMutedRef.current;
  return (
    <ControlButton
      label={isMuted ? 'Turn sound on' : 'Turn sound off'}
      Icon={isMuted ? IconIndex.v2.Mute : IconIndex.v2.UnMute}
      onPress={() => {
        toggleAudioMuted();
        redraw({});
      }}
    />
  );
}

export function FullScreenToggle({ fullScreen = false, onFullScreenPress }: FullScreenProps) {
  return (
    <ControlButton
      label={fullScreen ? 'Leave full screen' : 'Full screen'}
      Icon={fullScreen ? IconIndex.Minimize : IconIndex.v2.Expand}
      iconSize={16}
      onPress={onFullScreenPress}
    />
  );
}

type ControlProps = { label: string; Icon: Icon; iconSize?: number; onPress?: () => void };

function ControlButton({ label, Icon, iconSize = 24, onPress }: ControlProps) {
  return (
    <Pressable role="button" aria-label={label} hitSlop={10} onPress={onPress} style={styles.control}>
      <Icon color={lightTheme.colors.brand.white} width={iconSize} height={iconSize} />
    </Pressable>
  );
}

export function DurationBadge({ player }: { player: VideoPlayer }) {
  const [remaining, setRemaining] = useState(() => formatRemainingTime(player));
  useEffect(() => {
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
