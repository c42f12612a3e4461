/*
 * Fills the page with a playing video and lays the texts, playback controls and reactions over it.
 * One player is shared by the view, the play and pause surface, the overlay and the reports, so
 * they all speak of the same playback. Playback and mute changes go out as actions, reactions as
 * intents. The layers are drawn in order: video and texts first, then the viewed overlay, then the
 * controls on top.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { SHEET_TOP_OFFSET } from '@/backpack/backpackConstants';
import { VideoOverlay } from '@/media/video/VideoOverlay';
import { VideoPlayPauseContainer } from '@/media/video/VideoPlayPauseContainer';
import { VideoView } from '@/platform/VideoPlayer';
import { cover } from '../../plainStyles';
import { BackgroundBlur } from '../base/backgrounds';
import { getCallToActionProps } from '../base/callToAction';
import { DoubleTapLike } from '../base/DoubleTapLike';
import { PromptHeader } from '../base/PromptBadges';
import { PromptSubTitle, PromptTitle } from '../base/PromptTexts';
import { PromptViewedOverlay } from '../base/PromptViewedOverlay';
import type { PromptAction, PromptCardProps } from '../PromptCardProps';
import { usePromptData } from '../PromptContext';
import { PromptReactions } from '../reactions/PromptReactions';
import { useReactionState } from '../useReactionState';
import { PlayInFront, usePromptVideoPlayer } from './usePromptVideoPlayer';

/** A film over the whole page. */
export function PromptVideo(props: PromptCardProps) {
  const { promptState, onActionCapture, onIntentCapture, onSuperlikeLimitReached } = props;
  const { prompt } = usePromptData();
  const { player, audioMutedRef, toggleAudioMuted } = usePromptVideoPlayer();
  const { top } = useSafeAreaInsets();
  // Likes by double tap carry no `actionTime` here; those by the button still do.
  const { like, reactionProps } = useReactionState(onIntentCapture, { isTimed: false });

  // Sends an action with a snapshot of the player, read at the moment of the call and not at the
  // last render.
  const report = (actionType: PromptAction['actionType'], action: string) => {
    const { currentTime, duration, muted, playing } = player;
    onActionCapture({
      promptId: prompt.prompt_id,
      user_prompt_uuid: prompt.user_prompt_uuid,
      actionType,
      promptState,
      userAction: { action, payload: { currentTime, duration, muted, playing, isFullScreen: true } },
    });
  };

  // The double tap area holds the video and the play and pause surface, but not the controls.
  // Those lie in a `box-none` layer, so a touch between them reaches the video below.
  return (
    <View style={styles.page}>
      <PlayInFront player={player} />
      <DoubleTapLike onLike={like} style={cover}>
        <VideoView player={player} fit="cover" style={cover} />
        <VideoPlayPauseContainer
          player={player}
          style={styles.surface(top)}
          onPlaybackChanged={(isPlaying) => report('video_play', isPlaying ? 'play' : 'pause')}
        >
          <PromptHeader />
          <BackgroundBlur>
            <PromptTitle />
            <PromptSubTitle />
          </BackgroundBlur>
        </VideoPlayPauseContainer>
      </DoubleTapLike>
      <PromptViewedOverlay />
      <View pointerEvents="box-none" style={styles.controls}>
        <VideoOverlay
          player={player}
          audioMutedRef={audioMutedRef}
          toggleAudioMuted={() => {
            // Reported before the toggle, so the name and the payload agree on the state being
            // left: a muted player reports 'unmute' together with `muted: true`.
            report('video_mute', player.muted ? 'unmute' : 'mute');
            toggleAudioMuted();
          }}
        />
        <PromptReactions
          promptState={promptState}
          onIntentCapture={onIntentCapture}
          onSuperlikeLimitReached={onSuperlikeLimitReached}
          {...reactionProps}
          {...getCallToActionProps(prompt)}
        />
      </View>
    </View>
  );
}

/**
 * In `controls` the later `bottom` overrides the one from `cover`. The reactions are placed
 * against this layer's edge and move with it.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.black },
  // above the backpack's handle
  controls: { ...cover, bottom: -SHEET_TOP_OFFSET },
  // A function because the safe area is known only at render. With an inset of 47 and a spacing of
  // 12 the top padding is 59, which keeps the header below the status bar while the video runs
  // behind it.
  surface: (top: number) => ({ padding: spacing.sm, paddingTop: top + spacing.sm }),
}));
