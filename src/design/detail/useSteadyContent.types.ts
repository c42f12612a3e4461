import type { RefObject } from 'react';
import type { HostInstance, ScrollViewProps } from 'react-native';

/**
 * Keeps one child of a scrolling page where the student sees it while something above it grows or shrinks. The result
 * goes to the scroll view, whose children must be views of their own (`collapsable={false}`, or with `onLayout`).
 */
export type UseSteadyContent = (
  scrollView: RefObject<HostInstance | null>,
  /** The child's place among its siblings. */
  child: number,
) => Pick<ScrollViewProps, 'maintainVisibleContentPosition'>;
