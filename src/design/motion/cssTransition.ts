import { type ImageStyle, Platform, type TextStyle, type ViewStyle } from 'react-native';

type Values = ViewStyle | TextStyle | ImageStyle;
type Easing = 'linear' | 'ease-out' | 'ease-in-out';
type Property = keyof ViewStyle | keyof TextStyle | keyof ImageStyle | 'all';

// without it a browser jumps between a height of 0 and "auto"
if (Platform.OS === 'web') globalThis.document?.documentElement.style.setProperty('interpolate-size', 'allow-keywords');

/**
 * A style for an animated view: `values`, to which the named properties move each time they change, evenly unless told otherwise.
 * Values of other properties apply at once. Times are in milliseconds.
 */
export function cssTransition<Style extends Values>(
  properties: Property | readonly Property[],
  values: Style,
  { delay = 0, duration = 600, easing = 'linear' }: { delay?: number; duration?: number; easing?: Easing } = {},
) {
  return {
    ...values,
    transitionProperty: properties as (keyof Style)[],
    transitionDuration: duration,
    transitionDelay: delay,
    transitionTimingFunction: easing,
    // what can't move evenly, such as an alignment, switches on the way instead of at once
    transitionBehavior: 'allow-discrete' as const,
  };
}
