/** Texts under a name of their own in the browser's lasting storage. */
type BrowserStore = {
  get(key: string): string | null;
  set(key: string, value: string): void;
  delete(key: string): void;
  keys(): string[];
};

const memory = new Map<string, string>();

/** Absent in Node; forbidden (it throws) in a window that blocks site data. */
function lastingStorage(): Storage | null {
  try {
    return typeof document === 'undefined' ? null : window.localStorage;
  } catch {
    return null;
  }
}

/** Where the browser offers no storage, the texts live in memory until the page or the test ends. */
export function browserStore(name: string): BrowserStore {
  const prefix = `novari/${name}/`;
  const storage = lastingStorage();
  return {
    get: (key) => (storage ? storage.getItem(prefix + key) : (memory.get(prefix + key) ?? null)),
    set: (key, value) => {
      if (storage) storage.setItem(prefix + key, value);
      else memory.set(prefix + key, value);
    },
    delete: (key) => {
      if (storage) storage.removeItem(prefix + key);
      else memory.delete(prefix + key);
    },
    keys: () =>
      (storage ? Object.keys(storage) : [...memory.keys()])
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length)),
  };
}
