/*
 * Stands in for the native half of the animation library. Installing it puts a proxy and a few
 * functions on the global object, through which the library registers its event handlers and sends
 * style updates to the views. Events from the views go the other way, to the handlers registered
 * for them.
 */
import { version } from 'react-native-reanimated/package.json';
import type { System } from './System';
import { silent } from './silent';
import type { View } from './views/view.types';

type Handler = { work: (time: number, event: object) => void; name: string; tag: number };
type Change = { shadowNodeWrapper: View; updates: Record<string, unknown> };

/** The animation library's C++ side: brings animated styles to the views, and scrolling to the animations. */
export function animationModule({ views }: System): object {
  const handlers = new Map<number, Handler>();
  let last = 0;
  views.onEvent = ({ tag }, type, payload) => {
    const eventName = type.replace(/^top/, 'on');
    // A handler runs only if both tag and name fit: 'topScroll' on view 12 reaches a handler for
    // 'onScroll' with tag 12.
    for (const { work, name, tag: of } of handlers.values()) {
      if (of === tag && name === eventName) work(performance.now(), { ...payload, eventName });
    }
  };
  const proxy = silent({
    registerEventHandler(work: Handler['work'], name: string, tag: number) {
      handlers.set(++last, { work, name, tag });
      // Numbers start at 1 and aren't used again after a handler is removed.
      return last;
    },
    unregisterEventHandler: (id: number) => handlers.delete(id),
    getStaticFeatureFlag: () => false,
    getSettledUpdates: () => [],
  });
  return {
    installTurboModule: () => {
      Object.assign(globalThis, {
        _REANIMATED_VERSION_CPP: version,
        __reanimatedModuleProxy: proxy,
        _updateProps: (changes: Change[]) => {
          for (const { shadowNodeWrapper, updates } of changes) views.animate(shadowNodeWrapper, updates);
        },
        _maybeFlushUIUpdatesQueue: () => undefined,
        requestAnimationFrameFinalizer: (work: () => void) => setTimeout(work, 16),
      });
      return true;
    },
  };
}
