/*
 * Passes the app's reports on to Sentry and settles in init what is collected and how much of it.
 * What needs a decision per trace, request or thrown value is left to the functions of
 * crashReportingRules.
 */
import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';
import type { CrashReporting } from './crashReporting.types';
import { groupThrownText, hideQuery, sampleTrace } from './crashReportingRules';

/**
 * Created outside init because two places need the same object: init lists it among the
 * integrations, and registerNavigation hands it the router's container.
 */
const navigation = Sentry.reactNavigationIntegration({
  enableTimeToInitialDisplay: true,
  routeChangeTimeoutMs: 1000,
  ignoreEmptyBackNavigationTransactions: true,
});

export const crashReporting: CrashReporting = {
  // One session in a hundred is recorded, but each one sampled on an error. Profiles are a share
  // of the sampled traces: with 0.05 of them sampled, 0.01 of those makes one in 2000.
  init: ({ address, environment }) =>
    Sentry.init({
      dsn: address,
      enabled: address !== '',
      environment,
      sendDefaultPii: false,
      integrations: [
        navigation,
        Sentry.mobileReplayIntegration({ maskAllText: true, maskAllImages: true, maskAllVectors: true }),
        Sentry.feedbackIntegration(),
        Sentry.consoleLoggingIntegration({ levels: ['warn', 'error'] }),
      ],
      replaysSessionSampleRate: 0.01,
      replaysOnErrorSampleRate: 1,
      profilesSampleRate: 0.01,
      tracesSampler: sampleTrace,
      attachScreenshot: true,
      screenshot: { maskAllText: true, maskAllImages: true },
      attachViewHierarchy: true,
      enableLogs: true,
      beforeBreadcrumb: hideQuery,
      beforeSendSpan: hideQuery,
      // Returning null drops a log, so those of level "trace" aren't sent.
      beforeSendLog: (log) => (log.level === 'trace' ? null : log),
      // The event itself is already in Sentry's form; only the hint still holds what was thrown, a
      // text or an Error.
      beforeSend: (event, hint) => groupThrownText(event, hint.originalException),
    }),
  // The casts only satisfy Sentry's looser type for props; the caller gets back a component with
  // the props it had.
  wrap: <Props extends object>(Root: ComponentType<Props>) =>
    Sentry.wrap(Root as ComponentType<Record<string, unknown>>) as unknown as ComponentType<Props>,
  registerNavigation: (container) => navigation.registerNavigationContainer(container),

  captureException: (error, details) => void Sentry.captureException(error, details),
  captureMessage: (text, details) => void Sentry.captureMessage(text, details),
  addBreadcrumb: (step) => Sentry.addBreadcrumb(step),

  setUser: (user) => Sentry.setUser(user),
  setContext: (name, data) => Sentry.setContext(name, data),
  setTag: (name, value) => Sentry.setTag(name, value),

  logger: Sentry.logger,
  showFeedbackForm: () => Sentry.showFeedbackForm(),
};
