import type { ComponentType } from 'react';

type CrashLevel = 'fatal' | 'error' | 'warning' | 'info' | 'debug';

/** What helps to understand a failure. Never a token, a note or an answer of the student. */
export type CrashDetails = {
  level?: CrashLevel;
  tags?: Record<string, string | number | boolean>;
  extra?: Record<string, unknown>;
  contexts?: Record<string, Record<string, unknown>>;
};

type Log = (text: string, attributes?: Record<string, unknown>) => void;

/** Tells the team of failures on the student's device. Nothing here fails or waits. */
export type CrashReporting = {
  /** Once, when the app loads. Without an address nothing is sent. */
  init(options: { address: string; environment: string }): void;
  /** Goes around the app's outermost component. */
  wrap<Props extends object>(Root: ComponentType<Props>): ComponentType<Props>;
  /** The router's container, so that reports name the screen. */
  registerNavigation(container: unknown): void;

  captureException(error: unknown, details?: CrashDetails): void;
  captureMessage(text: string, details?: CrashDetails): void;
  addBreadcrumb(step: { category: string; message: string; level?: CrashLevel; data?: Record<string, unknown> }): void;

  setUser(user: { id: string; email?: string; username?: string } | null): void;
  setContext(name: string, data: Record<string, unknown> | null): void;
  setTag(name: string, value: string | number | boolean): void;

  logger: { debug: Log; info: Log; warn: Log; error: Log };
  /** A form in which the student tells what went wrong. */
  showFeedbackForm(): void;
};
