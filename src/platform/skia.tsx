/*
 * Shows a fallback until a drawing component has been loaded.
 */
import { type ComponentType, createElement, lazy, Suspense } from 'react';
import type { WithSkia } from './skia.types';

export const withSkia: WithSkia = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  fallback: React.ReactNode = null,
) => {
  // Created once per `withSkia` call: made anew in each render, it would be another component and
  // lose its state.
  const Drawing = lazy(load);
  return (props: Props) => (
    <Suspense fallback={fallback}>{createElement(Drawing as ComponentType<Props>, props)}</Suspense>
  );
};
