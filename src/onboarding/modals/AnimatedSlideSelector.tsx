/*
 * Draws a row of dots that follows a horizontal scroll. The shared offset is read inside an
 * animated style, so the dots move along with the finger without a React render. A press only
 * reports the index; the owner of the offset has to do the scrolling.
 */
import { colord } from 'colord';
import { Pressable } from 'react-native';
import Animated, { interpolate, interpolateColor, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { lightTheme } from '@/design/theme/lightTheme';

/**
 * Exported because the pager reserves this height above its footer.
 */
export const DOT_SIZE = 14;
const WHITE = lightTheme.colors.brand.white;
const FAINT_WHITE = colord(WHITE).alpha(0.3).toRgbString();

type Props = {
  /** How many pages there are. */
  total: number;
  /** How far the pages are scrolled, in pixels. */
  offset: SharedValue<number>;
  /**
   * Must be the distance between two pages in the offset's own pixels, or the dots drift away from
   * the pages.
   */
  pageWidth: number;
  activeColor?: string;
  inactiveColor?: string;
  /** For those who can't swipe. */
  onSelect: (index: number) => void;
};

/** One dot for each page; the one of the page in front stretches. */
export function AnimatedSlideSelector({
  total,
  offset,
  pageWidth,
  activeColor = WHITE,
  inactiveColor = FAINT_WHITE,
  onSelect,
}: Props) {
  return (
    <Animated.View style={row}>
      {Array.from({ length: total }, (_, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
          key={index}
          role="button"
          aria-label={`Page ${index + 1} of ${total}`}
          hitSlop={{ top: 12, bottom: 12, left: 5, right: 5 }}
          onPress={() => onSelect(index)}
        >
          <Dot {...{ index, offset, pageWidth, activeColor, inactiveColor }} />
        </Pressable>
      ))}
    </Animated.View>
  );
}

type DotProps = Required<Pick<Props, 'offset' | 'pageWidth' | 'activeColor' | 'inactiveColor'>> & { index: number };

function Dot({ index, offset, pageWidth, activeColor, inactiveColor }: DotProps) {
  // Halfway between pages 0 and 1 both dots are 24.5 wide: one shrinks from 35 while the other
  // grows from 14.
  const look = useAnimatedStyle(() => {
    const page = offset.value / pageWidth;
    const around = [index - 1, index, index + 1];
    // Without the clamp, dots more than one page away would shrink below 14.
    return {
      width: interpolate(page, around, [DOT_SIZE, DOT_SIZE * 2.5, DOT_SIZE], 'clamp'),
      backgroundColor: interpolateColor(page, around, [inactiveColor, activeColor, inactiveColor]),
    };
  });
  return <Animated.View style={[dot, look]} />;
}

const row = { flexDirection: 'row', justifyContent: 'center', gap: 10 } as const;
const dot = { height: DOT_SIZE, borderRadius: DOT_SIZE, backgroundColor: FAINT_WHITE };
