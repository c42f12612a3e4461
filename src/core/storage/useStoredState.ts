import { useEffect, useState } from 'react';
import { keepIfPossible } from './keepIfPossible';
import { kvStore } from './kvStore';

function read<Value>(key: string, startingValue: Value): Value {
  const text = kvStore.getString(key);
  if (!text) return startingValue;
  try {
    return JSON.parse(text);
  } catch {
    return startingValue;
  }
}

/**
 * Like `useState`, kept on the device under `key`. Each use holds its own copy: a change made through one is not seen
 * by another until that one is created anew.
 */
export function useStoredState<Value>(key: string, startingValue: Value) {
  const [value, setValue] = useState<Value>(() => read(key, startingValue));

  useEffect(() => {
    if (key && value !== null && value !== undefined) keepIfPossible(key, JSON.stringify(value));
  }, [key, value]);

  return [value, setValue] as const;
}
