import type { ComponentRef, Ref } from 'react';
import type { View, ViewProps } from 'react-native';

/** In the view around it, in pixels. */
export type Box = { y: number; width: number; height: number };

/** Gives a view what tells of its box, at first and with each new size. The view comes and goes with who calls this. */
export type UseBox = (
  report: (box: Box) => void,
) => Pick<ViewProps, 'onLayout'> & { ref?: Ref<ComponentRef<typeof View>> };
