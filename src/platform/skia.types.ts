import type { ComponentType, ReactNode } from 'react';

/**
 * A component that draws with Skia, loaded when it is first shown: the engine weighs 8 MB in a browser and must be there
 * before the drawing's file is. So a file that imports Skia is itself imported only like this:
 * `export const PageCurl = withSkia(() => import('./PageCurlDrawing'));`, where it has the component as its default.
 */
export type WithSkia = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  /** Shown until then; nothing when absent. */
  fallback?: ReactNode,
) => ComponentType<Props>;
