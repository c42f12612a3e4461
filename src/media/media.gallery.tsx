/*
 * Lays out a tab bar, the video controls and an animated button below each other with fixed
 * colours, so that they can be seen without a school. The chosen tab and the bar's visibility live
 * here and go down as props, with the setters as handlers. The default export pairs a title with
 * the component.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { AnimatedButton } from '@/institutions/AnimatedButton';
import { useVideoPlayer, VideoView } from '@/platform/VideoPlayer';
import { SlidingTabBar } from './gallery/SlidingTabBar';
import { tabsOf } from './galleryData/galleryPages';
import { VideoOverlay } from './video/VideoOverlay';
import { VideoPlayPauseContainer } from './video/VideoPlayPauseContainer';

const COLORS = { lighter: '#FDBA74', darker: '#312E81' };
/**
 * Without pages to derive it from, the stories tab is added by hand. concat makes a new array and
 * leaves the one from tabsOf as it was.
 */
const TABS = tabsOf([]).concat({ label: 'Stories', type: 'stories', kind: 'story' });

function Gallery() {
  const [tab, setTab] = useState(0);
  const [isVisible, setIsVisible] = useState(true);
  // With null the player has no source, so the controls lie over an empty player.
  const player = useVideoPlayer(null);
  const audioMutedRef = useRef(false);

  return (
    <View style={styles.list}>
      <View style={[styles.box, { backgroundColor: COLORS.darker }]}>
        <SlidingTabBar
          tabs={TABS}
          activeIndex={tab}
          onTabPress={setTab}
          isVisible={isVisible}
          onToggleVisibility={() => setIsVisible(!isVisible)}
          schoolColors={COLORS}
        />
      </View>
      <View style={[styles.box, styles.video]}>
        <VideoView player={player} style={StyleSheet.absoluteFill} />
        <VideoPlayPauseContainer player={player}>
          <VideoOverlay
            player={player}
            audioMutedRef={audioMutedRef}
            toggleAudioMuted={() => {
              // Writing to a ref renders nothing here, so any visible change after the press has
              // to come from the overlay itself.
              audioMutedRef.current = !audioMutedRef.current;
            }}
          />
        </VideoPlayPauseContainer>
      </View>
      <AnimatedButton
        delay={2000}
        displayText={
          <NovariText type="body" size="sm" weight="bold" numberOfLines={1}>
            More about location
          </NovariText>
        }
        icon={<IconIndex.FoldedMap width={20} height={20} />}
        containerStyle={button}
      />
    </View>
  );
}

/**
 * `as const` keeps 'row' and 'center' as literal types; as plain strings they wouldn't fit a
 * style.
 */
const button = { height: 36, flexDirection: 'row', alignItems: 'center', overflow: 'hidden' } as const;

const styles = StyleSheet.create(({ radius, spacing }) => ({
  list: { gap: spacing.md },
  box: { overflow: 'hidden', borderRadius: radius.mdlg, paddingVertical: spacing.xs },
  video: { height: 260, backgroundColor: '#444444' },
}));

export default { title: 'Media', Gallery };
