import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BrandGradient } from '@/design/surfaces/BrandGradient';
import { useBox } from '@/platform/useBox';
import { InTurn } from '../../prompts/InTurn';

type Size = { width: number; height: number };

type Props = {
  /** There is no picture, or none could be loaded. */
  isEmpty: boolean;
  children: (size: Size) => ReactNode;
};

/** Pictures have to know their size; what lies on them doesn't wait for it. */
export function PicturePlace({ isEmpty, children }: Props) {
  const [size, setSize] = useState<Size>();
  const box = useBox(({ width, height }) => setSize({ width, height }));
  return (
    <View {...box} style={styles.place}>
      {isEmpty ? <BrandGradient style={styles.empty} /> : !!size?.height && <InTurn>{children(size)}</InTurn>}
    </View>
  );
}

const styles = StyleSheet.create(({ radius }) => ({
  place: { ...StyleSheet.absoluteFill },
  empty: { flex: 1, borderRadius: radius.mdlg },
}));
