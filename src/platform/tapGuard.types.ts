import type { ViewProps } from 'react-native';

/**
 * For the view around the whole app: the second half of a double tap doesn't press what the first has brought under the
 * finger. Two buttons that take turns in one place need different keys, or they are one and the same to it.
 */
export type TapGuard = Pick<ViewProps, 'onStartShouldSetResponderCapture'>;
