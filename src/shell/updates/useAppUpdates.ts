/*
 * Checks for updates shortly after mounting and whenever the app comes back to the front. A check
 * asks for a compulsory version first and for new app code second, and its outcome becomes the
 * hook's state. What follows hangs on the flags of `useUpdateStatus`: an available update is
 * fetched, a pending one is applied by a reload. Once a compulsory version is found, no new check,
 * download or reload is begun.
 */
import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { appUpdates, useUpdateStatus } from '@/platform/appUpdates';
import { crashReporting } from '@/platform/crashReporting';
import { checkForForceUpdates } from './checkForForceUpdates';

const FIRST_CHECK = 3000;
const RELOAD_AFTER_REST = 2000;
/** Without a network these fail all the time, so only one in ten is reported. */
const REPORTED_SHARE = 0.1;

/**
 * `isReady` means that a check has ended, not that it went well: a failed one sets it too, along
 * with `error`.
 */
type UpdateState = { isReady: boolean; forceUpdateRequired: boolean; error?: unknown };

/** Looks for a compulsory version in the store, and keeps the app's code up to date by itself. */
export function useAppUpdates({ authInitialized = true }: { authInitialized?: boolean } = {}): UpdateState {
  const [state, setState] = useState<UpdateState>({ isReady: false, forceUpdateRequired: false });
  const { forceUpdateRequired } = state;
  const isChecking = useRef(false);
  const { isUpdateAvailable, isUpdatePending } = useUpdateStatus();

  // Held in a ref so that it stays the same function and the effect below isn't restarted by a
  // render. `checkOnce` turns failed requests into a state instead of throwing; otherwise
  // `isChecking` would stay true and block later checks.
  const check = useRef(async () => {
    if (isChecking.current) return;
    isChecking.current = true;
    setState(await checkOnce());
    isChecking.current = false;
  }).current;

  useEffect(() => {
    if (forceUpdateRequired) return;
    const timer = setTimeout(check, FIRST_CHECK);
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      // Counts the step to the front only: active, inactive, active makes one check.
      if (last !== 'active' && next === 'active') void check();
      last = next;
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [forceUpdateRequired, check]);

  useEffect(() => {
    if (!isUpdateAvailable || forceUpdateRequired) return;
    appUpdates.fetchUpdate().catch((error) => reportSometimes(error, 'useAppUpdates::fetchUpdate'));
  }, [isUpdateAvailable, forceUpdateRequired]);

  useEffect(() => {
    if (!isUpdatePending || forceUpdateRequired || !authInitialized) return;
    requestIdleCallback(() => {
      setTimeout(() => appUpdates.reload().catch(reportReload), RELOAD_AFTER_REST);
    });
  }, [isUpdatePending, forceUpdateRequired, authInitialized]);

  return state;
}

/**
 * A failure in the first half ends the check without asking for new code. It also leaves
 * `forceUpdateRequired` false, so a lost connection locks nobody out.
 */
async function checkOnce(): Promise<UpdateState> {
  try {
    if (await checkForForceUpdates()) return { isReady: true, forceUpdateRequired: true };
  } catch (error) {
    crashReporting.captureException(error, {
      level: 'warning',
      tags: { updateCheck: 'forceUpdate' },
      extra: { context: 'useAppUpdates::checkForForceUpdates', runtimeVersion: appUpdates.runtimeVersion },
    });
    return { isReady: true, forceUpdateRequired: false, error };
  }
  try {
    await appUpdates.checkForUpdate();
    return { isReady: true, forceUpdateRequired: false };
  } catch (error) {
    reportSometimes(error, 'useAppUpdates::checkForUpdateAsync');
    return { isReady: true, forceUpdateRequired: false, error };
  }
}

function reportSometimes(error: unknown, context: string): void {
  if (error instanceof Error && Math.random() < REPORTED_SHARE) {
    crashReporting.captureException(error, { extra: { context } });
  }
}

/**
 * The two flags can be written as plain `true`, because the effect schedules a reload only when
 * both hold.
 */
function reportReload(error: unknown): void {
  crashReporting.captureException(error, {
    level: 'error',
    tags: { updateCheck: 'reloadAsync' },
    extra: {
      context: 'useAppUpdates::reloadAsync',
      runtimeVersion: appUpdates.runtimeVersion,
      isUpdatePending: true,
      authInitialized: true,
    },
  });
}
