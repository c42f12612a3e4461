import { type ImageStyle, Platform, type TextStyle, type ViewStyle } from 'react-native';

type Values = ViewStyle | TextStyle | ImageStyle;
type Property = keyof ViewStyle | keyof TextStyle | keyof ImageStyle | 'all';

// without it a browser jumps between a height of 0 and "auto"
if (Platform.OS === 'web') globalThis.document?.documentElement.style.setProperty('interpolate-size', 'allow-keywords');

/**
 * A style for an animated view: `values`, to which the named properties move evenly each time they change.
 * Values of other properties apply at once. Times are in milliseconds.
 */
export function cssTransition<Style extends Values>(
  properties: Property | readonly Property[],
  values: Style,
  { delay = 0, duration = 600 }: { delay?: number; duration?: number } = {},
) {
  return {
    ...values,
    transitionProperty: properties as (keyof Style)[],
    transitionDuration: duration,
    transitionDelay: delay,
    transitionTimingFunction: 'linear' as const,
    // what can't move evenly, such as an alignment, switches on the way instead of at once
    transitionBehavior: 'allow-discrete' as const,
  };
}
