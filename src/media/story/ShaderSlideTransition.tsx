import { withSkia } from '@/platform/skia';

/** Turns from one picture to another like the page of a book. */
export const ShaderSlideTransition = withSkia(() => import('./ShaderSlideTransitionDrawing'));
