// Builds the app and runs it on a connected phone or an emulator, against the local back end unless the settings say
// otherwise.
import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { delimiter, join } from 'node:path';
import { root, start } from './steps.ts';

const port = '4000';

const adb = findAdb();
if (!adb) {
  console.error(`Running on a phone or an emulator needs the Android SDK, which was not found here.
Android Studio brings it; if it is installed already, name its folder in ANDROID_HOME.
Without it, \`npm start\` shows the same app in a browser.`);
  process.exit(1);
}

// `npm start` may have one running already
const isRunning = await fetch(`http://127.0.0.1:${port}/sandbox/outbox`).then(
  ({ ok }) => ok,
  () => false,
);
const sandbox = isRunning ? undefined : start(process.execPath, [`${root}sandbox/main.ts`, '--port', port]);
// as soon as a device is there, this machine's port is one of its own: on a cable, by air or in an emulator
const cable = start(adb, ['wait-for-device', 'reverse', `tcp:${port}`, `tcp:${port}`]);
const settings = { EXPO_PUBLIC_SANDBOX_URL: process.env.EXPO_PUBLIC_SANDBOX_URL ?? `http://127.0.0.1:${port}` };
const app = start('expo', ['run:android', ...process.argv.slice(2)], settings);
app.on('exit', (code) => end(code ?? 0));
process.on('SIGINT', () => end(0));
process.on('SIGTERM', () => end(0));

function end(code: number): never {
  for (const child of [sandbox, cable, app]) child?.kill();
  process.exit(code);
}

/** The SDK's own tool for devices: where a setting names the SDK, where Android Studio puts it, or on PATH. */
function findAdb(): string | undefined {
  const { ANDROID_HOME, ANDROID_SDK_ROOT, LOCALAPPDATA = '', PATH = '' } = process.env;
  const usual = [
    join(homedir(), 'Android/Sdk'),
    join(homedir(), 'Library/Android/sdk'),
    join(LOCALAPPDATA, 'Android/Sdk'),
  ];
  const folders = [ANDROID_HOME, ANDROID_SDK_ROOT, ...usual]
    .filter((sdk) => sdk !== undefined)
    .map((sdk) => join(sdk, 'platform-tools'));
  const name = process.platform === 'win32' ? 'adb.exe' : 'adb';
  return [...folders, ...PATH.split(delimiter)].map((folder) => join(folder, name)).find(existsSync);
}
