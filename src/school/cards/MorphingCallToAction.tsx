/*
 * Keeps one pressable mounted and animates it between a pill lifted into the card's header and a
 * full-width banner. `isExpanded` picks the target of each property, and `timePart` turns the
 * caller's config into three timings: for moving, for shaping and for the content. Each timing
 * stands after its `cssTransition` in the style array, so its duration, delay and easing win over
 * any that helper sets. `Arrow` shares the content timing and shrinks away as the description
 * unfolds.
 */
import { type DimensionValue, Pressable, View } from 'react-native';
import Animated, { type CSSTransitionTimingFunction } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex, type ThiingsKey } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { GradientView } from '@/design/surfaces/GradientView';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';

type MorphingTransition = {
  /** Milliseconds of the whole change. */
  duration: number;
  timing: CSSTransitionTimingFunction;
  /** Milliseconds until the button moves, takes its new shape and fills. */
  delays: { transform: number; layout: number; content: number };
};

/** One part takes a share of the whole time, after a delay of its own. */
const timePart = (
  { duration, timing, delays }: MorphingTransition,
  part: keyof MorphingTransition['delays'],
  share: number,
) => ({
  transitionDuration: share * duration,
  transitionDelay: delays[part],
  transitionTimingFunction: timing,
});

type Props = {
  title: string;
  /** Only on the open card. */
  description: string;
  /**
   * Drawn at 52 in the banner and at 37, the pill's full height, on the closed card.
   */
  picture: ThiingsKey;
  /** How far above its own place the pill of the closed card stands: in the row of the card's header. */
  lift: number;
  /** Of the banner. */
  height: number;
  isExpanded: boolean;
  /**
   * Fires in both states, since the pill and the banner are the same pressable.
   */
  onPress: () => void;
  /**
   * Read again on each render, so the caller can pass other delays for closing than for opening.
   */
  transitionConfig: MorphingTransition;
};

const { brand } = lightTheme.colors;
const { radius, spacing } = lightTheme;
const PILL_WIDTH = 220;
/**
 * Also part of the closed margin, which cancels this height plus one `spacing.md`; a change here
 * moves what follows the pill too.
 */
const PILL_HEIGHT = 37;

/** A small pill in the header of a closed card that becomes a banner across the open one. */
export function MorphingCallToAction({
  title,
  description,
  picture,
  lift,
  height,
  isExpanded,
  onPress,
  transitionConfig,
}: Props) {
  // Shares scale the durations only; delays are used as given. With a `duration` of 1000 and a
  // `layout` delay of 200, shaping runs for 400 ms and ends 600 ms after the change.
  const moving = timePart(transitionConfig, 'transform', 0.4);
  const shaping = timePart(transitionConfig, 'layout', 0.4);
  const filling = timePart(transitionConfig, 'content', 0.3);
  // The outer view sets this outside its transition list, so it changes there at once, while the
  // clipped view inside animates to the same value.
  const width: DimensionValue = isExpanded ? '100%' : PILL_WIDTH;

  // Moving and shaping sit on nested views because `timePart` gives one duration and one delay for
  // a whole view: on a single view the later timing would replace the earlier.
  return (
    <Animated.View
      style={[
        { width },
        cssTransition(['transform', 'marginBottom'], {
          transform: [{ translateY: isExpanded ? 0 : -lift }],
          // the pill takes no room, and what follows moves up to the title
          marginBottom: isExpanded ? 0 : -PILL_HEIGHT - spacing.md,
        }),
        moving,
      ]}
    >
      <Pressable role="button" aria-label={title} onPress={onPress}>
        <Animated.View
          style={[
            clipped,
            cssTransition(['width', 'height', 'borderRadius'], {
              width,
              height: isExpanded ? height : PILL_HEIGHT,
              borderRadius: isExpanded ? radius.lg : 999,
            }),
            shaping,
          ]}
        >
          <GradientView colors={[brand.lightBlue, brand.cloud]} style={styles.gradient}>
            <Animated.View
              style={[row, cssTransition('paddingVertical', { paddingVertical: isExpanded ? spacing.xs : 0 }), filling]}
            >
              <View style={styles.text}>
                <NovariText
                  type="body"
                  size={isExpanded ? 'md' : 'sm'}
                  weight="bold"
                  numberOfLines={1}
                  adjustsFontSizeToFit
                  style={styles.title}
                >
                  {title}
                </NovariText>
                <Animated.View
                  aria-hidden={!isExpanded}
                  style={[
                    clipped,
                    cssTransition(['opacity', 'height', 'marginTop'], {
                      opacity: isExpanded ? 1 : 0,
                      height: isExpanded ? 'auto' : 0,
                      marginTop: isExpanded ? 4 : 0,
                    }),
                    filling,
                  ]}
                >
                  <NovariText type="body" size="sm" weight="regular" numberOfLines={3} style={styles.description}>
                    {description}
                  </NovariText>
                </Animated.View>
              </View>
              <Animated.View
                style={[
                  cssTransition(['width', 'height'], { width: isExpanded ? 52 : 37, height: isExpanded ? 52 : 37 }),
                  filling,
                ]}
              >
                <NovariImage source={ThiingsIndex[picture]} contentFit="contain" style={styles.picture} />
              </Animated.View>
              <Arrow isExpanded={isExpanded} filling={filling} />
            </Animated.View>
          </GradientView>
        </Animated.View>
      </Pressable>
    </Animated.View>
  );
}

/** Only on the pill. */
function Arrow({ isExpanded, filling }: { isExpanded: boolean; filling: ReturnType<typeof timePart> }) {
  // The closed disc, at 36, just fits the pill's height of 37. At 0 it gives its width back to the
  // text of the banner.
  const size = isExpanded ? 0 : 36;
  // The disc's size and the arrow's turn are animated, but the icon's own size and colour switch
  // at once.
  return (
    <Animated.View
      style={[
        disc,
        cssTransition(['width', 'height', 'opacity', 'shadowOpacity'], {
          width: size,
          height: size,
          opacity: isExpanded ? 0 : 0.4,
          shadowOpacity: isExpanded ? 0 : 0.4,
        }),
        filling,
      ]}
    >
      <Animated.View
        style={[cssTransition('transform', { transform: [{ rotate: isExpanded ? '-45deg' : '0deg' }] }), filling]}
      >
        <IconIndex.v2.ArrowRight
          width={isExpanded ? 0 : 20}
          height={isExpanded ? 0 : 20}
          color={isExpanded ? brand.lightPurple : brand.boldPurple}
        />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Without clipping, the description would still be drawn below the title at height 0, and the
 * content could show outside the shape while it changes.
 */
const clipped = plainStyle({ overflow: 'hidden' });
const row = plainStyle({ flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.sm });
/**
 * The negative margin cancels the row's right padding, so the disc reaches the end of the pill.
 */
const disc = plainStyle({
  ...shadowStyle,
  alignItems: 'center',
  justifyContent: 'center',
  marginRight: -spacing.sm,
  borderRadius: radius.full,
  backgroundColor: brand.white,
});

const styles = StyleSheet.create((theme) => ({
  gradient: { flex: 1, borderRadius: theme.radius.lg },
  text: { flex: 1 },
  title: { color: theme.colors.brand.boldPurple },
  description: { color: theme.colors.neutrals[400] },
  picture: { width: '100%', height: '100%' },
}));
