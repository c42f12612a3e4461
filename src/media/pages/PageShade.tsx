import { StyleSheet } from 'react-native-unistyles';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';

/** Darkens the top of a gallery page behind the gallery's own controls, but never the page's texts: they come after it. */
export function PageShade() {
  return <GradientView colors={SHADE} {...DOWN} pointerEvents="none" style={styles.shade} />;
}

const SHADE = ['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0)'];

const styles = StyleSheet.create({ shade: { position: 'absolute', top: 0, left: 0, right: 0, height: 150 } });
