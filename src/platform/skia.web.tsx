import { type ComponentType, createElement, lazy, Suspense } from 'react';
import type { WithSkia } from './skia.types';

let engine: Promise<void> | undefined;

/** The web build puts the engine's file at this address. */
function loadEngine() {
  engine ??= import('@shopify/react-native-skia/lib/module/web').then(({ LoadSkiaWeb }) =>
    LoadSkiaWeb({ locateFile: () => '/canvaskit.wasm' }),
  );
  return engine;
}

export const withSkia: WithSkia = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  fallback: React.ReactNode = null,
) => {
  // where the network is gone before the engine has come, only the drawing is missing
  const Drawing = lazy(() =>
    loadEngine()
      .then(load)
      .catch(() => ({ default: () => fallback })),
  );
  return (props: Props) => (
    <Suspense fallback={fallback}>{createElement(Drawing as ComponentType<Props>, props)}</Suspense>
  );
};
