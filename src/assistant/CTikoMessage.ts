/** From the most to the least urgent: where several messages wait for a screen, the first of these wins. */
export const messagePriorities = ['immediate', 'high', 'medium', 'low'] as const;

/** What a screen hands to Tiko. */
export type CTikoMessageInput = {
  /** A blank text shows no bubble, and takes the screen's earlier message away. */
  text: string;
  priority: (typeof messagePriorities)[number];
  /** The paths on which it may show; without any, the one on which it was sent. */
  showOnScreens?: string[] | 'any' | null;
  /** Milliseconds for which the message is worth showing; without one it stays for good. */
  timeout?: number;
  /** Shows the whole text at once instead of typing it. */
  skipAnimation?: boolean;
  displayType?: string;
};

export type CTikoMessage = CTikoMessageInput & {
  id: string;
  showOnScreens: string[] | 'any';
  displayType: string;
  /** Milliseconds since the epoch, as is `expiresAt`. */
  createdAt: number;
  expiresAt?: number;
};
