/*
 * Offers the style and key-value objects through the global proxy in which the Nitro library looks
 * for them. The objects are made once, with the module; `install` then publishes the proxy, so
 * nothing can be created before it has run.
 */
import { version } from 'react-native-nitro-modules/package.json';
import { keyValueStores } from './keyValueStores';
import type { System } from './System';
import { styleSheets } from './styleSheets';

/** Libraries in C++ that bring whole objects instead of modules. */
export function nitroModule(system: System): object {
  const objects: Record<string, object> = { ...styleSheets(system), ...keyValueStores(system) };
  const install = () => {
    Object.assign(globalThis, {
      NitroModulesProxy: {
        version,
        buildType: 'debug',
        createHybridObject: (name: string) => {
          // An unknown name throws at once; a known one gives the same object on later calls too.
          if (!objects[name]) throw new Error(`There is no native object "${name}" on this phone`);
          return objects[name];
        },
        hasHybridObject: (name: string) => name in objects,
        isHybridObject: () => true,
        hasNativeState: () => true,
        getAllHybridObjectNames: () => Object.keys(objects),
        updateMemorySize: () => undefined,
        createNativeArrayBuffer: (size: number) => new ArrayBuffer(size),
        // A box merely keeps its value in a closure, so `unbox` returns the very same reference.
        box: (value: unknown) => ({ unbox: () => value }),
      },
    });
  };
  return { install };
}
