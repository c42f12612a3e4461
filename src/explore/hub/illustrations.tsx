/*
 * Draws the pictures on the explore hub's cards as vector graphics. Each picture puts its own
 * shapes into a common frame, which supplies the size, the background and the coordinates; a heart
 * outline is shared by two of them.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { lightTheme } from '@/design/theme/lightTheme';

const { brand, orange, purple, success, warning } = lightTheme.colors;

/**
 * Shapes are drawn on a grid of 92 units and shown at 76, so one unit is about 0.83 on screen. The
 * children come last and therefore paint over the backdrop.
 */
function Scene({ children }: { children: ReactNode }) {
  return (
    <Svg width={76} height={76} viewBox="0 0 92 92" aria-hidden>
      <Rect width={92} height={92} fill={purple[100]} />
      <Circle cx={70} cy={20} r={26} fill={purple[50]} />
      {children}
    </Svg>
  );
}

/**
 * Centred on x = 0 with its tip at y = 24, so a translate places it directly: "translate(46 30)"
 * puts the tip at 46, 54.
 */
const HEART = 'M0 6C-3-1-13 0-13 8c0 7 8 11 13 16 5-5 13-9 13-16C13 0 3-1 0 6z';

/** A stack of cards of which the uppermost is being liked. */
export function SwipeIllustration() {
  // Later shapes cover earlier ones, so the white card has to follow the purple ones. Each card
  // turns about its own centre, such as 32 + 36 / 2 = 50 and 20 + 48 / 2 = 44 for the white one;
  // the heart is tilted by the same 8 degrees.
  return (
    <Scene>
      <Rect x={22} y={24} width={36} height={48} rx={7} fill={purple[200]} transform="rotate(-14 40 48)" />
      <Rect x={26} y={22} width={36} height={48} rx={7} fill={purple[300]} transform="rotate(-4 44 46)" />
      <Rect x={32} y={20} width={36} height={48} rx={7} fill={brand.white} transform="rotate(8 50 44)" />
      <Path d={HEART} fill={orange[500]} transform="translate(51 31) rotate(8)" />
    </Scene>
  );
}

/** A game controller. */
export function GamesIllustration() {
  return (
    <Scene>
      <Path
        d="M30 34h32c10 0 15 9 17 21 1 8-1 14-7 14-7 0-8-9-14-9H34c-6 0-7 9-14 9-6 0-8-6-7-14 2-12 7-21 17-21z"
        fill={brand.boldPurple}
      />
      <Path d="M33 40v12M27 46h12" stroke={brand.white} strokeWidth={5} strokeLinecap="round" />
      <Circle cx={58} cy={50} r={4} fill={warning[500]} />
      <Circle cx={66} cy={43} r={4} fill={success[500]} />
    </Scene>
  );
}

/** A message with a heart in it. */
export function HighlightsIllustration() {
  return (
    <Scene>
      <Path
        d="M24 22h44c5 0 8 3 8 8v24c0 5-3 8-8 8H46L32 74V62h-8c-5 0-8-3-8-8V30c0-5 3-8 8-8z"
        fill={brand.white}
        stroke={brand.lightPurple}
        strokeWidth={2.5}
        strokeLinejoin="round"
      />
      <Path d={HEART} fill={brand.boldPurple} transform="translate(46 30)" />
    </Scene>
  );
}
