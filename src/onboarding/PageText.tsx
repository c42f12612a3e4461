import { useWindowDimensions } from 'react-native';
import { NovariText, type NovariTextProps } from '@/design/text/NovariText';

/** Below this height of the window, the system's larger letters would run into what stands under them. */
const TALL_ENOUGH = 700;

/** The words of a page that can't be scrolled. */
export function PageText(props: NovariTextProps) {
  const { height } = useWindowDimensions();
  return <NovariText maxFontSizeMultiplier={height < TALL_ENOUGH ? 1 : undefined} {...props} />;
}
