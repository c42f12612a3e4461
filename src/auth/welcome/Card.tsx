/*
 * Fills its page with the step's picture, cropped to cover it, and uses the step's hint as the
 * picture's alternative text.
 */
import { StyleSheet } from 'react-native-unistyles';
import { NovariImage } from '@/design/images/NovariImage';
import type { SwiperStep } from './SWIPER_STEPS';

export function Card({ item }: { item: SwiperStep }) {
  return (
    <NovariImage
      source={item.picture}
      contentFit="cover"
      contentPosition={item.keeps}
      alt={item.hint}
      style={styles.picture}
    />
  );
}

const styles = StyleSheet.create(({ radius }) => ({
  picture: { width: '100%', height: '100%', borderRadius: radius.lg },
}));
