/*
 * Keeps a single folded flag and derives the place and turn of each panel from it on every render.
 * `cssTransition` animates from the old style to the new one, so no animated value is held here.
 * Each panel lays its sample content over a paper drawn with Skia, and a layer above everything
 * takes the press that flips the flag.
 */
import { useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { withSkia } from '@/platform/skia';
import { SampleCard, type SamplePart } from './SampleCard';

const PanelPaper = withSkia(() => import('./PanelPaper'));

const CARD_HEIGHT = 360;
const panels: SamplePart[] = ['header', 'reasons', 'footer'];
const PANEL_HEIGHT = CARD_HEIGHT / panels.length;
/**
 * Where each panel's upper edge lies when folded: (360 - 120) / 2 = 120, which puts the header in
 * the middle of the card. Unfolded, the edges are at 0, 120 and 240.
 */
const FOLDED_TOP = (CARD_HEIGHT - PANEL_HEIGHT) / 2;

/** A trial: a card of three panels that folds by style transitions alone. */
export function CSSPaperFoldingPOC() {
  const [isFolded, setIsFolded] = useState(true);
  const { top, bottom } = useSafeAreaInsets();
  // The paper is a canvas and needs its width as a number, whereas the panel around it simply
  // stretches between `left` and `right`.
  const width = useWindowDimensions().width - 32;

  return (
    <View style={styles.page}>
      <View style={styles.card(bottom)}>
        {panels.map((part, index) => {
          const isFirst = index === 0;
          const offset = isFolded ? FOLDED_TOP : PANEL_HEIGHT * index;
          // The header never turns. The others flip about their upper edge until their back faces
          // the viewer, where `backfaceVisibility` hides them, so only the header is left to see.
          const turn = isFolded && !isFirst ? '-180deg' : '0deg';
          // The `zIndex` falls from 30 to 10, so an earlier panel covers a later one. `translateY`
          // has to stay ahead of `rotateX`: after a half turn the same shift would move the panel
          // up instead of down.
          return (
            <Animated.View
              key={part}
              style={[
                panel,
                { zIndex: (panels.length - index) * 10 },
                cssTransition('all', {
                  transformOrigin: isFirst ? 'center' : 'top',
                  transform: [{ translateY: offset }, { perspective: 100 }, { rotateX: turn }],
                }),
              ]}
            >
              <PanelPaper width={width} height={PANEL_HEIGHT} color={isFirst ? '#ffffff' : '#f8f8f8'} />
              <SampleCard part={part} />
            </Animated.View>
          );
        })}
      </View>
      <View style={styles.state(top)}>
        <NovariText type="label" size="md" weight="bold" color={lightTheme.colors.brand.white}>
          {isFolded ? 'FOLDED' : 'UNFOLDED'}
        </NovariText>
      </View>
      <Pressable
        role="button"
        aria-label={isFolded ? 'Unfold the card' : 'Fold the card'}
        style={styles.touchLayer}
        onPress={() => setIsFolded(!isFolded)}
      />
    </View>
  );
}

/**
 * There is no `top`, so the panels all start at the card's upper edge and `translateY` alone
 * places them.
 */
const panel = {
  position: 'absolute',
  left: 0,
  right: 0,
  height: PANEL_HEIGHT,
  justifyContent: 'center',
  padding: lightTheme.spacing.md,
  backfaceVisibility: 'hidden',
} as const;

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  page: { flex: 1, backgroundColor: '#ededed' },
  card: (bottomInset: number) => ({
    position: 'absolute',
    left: spacing.sm,
    right: spacing.sm,
    bottom: bottomInset + spacing.xl,
    height: CARD_HEIGHT,
    transform: [{ perspective: 900 }],
  }),
  state: (topInset: number) => ({
    position: 'absolute',
    top: topInset + spacing.sm,
    right: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderRadius: radius.full,
    backgroundColor: colors.brand.boldPurple,
  }),
  touchLayer: { ...StyleSheet.absoluteFill, zIndex: 100 },
}));
