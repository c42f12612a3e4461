import type { ViewProps } from 'react-native';

export type LottiePlayerProps = Pick<ViewProps, 'style' | 'testID' | 'accessibilityLabel'> & {
  /** The animation's JSON document, imported from assets. */
  source: object;
  /** Starts by itself unless this is false. */
  autoPlay?: boolean;
  /** Begins again at its end unless this is false. */
  loop?: boolean;
  /** 1 when absent */
  speed?: number;
  /** Only without `loop`. */
  onFinish?(): void;
};
