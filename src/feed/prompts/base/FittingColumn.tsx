import { createContext, type ReactNode, useCallback, useContext, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { useBox } from '@/platform/useBox';
import { grow } from '../../plainStyles';
import { BackgroundBlur } from './backgrounds';
import { ScrollWhenTooLong } from './ScrollWhenTooLong';

/** From the card's lower edge: the button under the reactions, and the whole column. */
const BUTTON = 64;
const REACTIONS = 224;

/** How far down panels have the whole width of the card. */
const ClearHeight = createContext(Number.POSITIVE_INFINITY);

/** What stands on a picture. What is too long for the card scrolls above the lowest button. */
export function FittingColumn({ children }: { children: ReactNode }) {
  const [clearHeight, setClearHeight] = useState(Number.POSITIVE_INFINITY);
  return (
    <ScrollWhenTooLong
      style={styles.content}
      scrollStyle={aboveButton}
      // most cards have room for everything, and aren't drawn again
      onMeasured={({ room, length }) =>
        setClearHeight(length > room - REACTIONS ? room - REACTIONS : Number.POSITIVE_INFINITY)
      }
    >
      <ClearHeight value={clearHeight}>{children}</ClearHeight>
    </ScrollWhenTooLong>
  );
}

/** Frosted glass on a picture. Where it would reach under the reactions it steps aside. */
export function PicturePanel({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const clearHeight = useContext(ClearHeight);
  const bottom = useRef(0);
  const [isAside, setAside] = useState(false);
  // most panels stay where they are, and aren't drawn again
  const stepAside = useCallback(() => setAside(bottom.current > clearHeight), [clearHeight]);
  useLayoutEffect(stepAside, [stepAside]);
  const box = useBox(({ y, height }) => {
    bottom.current = y + height;
    stepAside();
  });
  return (
    <View {...box} style={isAside && styles.aside}>
      <BackgroundBlur style={style}>{children}</BackgroundBlur>
    </View>
  );
}

const aboveButton = { ...grow, marginBottom: BUTTON } as const;

const styles = StyleSheet.create(({ spacing }) => ({
  content: { padding: spacing.sm, gap: spacing.xs },
  aside: { paddingRight: 50 },
}));
