/** Who a call is from, as the session token that came with it says. */
export type SignedIn = {
  id: string;
  sessionId: string;
  /** When the token runs out, in milliseconds. */
  expiresAt: number;
};
