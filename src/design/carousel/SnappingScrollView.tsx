import { Children, type ComponentProps, type ReactNode } from 'react';
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

type Props = Omit<
  ComponentProps<typeof Animated.ScrollView>,
  'horizontal' | 'snapToInterval' | 'style' | 'children'
> & {
  /** The width of every child's slot: the list always rests on a whole number of them. */
  interval: number;
  /** A wheel: its slots lie one under the other, `interval` high. */
  vertical?: boolean;
  /** How far from the list's left edge, or a wheel's upper one, a slot rests. */
  inset?: number;
  /** Slots that a screen reader passes over. */
  isSilent?: (index: number) => boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A list that comes to rest slot by slot. */
export function SnappingScrollView({
  interval,
  vertical = false,
  inset = 0,
  isSilent,
  style,
  children,
  ...props
}: Props) {
  return (
    <Animated.ScrollView
      scrollEventThrottle={16}
      {...props}
      horizontal={!vertical}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      decelerationRate="fast"
      snapToInterval={interval}
      snapToAlignment="start"
      style={[browserSnap?.list(inset, vertical), style]}
    >
      {Children.map(children, (child, index) => (
        <View
          aria-hidden={isSilent?.(index)}
          style={[vertical ? { height: interval } : { width: interval }, browserSnap?.slot]}
        >
          {child}
        </View>
      ))}
    </Animated.ScrollView>
  );
}

const listSnap = (inset: number) => ({
  scrollSnapType: 'x mandatory',
  scrollPaddingLeft: inset,
  overscrollBehaviorX: 'contain',
});
const wheelSnap = (inset: number) => ({
  scrollSnapType: 'y mandatory',
  scrollPaddingTop: inset,
  overscrollBehaviorY: 'contain',
});

/** A browser knows no snapping interval; there every slot is a place to stop at. */
const browserSnap =
  Platform.OS === 'web'
    ? {
        list: (inset: number, vertical: boolean) => (vertical ? wheelSnap(inset) : listSnap(inset)) as ViewStyle,
        slot: { scrollSnapAlign: 'start' } as ViewStyle,
      }
    : undefined;
