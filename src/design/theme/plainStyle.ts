import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

/**
 * A style for what doesn't understand `StyleSheet.create` in a browser: animated views and texts, blurs, and the lists of
 * sheets. A view that lets touches through (`pointerEvents`) understands it, but hands it on to its children there.
 */
export const plainStyle = <const Style extends ViewStyle | TextStyle | ImageStyle>(style: Style): Style => style;
