/*
 * A gallery page that shows NovariButton and its animated twin in their sizes, colours and
 * layouts. The buttons share one press handler, and the counter at the top makes it visible which
 * presses came through.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariAnimatedButton } from './NovariAnimatedButton';
import { NovariButton } from './NovariButton';

const { brand } = lightTheme.colors;
const { ArrowRight, Bookmark } = IconIndex.v2;
/**
 * The undefined entry shows a secondary button without a colour; as it can't serve as a React key
 * or a title, the list below falls back to 'none' and to no suffix.
 */
const COLORS = [undefined, 'gray', 'transparent', 'color', 'brand-gradient', 'blur', 'red'] as const;

function Gallery() {
  const [presses, setPresses] = useState(0);
  // Counts from the previous state rather than from the rendered value, so two presses before the
  // next render still add two.
  const press = () => setPresses((count) => count + 1);

  // The coloured buttons stand on a purple backdrop because 'transparent' and 'blur' show what
  // lies behind them. The icon buttons have no title, so the aria-label is what names them to a
  // screen reader. In the animated example the container and the text each get their own
  // transition, both 300 ms long, so background, scale and label colour change in step; while
  // held, the button shrinks to 0.9 of its size.
  return (
    <View style={styles.list}>
      <NovariText type="body" size="sm" weight="regular">
        Pressed {presses} times
      </NovariText>
      {(['sm', 'lg', 'xl'] as const).map((size) => (
        <NovariButton key={size} type="primary" size={size} title={`Primary ${size}`} onPress={press} />
      ))}
      <NovariButton type="primary" size="lg" title="Full width" fullWidth IconTrailing={ArrowRight} onPress={press} />
      <NovariButton type="primary" size="lg" title="Disabled primary" disabled onPress={press} />
      <View style={styles.backdrop}>
        {COLORS.map((color) => (
          <NovariButton
            key={color ?? 'none'}
            type="secondary"
            size="lg"
            color={color}
            title={`Secondary ${color ?? ''}`}
            IconLeading={Bookmark}
            onPress={press}
          />
        ))}
      </View>
      <NovariButton type="secondary" size="lg" color="color" title="Disabled secondary" disabled onPress={press} />
      <View style={styles.row}>
        {(['sm', 'lg', 'xl'] as const).map((size) => (
          <NovariButton
            key={size}
            type="primary"
            size={size}
            variant="icon"
            IconLeading={Bookmark}
            aria-label={`Save ${size}`}
            onPress={press}
          />
        ))}
      </View>
      <NovariAnimatedButton
        type="secondary"
        size="lg"
        title="Animated: press and hold"
        onPress={press}
        containerStyle={(pressed) =>
          cssTransition(
            ['backgroundColor', 'transform'],
            {
              backgroundColor: pressed ? brand.boldPurple : brand.lightBlue,
              transform: [{ scale: pressed ? 0.9 : 1 }],
            },
            { duration: 300 },
          )
        }
        textStyle={(pressed) =>
          cssTransition('color', { color: pressed ? brand.white : brand.darkPurple }, { duration: 300 })
        }
      />
    </View>
  );
}

/**
 * The list, the row and the backdrop each set their own gap, because a gap reaches direct children
 * and not the buttons nested deeper.
 */
const styles = StyleSheet.create((theme) => ({
  list: { gap: theme.spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing.xs },
  backdrop: {
    gap: theme.spacing.xs,
    padding: theme.spacing.sm,
    borderRadius: theme.radius.lg,
    backgroundColor: theme.colors.purple[200],
  },
}));

export default { title: 'Buttons: NovariButton', Gallery };
