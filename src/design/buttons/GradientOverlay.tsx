import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native-unistyles';
import { lightTheme } from '@/design/theme/lightTheme';

const { brand } = lightTheme.colors;

// gradient views are not the styling kit's own: in a browser they only take plain styles
const fill = StyleSheet.absoluteFill;
const fadedFill = { ...fill, opacity: 0.5 } as const;

/** The gradient behind a button's content, top to bottom; most colours have none. */
export function GradientOverlay({ color, faded = false }: { color?: string; faded?: boolean }) {
  const style = faded ? fadedFill : fill;
  if (color === 'color') return <LinearGradient colors={[brand.lightBlue, brand.cloud]} style={style} />;
  if (color === 'brand-gradient') {
    return <LinearGradient colors={[brand.lightPurple, brand.boldPurple]} locations={[0.15, 1]} style={style} />;
  }
  return null;
}
