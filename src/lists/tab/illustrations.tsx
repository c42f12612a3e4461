/*
 * Draws the four pictures for the cards of the schools hub as vector graphics in theme colours.
 * Each one puts its shapes into Scene, which supplies the frame and the purple background, so they
 * share one size and one set of coordinates.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { lightTheme } from '@/design/theme/lightTheme';

const { brand, orange, purple, success, warning } = lightTheme.colors;

/**
 * Shapes are placed on a grid of 92 by 92 and shown at 64 by 64, so a stroke of 4 comes out at
 * about 2.8. SVG paints in order, which is why the children come after the background. Screen
 * readers skip the picture.
 */
function Scene({ children }: { children: ReactNode }) {
  return (
    <Svg width={64} height={64} viewBox="0 0 92 92" aria-hidden>
      <Rect width={92} height={92} fill={purple[100]} />
      <Circle cx={22} cy={74} r={28} fill={purple[50]} />
      {children}
    </Svg>
  );
}

/** A college with a star over its roof. */
export function RecsIllustration() {
  // The roof and the base both run from 20 to 72, and the star is centred over them at 46.
  return (
    <Scene>
      <Path d="M20 46l26-14 26 14v4H20z" fill={brand.boldPurple} />
      <Path d="M26 54h6v14h-6zM38 54h6v14h-6zM50 54h6v14h-6zM62 54h6v14h-6z" fill={purple[300]} />
      <Rect x={20} y={70} width={52} height={5} rx={2} fill={brand.boldPurple} />
      <Path d="M46 10l3 6 7 1-5 5 1 7-6-3-6 3 1-7-5-5 7-1z" fill={warning[500]} />
    </Scene>
  );
}

/** A bookmark in a stack of cards. */
export function SavedIllustration() {
  // The rear card is turned by 8 degrees around its own centre: 20 + 46 / 2 = 43 and 26 + 46 / 2 =
  // 49. Move the card and these two must follow.
  return (
    <Scene>
      <Rect x={20} y={26} width={46} height={46} rx={8} fill={purple[200]} transform="rotate(-8 43 49)" />
      <Rect x={26} y={22} width={46} height={50} rx={8} fill={brand.white} />
      <Path d="M40 22h18v30l-9-7-9 7z" fill={orange[500]} />
    </Scene>
  );
}

/** A form with ticks. */
export function ApplicationsIllustration() {
  // Lines and ticks share the heights 33, 46 and 59, so a row has to be moved in both paths.
  return (
    <Scene>
      <Rect x={26} y={18} width={42} height={56} rx={7} fill={brand.white} />
      <Path d="M46 33h14M46 46h14M46 59h14" stroke={purple[200]} strokeWidth={4} strokeLinecap="round" />
      <Path
        d="M33 33l3 3 5-6M33 46l3 3 5-6M33 59l3 3 5-6"
        stroke={success[500]}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Scene>
  );
}

/** A magnifying glass. */
export function SearchIllustration() {
  // The handle comes first, so that the lens covers its inner end.
  return (
    <Scene>
      <Path d="M56 56l16 16" stroke={brand.darkPurple} strokeWidth={8} strokeLinecap="round" />
      <Circle cx={43} cy={43} r={19} fill={brand.white} stroke={brand.boldPurple} strokeWidth={6} />
      <Path d="M33 43a10 10 0 0 1 10-10" stroke={purple[200]} strokeWidth={4} strokeLinecap="round" fill="none" />
    </Scene>
  );
}
