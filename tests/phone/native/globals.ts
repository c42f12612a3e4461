/*
 * Puts into the global scope what React Native looks up there: the module table, the renderer of
 * the views and a scheduler. Modules are found by name in the given table, and a name that isn't
 * in it gives null. The scheduler runs its work through `setTimeout`, whatever the priority.
 */
import type { System } from './System';

/** What React Native finds in the global scope when it starts on a phone. */
export function installGlobals(system: System, modules: Record<string, object>): void {
  const { views } = system;
  const global = globalThis as Record<string, unknown>;
  Object.assign(global, {
    global,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, get: () => unknown) => system.callable.set(name, get),
    RN$isRuntimeReady: () => true,
    __turboModuleProxy: (name: string) => modules[name] ?? null,
    nativeModuleProxy: modules,
    __nativeComponentRegistry__hasComponent: () => true,
    nativeFabricUIManager: views.renderer,
    nativeRuntimeScheduler: createScheduler(),
    // React Native would otherwise bring a promise of its own
    HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: () => undefined },
  });
}

function createScheduler() {
  type Work = (didTimeout: boolean) => unknown;
  const waiting = new Set<object>();
  const run = (task: object, work: Work) => {
    setTimeout(() => {
      // A task that was cancelled has left the set, so its timer ends here without running the
      // work.
      if (!waiting.delete(task)) return;
      const rest = work(false);
      if (typeof rest !== 'function') return;
      // Work that returns a function isn't finished. The rest runs under the same task object, so
      // the handle that the caller holds can still cancel it.
      waiting.add(task);
      run(task, rest as Work);
    });
  };
  return {
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
    unstable_scheduleCallback: (_priority: number, work: Work) => {
      const task = {};
      waiting.add(task);
      run(task, work);
      return task;
    },
    unstable_cancelCallback: (task: object) => waiting.delete(task),
    unstable_shouldYield: () => false,
    unstable_requestPaint: () => undefined,
    unstable_now: () => performance.now(),
    unstable_getCurrentPriorityLevel: () => 3,
  };
}
