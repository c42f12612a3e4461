/*
 * Lays a row of rings over the lower edge of its parent and fixes their look, so that callers pass
 * only length, offset and page width.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex } from '@/design/assets/ColorIndex';
import { HorizontalListDots } from './HorizontalListDots';

const RING = { normal: ColorIndex.white, selected: ColorIndex.white };
/**
 * Equal sizes mean a growth of 0: only the filling tells the current page.
 */
const RING_SIZE = { normal: 9, selected: 9 };

/** White rings over the lower edge of a carousel. */
export const PictureDots = (props: Pick<ComponentProps<typeof HorizontalListDots>, 'length' | 'scrollX' | 'width'>) => (
  <View style={styles.dots}>
    <HorizontalListDots {...props} color={RING} size={RING_SIZE} isCircle strokeWidth={1} />
  </View>
);

/**
 * Without `pointerEvents: 'none'` this strip would catch swipes meant for the pictures.
 */
const styles = StyleSheet.create({
  dots: { position: 'absolute', bottom: 10, left: 0, right: 0, padding: 5, pointerEvents: 'none' },
});
