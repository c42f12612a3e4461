/*
 * Shows Tiko's words in a bubble whose height follows the text. An invisible copy is laid out
 * first and reports its height; the bubble opens to that height, while the two visible layers fade
 * from the old words to the new. The layers are placed absolutely and add no height of their own,
 * so without the measured copy the bubble would stay closed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';
import { PageText } from '../PageText';
import { AVATAR_SIZE } from './TikoAvatar';

type Bubble = { title?: string; subtitle?: string };
type Props = { visible: boolean; config?: Bubble };

/**
 * Two triangles make the tip: the outer in the border's colour and the inner, drawn later, in the
 * card's white. What is left of the outer one looks like the border going on.
 */
const TIP = { outer: { width: 18, height: 9 }, inner: { width: 14, height: 8 } };
const { brand, neutrals } = lightTheme.colors;

/**
 * What Tiko says. Two layers take turns, so that the old words fade into the new ones, and an unseen copy of the new
 * words tells how high the bubble becomes.
 */
export function TikoBubble({ visible, config }: Props) {
  // Stays 0 until the first layout, and the bubble stays shut until then, even when visible is
  // already true.
  const [height, setHeight] = useState(0);
  const [{ layers, active }, setContent] = useState({ layers: [config, config], active: 0 });
  // Setting state while rendering makes React start over before anything is drawn, and the second
  // pass finds the config in place. Objects are compared by identity, so an equal but new config
  // would also start a fade.
  if (layers[active] !== config) {
    // The new words go into the hidden layer, and the old ones stay in theirs to fade out. From
    // [A, A] with 0 active, B gives [A, B] with 1 active, and C then gives [C, B] with 0 active.
    const next = 1 - active;
    setContent({ layers: next === 0 ? [config, layers[1]] : [layers[0], config], active: next });
  }
  const isShown = visible && height > 0;

  // For words 50 high the outer height is 9 for the tip, 50, 2 for the card's borders and 4 for
  // the gap, 65 in all. The words inside wait 150 ms when opening, so that there is room for them,
  // but leave at once when closing.
  return (
    <Animated.View
      style={cssTransition('height', { height: isShown ? TIP.outer.height + height + 2 + GAP : 0 }, words)}
    >
      <Animated.View
        aria-hidden={!isShown}
        style={cssTransition(
          ['opacity', 'transform'],
          { opacity: isShown ? 1 : 0, transform: [{ translateY: isShown ? 0 : -8 }] },
          { duration: 250, delay: isShown ? 150 : 0, easing: 'ease-out' },
        )}
      >
        <View style={[styles.tip, styles.outerTip]} />
        <View style={styles.card}>
          <Animated.View style={cssTransition('height', { height }, words)} aria-live="polite">
            {layers.map((layer, index) => (
              <Animated.View
                // biome-ignore lint/suspicious/noArrayIndexKey: there are always two, and a layer is its place
                key={index}
                aria-hidden={index !== active}
                style={[layerPlace, cssTransition('opacity', { opacity: index === active ? 1 : 0 }, words)]}
              >
                <Words bubble={layer} />
              </Animated.View>
            ))}
          </Animated.View>
        </View>
        <View style={[styles.tip, styles.innerTip]} />
      </Animated.View>
      <View
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        style={styles.measure}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <Words bubble={config} />
      </View>
    </Animated.View>
  );
}

/**
 * Used by the layers and the measured copy alike, so what is measured is what is shown. Without a
 * bubble it draws nothing, and the measured height falls to 0.
 */
function Words({ bubble }: { bubble?: Bubble }) {
  if (!bubble) return null;
  return (
    <View style={styles.words}>
      {bubble.title ? (
        <PageText type="body" size="xl" weight="bold" color={lightTheme.colors.black} role="heading">
          {bubble.title}
        </PageText>
      ) : null}
      {bubble.subtitle ? (
        <PageText type="body" size="sm" weight="regular" color={neutrals[600]}>
          {bubble.subtitle}
        </PageText>
      ) : null}
    </View>
  );
}

/** Under the bubble, before the question. */
const GAP = 4;

/** How one text gives way to the next. */
const words = { duration: 200, easing: 'ease-in-out' } as const;

const layerPlace = { position: 'absolute', top: 0, left: 0, right: 0 } as const;

/**
 * Views of no size with transparent side borders make the triangles. Both tips centre on 26, the
 * middle of the avatar: the outer starts at 17, the inner at 19. The inner one spans 2 to 10 and
 * so covers the card's top border, which lies from 9 to 10, and opens the bubble towards the tip.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  card: {
    marginTop: TIP.outer.height,
    borderWidth: 1,
    borderColor: neutrals[200],
    borderRadius: radius.mdlg,
    backgroundColor: brand.white,
    overflow: 'hidden',
  },
  words: { gap: spacing.xxs, paddingVertical: spacing.xs + 2, paddingHorizontal: spacing.sm },
  // the border belongs to the card's width
  measure: { position: 'absolute', top: TIP.outer.height, left: 1, right: 1, opacity: 0, pointerEvents: 'none' },
  tip: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  outerTip: {
    top: 0,
    left: AVATAR_SIZE / 2 - TIP.outer.width / 2,
    borderLeftWidth: TIP.outer.width / 2,
    borderRightWidth: TIP.outer.width / 2,
    borderBottomWidth: TIP.outer.height,
    borderBottomColor: neutrals[200],
  },
  innerTip: {
    top: TIP.outer.height - TIP.inner.height + 1,
    left: AVATAR_SIZE / 2 - TIP.inner.width / 2,
    borderLeftWidth: TIP.inner.width / 2,
    borderRightWidth: TIP.inner.width / 2,
    borderBottomWidth: TIP.inner.height,
    borderBottomColor: brand.white,
  },
}));
