import { useUnistyles } from 'react-native-unistyles';
import { lightTheme } from './lightTheme';

// a plain record: bottom sheets hand it to views that the styling kit doesn't know
const sharedStyles = {
  bottomSheetHandleIndicatorStyle: { backgroundColor: lightTheme.colors.black, opacity: 0.1, width: 110 },
};

/** Styles that several sheets share, with the theme and the name of this screen's size class. */
export function useSharedStyles() {
  const { rt } = useUnistyles();
  return { sharedStyles, theme: lightTheme, breakpoint: rt.breakpoint };
}
