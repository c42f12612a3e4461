/*
 * Plays the key-value library on plain objects that the system keeps by id. The data comes from
 * `storeOf`, but the listeners belong to one `createMMKV` call, so a change made through one
 * instance isn't told to those of another.
 */
import type { System } from './System';

/** The key-value library. What it stores outlives the app. */
export function keyValueStores(system: System): Record<string, object> {
  const createMMKV = ({ id = 'mmkv.default' } = {}) => {
    const data = system.storeOf(id);
    const listeners = new Set<(key: string) => void>();
    const tell = (key: string) => {
      for (const listener of listeners) listener(key);
    };
    // A value of another type reads as undefined: after `set('a', 1)`, `getString('a')` finds
    // nothing and `getNumber('a')` gives 1.
    const read = (type: string) => (key: string) => (typeof data[key] === type ? data[key] : undefined);
    const remove = (key: string) => {
      const was = key in data;
      delete data[key];
      tell(key);
      return was;
    };
    return {
      id,
      getString: read('string'),
      getNumber: read('number'),
      getBoolean: read('boolean'),
      getBuffer: read('object'),
      set: (key: string, value: unknown) => {
        data[key] = value;
        tell(key);
      },
      remove,
      contains: (key: string) => key in data,
      checkContentChanged: () => undefined,
      getAllKeys: () => Object.keys(data),
      // `Object.keys` takes the list before the first removal, and listeners hear of the keys one
      // by one.
      clearAll: () => Object.keys(data).forEach(remove),
      addOnValueChangedListener: (listener: (key: string) => void) => {
        listeners.add(listener);
        return { remove: () => listeners.delete(listener) };
      },
    };
  };
  return {
    MMKVFactory: { createMMKV, initializeMMKV: () => undefined, defaultMMKVInstanceId: 'mmkv.default' },
    MMKVPlatformContext: { getBaseDirectory: () => '/data', getAppGroupDirectory: () => undefined },
  };
}
