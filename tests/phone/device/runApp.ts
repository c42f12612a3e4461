/*
 * Runs the built app inside a fresh JavaScript context, and gives it timers, text and byte tools
 * and the device as globals. The bundle is read and compiled on the first run, then reused for
 * later ones. Timer callbacks pass through one guard, which reports what they throw and stays
 * silent after the end. The function that is returned closes that guard and clears the timers.
 */
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import vm from 'node:vm';
import type { Device } from '../native/device.types.ts';

const bundle = fileURLToPath(new URL('../../../dist-phone/app.js', import.meta.url));
let script: vm.Script | undefined;

/**
 * Runs the app in a world of its own, which has what a phone's JavaScript has and nothing of Node's. Returns a function
 * that ends it.
 */
export function runApp(device: Device): () => void {
  if (!existsSync(bundle)) throw new Error('The app is not built for these walks yet: npx node tests/phone/build.ts');
  // its last lines would give it another name in error messages
  script ??= new vm.Script(readFileSync(bundle, 'utf8').replaceAll(/^\/\/# source.*/gm, ''), { filename: bundle });
  const world = vm.createContext(vm.constants.DONT_CONTEXTIFY) as unknown as Record<string, unknown>;
  let hasEnded = false;
  const timers = new Set<NodeJS.Timeout>();
  // Without the catch, an error in a callback would reach Node as an uncaught one and could end
  // the whole process.
  const run = (work: () => void) => {
    try {
      if (!hasEnded) work();
    } catch (error) {
      device.report(error);
    }
  };
  // Node turns a timer into a number that clearTimeout and clearInterval accept too, so the app
  // can hold plain numbers as on a phone.
  const keep = (timer: NodeJS.Timeout) => {
    timers.add(timer);
    return Number(timer);
  };
  const startTimer = (work: (...values: unknown[]) => void, time?: number, ...values: unknown[]) => {
    const timer = setTimeout(() => {
      timers.delete(timer);
      run(() => work(...values));
    }, time);
    return keep(timer);
  };

  for (const name of ['console', 'WebAssembly', 'SharedArrayBuffer']) delete world[name];
  shareBytes(world);
  Object.assign(world, {
    device,
    setTimeout: startTimer,
    clearTimeout,
    setInterval: (work: () => void, time: number) => keep(setInterval(() => run(work), time)),
    clearInterval,
    queueMicrotask: (work: () => void) => queueMicrotask(() => run(work)),
    requestAnimationFrame: (draw: (time: number) => void) => startTimer(() => draw(device.now()), 16),
    cancelAnimationFrame: clearTimeout,
    atob,
    btoa,
    TextEncoder,
    TextDecoder,
    nativePerformanceNow: device.now,
    nativeLoggingHook: (text: string, level: number) => {
      if (level >= WARNING) device.report(text);
    },
  });
  script.runInContext(world as vm.Context);
  // The flag is needed beside the clearing, because a queued microtask can't be taken back.
  // clearTimeout stops intervals as well.
  return () => {
    hasEnded = true;
    for (const timer of timers) clearTimeout(timer);
  };
}

const WARNING = 2;

/** Otherwise neither side would know the other's bytes and lists when it sees them. */
function shareBytes(world: Record<string, unknown>): void {
  const kinds = [Uint8Array, Int8Array, Uint16Array, Int16Array, Uint32Array, Int32Array, Float32Array, Float64Array];
  for (const kind of [ArrayBuffer, DataView, ...kinds]) world[kind.name] = kind;
  // A list made in the other context has another Array behind it, so instanceof would say no;
  // Array.isArray knows both. Subclasses inherit this method, so they get the ordinary check.
  Object.defineProperty(Array, Symbol.hasInstance, {
    configurable: true,
    value(one: unknown) {
      return this === Array ? Array.isArray(one) : Function.prototype[Symbol.hasInstance].call(this, one);
    },
  });
}
