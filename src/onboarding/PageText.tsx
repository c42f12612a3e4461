import { useWindowDimensions } from 'react-native';
import { NovariText, type NovariTextProps } from '@/design/text/NovariText';

type Props = NovariTextProps & {
  /** The height of a window that the page fills with letters of the usual size. */
  fullHeight?: number;
};

/** The words of a page that can't be scrolled: the system's larger letters are as large as there is room for them. */
export function PageText({ fullHeight = 600, ...text }: Props) {
  const { height } = useWindowDimensions();
  return <NovariText maxFontSizeMultiplier={Math.max(1, height / fullHeight)} {...text} />;
}
