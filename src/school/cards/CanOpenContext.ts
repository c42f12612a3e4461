import { createContext } from 'react';

/** Whether the card around can open. Those in the carousel can't, a copy does it for them: they don't build what only an open card shows. */
export const CanOpenContext = createContext(false);
