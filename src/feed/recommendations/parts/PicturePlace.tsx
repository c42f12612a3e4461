import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useBox } from '@/platform/useBox';
import { InTurn } from '../../prompts/InTurn';

type Size = { width: number; height: number };

/** Pictures have to know their size; what lies on them doesn't wait for it. */
export function PicturePlace({ children }: { children: (size: Size) => ReactNode }) {
  const [size, setSize] = useState<Size>();
  const box = useBox(({ width, height }) => setSize({ width, height }));
  return (
    <View {...box} style={styles.place}>
      {!!size?.height && <InTurn>{children(size)}</InTurn>}
    </View>
  );
}

const styles = StyleSheet.create({ place: { ...StyleSheet.absoluteFill } });
