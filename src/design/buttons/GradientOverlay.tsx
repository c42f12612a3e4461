/*
 * Looks up a gradient by a button's colour name and draws it across the whole parent, or draws
 * nothing if the name has no entry.
 */
import { StyleSheet } from 'react-native-unistyles';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { lightTheme } from '@/design/theme/lightTheme';

const { brand } = lightTheme.colors;
/**
 * Without locations the colours are spread evenly; with 0.15 the first colour stays solid over the
 * top 15 percent before the blend starts.
 */
const looks: Record<string, { colors: string[]; locations?: number[] }> = {
  color: { colors: [brand.lightBlue, brand.cloud] },
  'brand-gradient': { colors: [brand.lightPurple, brand.boldPurple], locations: [0.15, 1] },
};

/** The gradient behind a button's content, top to bottom; most colours have none. */
export function GradientOverlay({ color = '', faded = false }: { color?: string; faded?: boolean }) {
  const look = looks[color];
  // It fills its parent absolutely and takes no room in the layout, so callers must render it
  // before their content for it to lie behind.
  return look && <GradientView {...look} {...DOWN} style={[styles.fill, faded && styles.faded]} />;
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill },
  faded: { opacity: 0.5 },
});
