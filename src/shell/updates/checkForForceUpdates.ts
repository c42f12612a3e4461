import { compare, validateStrict } from 'compare-versions';
import { config } from '@/core/settings/config';
import { withinTime } from '@/core/utils/withinTime';
import { appUpdates } from '@/platform/appUpdates';

type AppVersion = { app_version?: string | null; force_update?: boolean };

/** On a phone a request without an answer never ends by itself, and no other check begins while one runs. */
const PATIENCE = 30_000;

/** Whether the back end no longer serves this build. Fails when it can't be asked or its answer makes no sense. */
export async function checkForForceUpdates(): Promise<boolean> {
  const version = await withinTime(fetchVersion(), PATIENCE);
  if (!version) throw new Error('The version check got no answer');
  const { app_version: wanted, force_update: isForced } = version;
  console.debug('appVersion from db', wanted);
  console.debug('currentVersion', appUpdates.runtimeVersion);
  return isNewer(wanted, appUpdates.runtimeVersion) && isForced === true;
}

async function fetchVersion(): Promise<AppVersion> {
  // not through the app's own clients: this must work for everybody, with a broken session too
  const response = await fetch(`${config.baseUrl}/app/version?release_channel=${encodeURIComponent(config.channel)}`);
  if (!response.ok) throw new Error(`The version check answered ${response.status}`);
  return response.json();
}

export function isNewer(wanted: string | null | undefined, running: string | null | undefined): boolean {
  if (!wanted || !running) return false;
  for (const version of [wanted, running]) {
    if (!validateStrict(version)) throw new Error(`"${version}" is not a full version`);
  }
  return compare(wanted, running, '>');
}
