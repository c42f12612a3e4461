/*
 * Answers questions about parents, children, text and places from the layout and the renderer. The
 * app may hold an older state of a view, so several answers look up its latest one first and fall
 * back to the one given.
 */
import type { System } from './System';
import { textOf, type View } from './views/view.types';

/** How React Native's elements ask about each other and their places. */
export function domModule({ views }: System): object {
  const { layout, renderer } = views;
  let root: View | undefined;
  return {
    linkRootNode: (_tag: number, handle: unknown): View => {
      // A made-up view above the topmost ones, so that climbing through the parents ends at the
      // window and then at null.
      root = { tag: 0, name: 'Window', props: {}, handle, children: [] };
      return root;
    },
    getParentNode: (view: View) => (view === root ? null : (layout.parentOf(view) ?? root)?.handle),
    getChildNodes: (view: View) => (layout.latestOf(view) ?? view).children.map(({ handle }) => handle),
    getElementById: () => null,
    isConnected: (view: View) => layout.latestOf(view) !== undefined,
    compareDocumentPosition: () => 0,
    getTagName: ({ name }: View) => `RN:${name}`,
    getTextContent: (view: View) => textOf(layout.latestOf(view) ?? view),
    getBorderWidth: () => [0, 0, 0, 0],
    getBoundingClientRect: renderer.getBoundingClientRect,
    // The first two numbers are the position, so slice(2) leaves width and height.
    getInnerSize: (view: View) => renderer.getBoundingClientRect(view).slice(2),
    getScrollPosition: (view: View) => [layout.offsetOf(view).x, layout.offsetOf(view).y],
    getScrollSize: (view: View) => renderer.getBoundingClientRect(view).slice(2),
    // Top comes before left here, unlike in getScrollPosition, which gives x first.
    getOffset: (view: View) => [layout.parentOf(view)?.handle ?? null, layout.boxOf(view).y, layout.boxOf(view).x],
    hasPointerCapture: () => false,
    setPointerCapture: () => undefined,
    releasePointerCapture: () => undefined,
    measure: renderer.measure,
    measureInWindow: renderer.measureInWindow,
    measureLayout: renderer.measureLayout,
    setNativeProps: renderer.setNativeProps,
  };
}
