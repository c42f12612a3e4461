/*
 * Draws a white bubble around its children, with an optional triangle on one side that points at
 * something nearby. The direction decides where the triangle goes: before or after the bubble in a
 * column for up and down, in a row for left and right. Where the whole callout stands on the
 * screen is left to the parent.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { lightTheme } from '@/design/theme/lightTheme';

type Direction = 'up' | 'down' | 'left' | 'right' | 'none';
type Align = 'start' | 'center' | 'end';

type Props = {
  /**
   * Only 'center' makes a difference here, to how the content is justified; 'top' and 'bottom' are
   * laid out alike.
   */
  position: 'top' | 'center' | 'bottom';
  /**
   * With 'none' no triangle is drawn, and the align and inset props have no effect.
   */
  pointerDirection: Direction;
  /** Where a pointer up or down sits along the bubble's edge. */
  pointerAlign?: Align;
  /** Where a pointer to the side sits. */
  pointerCrossAlign?: Align;
  /**
   * Distance from the top at 'start' or from the bottom at 'end'; at 'center' it is ignored.
   */
  pointerCrossInset?: number;
  children: ReactNode;
};

const { spacing, colors } = lightTheme;
const SIDE = { start: 'flex-start', center: 'center', end: 'flex-end' } as const;

/** A speech bubble that points at what it talks about. */
export function TutorialCallout({
  position,
  pointerDirection,
  pointerAlign = 'center',
  pointerCrossAlign = 'center',
  pointerCrossInset = 24,
  children,
}: Props) {
  // Follows the window, so that after a rotation the bubble still leaves spacing.md free on either
  // side.
  const { width } = useWindowDimensions();
  // Both variants are created on each render, but the conditions below place at most one of them.
  const upright = <Pointer direction={pointerDirection} style={styles.edge(pointerDirection, SIDE[pointerAlign])} />;
  const sideways = (
    <Pointer
      direction={pointerDirection}
      style={styles.side(pointerDirection, SIDE[pointerCrossAlign], pointerCrossInset)}
    />
  );
  // "box-none" lets touches beside the bubble through to what lies beneath, while the button
  // inside it still works.
  return (
    <Animated.View
      entering={FadeIn.duration(300)}
      exiting={FadeOut.duration(200)}
      pointerEvents="box-none"
      style={[styles.box, { justifyContent: position === 'center' ? 'center' : 'flex-start' }]}
    >
      {pointerDirection === 'up' && upright}
      <View pointerEvents="box-none" style={styles.row}>
        {pointerDirection === 'left' && sideways}
        <View style={[styles.bubble, { maxWidth: width - 2 * spacing.md }]}>{children}</View>
        {pointerDirection === 'right' && sideways}
      </View>
      {pointerDirection === 'down' && upright}
    </Animated.View>
  );
}

/**
 * The triangle's height and half its width: upright it measures 24 by 12.
 */
const SIZE = 12;
/**
 * The triangle is drawn pointing up, so the other directions are turns from there.
 */
const turns = { up: '0deg', down: '180deg', left: '-90deg', right: '90deg' };

function Pointer({ direction, style }: { direction: Direction; style: object }) {
  if (direction === 'none') return null;
  return (
    <View style={[styles.pointerBox(direction === 'left' || direction === 'right'), style]}>
      <View style={[styles.triangle, { transform: [{ rotate: turns[direction] }] }]} />
    </View>
  );
}

/**
 * A view of no size whose three borders meet forms the triangle: the left and right ones are
 * transparent, and the bottom one shows as a white wedge.
 */
const styles = StyleSheet.create(({ radius }) => ({
  box: { alignSelf: 'center', alignItems: 'center', maxWidth: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  bubble: {
    flexShrink: 1,
    padding: spacing.md,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.15,
    shadowRadius: 12,
    elevation: 8,
  },
  // one unit over the bubble, or a seam would show
  edge: (direction: Direction, alignSelf: 'flex-start' | 'center' | 'flex-end') => ({
    alignSelf,
    marginHorizontal: alignSelf === 'center' ? 0 : 24,
    [direction === 'up' ? 'marginBottom' : 'marginTop']: -1,
  }),
  // The margin of -1 goes on the side that faces the bubble: a pointer to the right stands after
  // it, so its left margin is the one pulled in. With 'end' and an inset of 24 it sits 24 above
  // the row's lower edge.
  side: (direction: Direction, alignSelf: 'flex-start' | 'center' | 'flex-end', inset: number) => ({
    alignSelf,
    marginTop: alignSelf === 'flex-start' ? inset : 0,
    marginBottom: alignSelf === 'flex-end' ? inset : 0,
    [direction === 'left' ? 'marginRight' : 'marginLeft']: -1,
  }),
  // A rotation doesn't change the room a view takes in the layout. The box therefore reserves the
  // turned size, 12 by 24 for a sideways pointer, and centres the triangle in it.
  pointerBox: (isSideways: boolean) => ({
    width: isSideways ? SIZE : 2 * SIZE,
    height: isSideways ? 2 * SIZE : SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  }),
  triangle: {
    width: 0,
    height: 0,
    borderLeftWidth: SIZE,
    borderRightWidth: SIZE,
    borderBottomWidth: SIZE,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: colors.brand.white,
  },
}));
