/*
 * In a browser, reports go by name to report, under the heading "crashReporting", and not to
 * Sentry. The root component stays unwrapped and the router's container isn't used.
 */
import type { CrashReporting } from './crashReporting.types';
import { report } from './report.web';

const tell = (name: string, data?: unknown) => report('crashReporting', name, data);

/** An error's own fields are hidden from JSON. */
const describe = (error: unknown) =>
  error instanceof Error ? { name: error.name, message: error.message, stack: error.stack } : { message: error };

/**
 * Takes the level first and returns the logger's function: log('warn')('slow') tells "log" with
 * the level "warn" and the text "slow".
 */
const log = (level: string) => (text: string, attributes?: Record<string, unknown>) =>
  tell('log', { level, text, attributes });

export const crashReporting: CrashReporting = {
  init: ({ environment }) => tell('init', { environment }),
  wrap: (Root) => Root,
  registerNavigation: () => undefined,

  // The details are spread beside the error, so level and tags lie at the top; absent details add
  // nothing.
  captureException: (error, details) => tell('exception', { error: describe(error), ...details }),
  captureMessage: (text, details) => tell('message', { text, ...details }),
  addBreadcrumb: (step) => tell('breadcrumb', step),

  setUser: (user) => tell('setUser', { user }),
  setContext: (name, data) => tell('setContext', { name, data }),
  setTag: (name, value) => tell('setTag', { name, value }),

  logger: { debug: log('debug'), info: log('info'), warn: log('warn'), error: log('error') },
  showFeedbackForm: () => tell('showFeedbackForm'),
};
