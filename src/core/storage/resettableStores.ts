/** A store of the store library: also a function, so only its operations tell it from one. */
type Store = { getInitialState: () => object; setState: (state: never, replace: true) => void };
type Resettable = Store | (() => void);

const stores = new Set<Resettable>();

/**
 * Every store in memory that holds something of the student registers here when it is created, so that the next student
 * on this device starts with its defaults. Preferences of the device (sound off, order of sections) don't register.
 */
export const resettableStores = {
  /** Takes a store, or a function that empties whatever else holds something. */
  register(store: Resettable): void {
    stores.add(store);
  },
  resetAll(): void {
    for (const store of stores) {
      try {
        if ('getInitialState' in store) store.setState(store.getInitialState() as never, true);
        else store();
      } catch (error) {
        // one store that fails must not leave the others full
        console.error('[Storage] A store could not be reset', error);
      }
    }
  },
};
