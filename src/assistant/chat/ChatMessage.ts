import type { ComponentType } from 'react';

export type ChatMessage = {
  id: string;
  /** Markdown. */
  text: string;
  /** The student's own; all others are Tiko's. */
  isUser: boolean;
  /** "component": shows `component` in place of a bubble, with `payload`. */
  type?: string;
  component?: ComponentType<{ payload?: unknown }>;
  payload?: unknown;
  timestamp?: Date;
};
