import type { PGlite } from '@electric-sql/pglite';
import type { Accounts } from './auth/Accounts.ts';
import type { Outbox } from './auth/Outbox.ts';

/** What the parts of the local back end share. */
export type Sandbox = {
  database: PGlite;
  accounts: Accounts;
  outbox: Outbox;
  /** Run when the sandbox stops, before its database closes. */
  onStop: (step: () => unknown) => void;
};
