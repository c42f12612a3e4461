import type { ComponentType } from 'react';
import { type ColorValue, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { styleColor } from '@/design/text/styleColor';
import { lightTheme } from '@/design/theme/lightTheme';
import { type IconGlyph, type IconLayer, iconGlyphs } from './iconGlyphs';

type IconProps = {
  /** Without it the style's text colour counts, then solid black. */
  color?: ColorValue;
  /** Fills the shapes of an outlined icon, such as the inside of a checkbox. */
  fill?: ColorValue;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle | TextStyle>;
};

export type Icon = ComponentType<IconProps>;
type IconName = keyof typeof iconGlyphs;

function createIcon(glyph: IconGlyph): Icon {
  const layers = typeof glyph === 'string' ? [{ line: glyph }] : glyph;
  return (props) => drawIcon(layers, props);
}

function drawIcon(layers: IconLayer[], { color, fill = 'none', width = 24, height = 24, style }: IconProps) {
  const ink = color ?? styleColor(style) ?? lightTheme.colors.brand.solidBlack;
  const drawing = (
    <Svg width={width} height={height} viewBox="0 0 24 24" aria-hidden style={rigid}>
      {layers.map(({ line, solid, color: ownInk = ink }) => (
        <Path
          key={solid ?? line}
          d={solid ?? line}
          fill={solid ? ownInk : fill}
          stroke={ownInk}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  );
  // In a browser the theme's styles reach only react-native's own views.
  return style ? <View style={style as StyleProp<ViewStyle>}>{drawing}</View> : drawing;
}

/** In a browser a long text beside it would squeeze it. */
const rigid = [{ flexShrink: 0 }];

const icons = Object.fromEntries(
  Object.entries(iconGlyphs).map(([name, glyph]) => [name, createIcon(glyph)]),
) as Record<IconName, Icon>;

/**
 * The app's icons. To a screen reader they are decoration: the control around one carries the label.
 * The older flat set and "v2" hold the same names; only the flat bookmark is a filled one.
 */
export const IconIndex = { ...icons, Bookmark: icons.BookmarkFill, v2: icons };
