import { type Context, useContext } from 'react';

/** What the parts of a recommendation card share. */
export function useCardContext<Value>(context: Context<Value | null>): Value {
  const value = useContext(context);
  if (!value) throw new Error('Recs provider must have data');
  return value;
}
