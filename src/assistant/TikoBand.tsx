import { BlurView, type BlurViewProps } from 'expo-blur';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { plainStyle } from '@/design/theme/plainStyle';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from './CONTEXTUAL_TIKO_HEADER_HEIGHT';
import { ContextualTikoHeader } from './ContextualTikoHeader';

/** How much of a tab's pages lies below the band. */
export const getBandHeight = (breakpoint: string | undefined): number =>
  (breakpoint === 'iPhoneSE' ? 0.7 : 1) * CONTEXTUAL_TIKO_HEADER_HEIGHT;

/** Tiko's header over the upper edge of a tab's pages, which show through. */
export function TikoBand({ tint, intensity }: Pick<BlurViewProps, 'tint' | 'intensity'>) {
  return (
    <View pointerEvents="box-none" style={styles.band}>
      <BlurView tint={tint} intensity={intensity} style={behind} />
      <ContextualTikoHeader />
    </View>
  );
}

const behind = plainStyle({ ...StyleSheet.absoluteFill, pointerEvents: 'none' });
const styles = StyleSheet.create((_theme, { breakpoint }) => ({
  band: {
    position: 'absolute',
    zIndex: 10,
    top: 0,
    left: 0,
    right: 0,
    // a long hint reaches beyond it
    height: getBandHeight(breakpoint),
  },
}));
