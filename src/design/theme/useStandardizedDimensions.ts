import { useWindowDimensions } from 'react-native';

/** Screens are drawn 375 wide by their designers. */
const CANVAS_WIDTH = 375;

type Size = { width: number; height: number };

/** A size measured on the designers' canvas, in the same proportion to this window's width. */
export function useStandardizedDimensions({ width, height }: Size): Size {
  const scale = useWindowDimensions().width / CANVAS_WIDTH;
  return { width: width * scale, height: height * scale };
}

export default useStandardizedDimensions;
