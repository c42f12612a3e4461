import { Platform, type ViewStyle } from 'react-native';

/** Out of sight with everything in it; in a browser also out of the keyboard's way. Its size stays known. */
export const hidden = Platform.select<ViewStyle>({
  web: { visibility: 'hidden' } as ViewStyle,
  default: { opacity: 0, pointerEvents: 'none' },
});
