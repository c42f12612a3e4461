import { StyleSheet } from 'react-native-unistyles';
import { GradientView } from '@/design/surfaces/GradientView';
import { lightTheme } from '@/design/theme/lightTheme';

const { brand } = lightTheme.colors;
const looks: Record<string, { colors: string[]; locations?: number[] }> = {
  color: { colors: [brand.lightBlue, brand.cloud] },
  'brand-gradient': { colors: [brand.lightPurple, brand.boldPurple], locations: [0.15, 1] },
};
const TOP = { x: 0.5, y: 0 };
const BOTTOM = { x: 0.5, y: 1 };

/** The gradient behind a button's content, top to bottom; most colours have none. */
export function GradientOverlay({ color = '', faded = false }: { color?: string; faded?: boolean }) {
  const look = looks[color];
  return look && <GradientView {...look} start={TOP} end={BOTTOM} style={[styles.fill, faded && styles.faded]} />;
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill },
  faded: { opacity: 0.5 },
});
