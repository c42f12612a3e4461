/*
 * Covers the screen with a tinted layer, either a gradient or an even dim with a hole around a
 * measured part. Above that tint lie invisible views that catch touches, then an optional button
 * over the hole, then the children with the text of the step. Measurements arrive in window
 * coordinates, so the layer also measures its own origin and hands it on when the hole is worked
 * out.
 */
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { StyleSheet } from 'react-native-unistyles';
import { GradientView } from '@/design/surfaces/GradientView';
import { getCutout, getDimmedPath, getFrame } from './cutout';
import type { TutorialMeasurements, TutorialRect } from './ExploreTutorialProvider';
import type { HighlightTarget } from './TUTORIAL_STEPS';

type Props = {
  visible: boolean;
  /**
   * 'none' chooses the gradient; a part that has no measurement yet gets the even dim without a
   * hole.
   */
  highlightTarget: HighlightTarget;
  measurements: TutorialMeasurements;
  /** How far the cut-out reaches beyond its target. */
  cutoutPadding?: number;
  /**
   * Rounds the hole and the button over it alike.
   */
  cutoutRadius?: number;
  /**
   * Left out, the hole is only to look at and no button is laid over it.
   */
  onCutoutPress?: () => void;
  /** What lies in the cut-out can be used. */
  isCutoutOpen?: boolean;
  children?: ReactNode;
};

/**
 * The first stop is the same violet at zero opacity, so the fade changes in strength and not in
 * hue.
 */
const DIM = ['rgba(91, 82, 245, 0)', '#5b52f5', '#5b52f5'];
const DIM_LOCATIONS = [0, 0.4, 1];
/** On a lower screen the texts reach further up; on others its top stays clear. */
const SMALL = 700;
/**
 * The gradient runs straight down. The second colour stop lies at 0.4 of the way to 0.87, so the
 * full tint is reached at about 0.35 of the height.
 */
const TOP = { x: 0.5, y: 0 };
const LOW = { x: 0.5, y: 0.87 };

/**
 * Turns the step's name for a part into the key under which that part reports its place. A new
 * highlight target needs an entry here as well.
 */
const targets = {
  'prompt-card': 'promptCard',
  'reaction-buttons': 'reactionButtons',
  'rec-card': 'recCard',
  'backpack-tab': 'backpackTab',
} as const;

/** Dims the screen but for the part that is being talked about, and takes the touches meant for what lies below. */
export function TutorialOverlay({
  visible,
  highlightTarget,
  measurements,
  cutoutPadding = 8,
  cutoutRadius = 16,
  onCutoutPress,
  isCutoutOpen = false,
  children,
}: Props) {
  // The hooks have to stay above the early return, or their number would change whenever the
  // overlay is shown or hidden.
  const screen = useWindowDimensions();
  const layer = useRef<ComponentRef<typeof View>>(null);
  // Zero until the first layout has been measured, and kept while the overlay is hidden.
  const [origin, setOrigin] = useState({ x: 0, y: 0 });
  if (!visible) return null;

  // Returning the old object for an unchanged origin spares a redraw after a layout that moved
  // nothing.
  const findOrigin = () =>
    layer.current?.measureInWindow((x, y) => setOrigin((old) => (old.x === x && old.y === y ? old : { x, y })));
  // Undefined carries through: without a target there is no hole, no button and no gap for
  // touches.
  const target = highlightTarget === 'none' ? undefined : measurements[targets[highlightTarget]];
  const cutout = target && getCutout(target, origin, cutoutPadding);

  // The order of the layers matters, as later ones lie on top: tint, touch catchers, button,
  // children. The tint takes no touches itself. The catchers learn of the hole only when
  // isCutoutOpen is set; otherwise the part is visible but can't be used directly.
  return (
    <Animated.View
      entering={FadeIn.duration(300)}
      exiting={FadeOut.duration(200)}
      pointerEvents="box-none"
      style={styles.overlay}
    >
      <View ref={layer} onLayout={findOrigin} pointerEvents="box-none" style={styles.layer}>
        {highlightTarget === 'none' ? (
          <GradientView
            colors={DIM}
            locations={DIM_LOCATIONS}
            start={TOP}
            end={LOW}
            pointerEvents="none"
            style={[styles.gradient, { top: screen.height < SMALL ? 0 : '30%' }]}
          />
        ) : (
          <View pointerEvents="none" style={styles.layer}>
            <Svg width={screen.width} height={screen.height} aria-hidden>
              <Path d={getDimmedPath(screen, cutout, cutoutRadius)} fill="rgba(91, 82, 245, 0.9)" fillRule="evenodd" />
            </Svg>
          </View>
        )}
        {getFrame(screen, isCutoutOpen ? cutout : undefined).map((rect) => (
          <TouchCatcher key={`${rect.x}-${rect.y}`} rect={rect} />
        ))}
        {cutout && onCutoutPress && (
          <Pressable
            role="button"
            aria-label="Try it"
            onPress={onCutoutPress}
            style={[place(cutout), { borderRadius: cutoutRadius }]}
          />
        )}
        <View pointerEvents="box-none" style={styles.layer}>
          {children}
        </View>
      </View>
    </Animated.View>
  );
}

/**
 * Shared by the catchers and the button, so that both take rectangles in the layer's own
 * coordinates.
 */
const place = ({ x, y, width, height }: TutorialRect) =>
  ({ position: 'absolute', left: x, top: y, width, height }) as const;

/** A gesture of the page below passes through a view without any colour. */
const TouchCatcher = ({ rect }: { rect: TutorialRect }) => (
  <View aria-hidden style={[place(rect), { backgroundColor: 'rgba(91, 82, 245, 0.01)' }]} />
);

/**
 * The high zIndex keeps the overlay above its siblings.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 1000 },
  layer: { ...StyleSheet.absoluteFill },
  gradient: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
