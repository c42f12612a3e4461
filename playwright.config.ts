import { existsSync } from 'node:fs';
import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.ts';

const port = process.env.WALK_PORT ?? '4090';
const build = process.env.WALK_BUILD ?? 'dist';
if (!existsSync(build)) throw new Error('The app is not built for these walks yet: npm run build -- --web');

/** Walks through the web build in dist/, at phone size, against a sandbox of their own. */
export default defineConfig({
  testDir: 'tests',
  fullyParallel: true,
  workers: 4,
  // the longest take 45 seconds, and on a busy machine a student's first sync alone may take 40
  timeout: 90_000,
  // one that only passes at the second try is named as flaky in the report
  retries: 1,
  // a busy machine draws late
  expect: { timeout: 15_000 },
  outputDir: 'test-results',
  use: {
    baseURL: `http://127.0.0.1:${port}`,
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findChromium() },
  },
  webServer: {
    command: `node sandbox/main.ts --port ${port} --data memory --web ${build}`,
    url: `http://127.0.0.1:${port}/`,
    // who names a port may have a sandbox there already
    reuseExistingServer: process.env.WALK_PORT !== undefined,
    stdout: 'ignore',
  },
});
