// Everything that must hold before a change goes in: types for the phone and for the browser, lint, unit tests, builds
// for both, and walks through them. `--no-walks` leaves out the last two.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildForPhone } from '../tests/phone/build.ts';
import { ensureChromium } from './chromium.ts';
import { writeRouteTypes } from './routeTypes.ts';
import { mustPass, step } from './steps.ts';
import { copyWebFiles } from './webFiles.ts';

const reports = mkdtempSync(join(tmpdir(), 'novari-test-'));
// An exit handler can only finish synchronous work, hence `rmSync`. It also runs after
// `process.exit`, and `force` keeps a folder that is already gone from raising an error.
process.on('exit', () => rmSync(reports, { recursive: true, force: true }));

const walks = !process.argv.includes('--no-walks');
const chromium = walks ? ensureChromium() : '';

writeRouteTypes();
/**
 * Nothing is awaited here, so the checks, the unit tests and the builds overlap. Their results are
 * gathered further down.
 */
const checks = Promise.all([
  step('types for the phone', 'tsc', ['--noEmit']),
  step('types for the browser', 'tsc', ['--noEmit', '-p', 'tsconfig.web.json']),
  step('lint', 'biome', ['check', '--diagnostic-level=error', '.']).then((lint) => {
    if (!lint.passed) console.log('`npx biome check --write .` mends most of it.\n');
    return lint;
  }),
]);
const unitReport = join(reports, 'unit.json');
const unit = step('unit tests', 'vitest', [
  'run',
  '--isolate', // as always, but without its advice to do otherwise
  '--reporter=minimal',
  '--reporter=json',
  `--outputFile.json=${unitReport}`,
]);
/**
 * Expo copies `public/` into its export, so the web build has to wait for the copied files. The
 * phone build starts alongside.
 */
const builds = walks ? [copyWebFiles().then(webBuild), buildForPhone()] : [];
// one look shows everything that is wrong
mustPass(...(await checks), await unit, ...(await Promise.all(builds)));
/**
 * Vitest writes this report at its end, so it can be read only after `unit` has been awaited.
 */
let passed: number = JSON.parse(readFileSync(unitReport, 'utf8')).numPassedTests;

if (walks) {
  const walkReport = join(reports, 'walks.json');
  const result = await step('walks in the browser and on the phone', 'playwright', ['test', '--reporter=list,json'], {
    NOVARI_CHROMIUM: chromium,
    PLAYWRIGHT_JSON_OUTPUT_FILE: walkReport,
  });
  mustPass(result);
  const { stats, suites }: { stats: { expected: number; flaky: number }; suites: Suite[] } = JSON.parse(
    readFileSync(walkReport, 'utf8'),
  );
  // Playwright counts a test that failed and then passed on a retry as flaky, not as expected.
  // With 40 expected and 2 flaky, 42 are added.
  passed += stats.expected + stats.flaky;
  for (const name of suites.flatMap(findFlaky)) console.log(`  only at the second try: ${name}`);
}

console.log(`\n${passed} passed, 0 failed`);

function webBuild() {
  return step('web build', 'expo', ['export', '--platform', 'web', '--output-dir', 'dist']);
}

type Suite = { specs: { title: string; tests: { status: string }[] }[]; suites?: Suite[] };

/**
 * Suites nest, so the search goes down through them and returns one flat list. A spec is named
 * once, even if several of its tests were flaky.
 */
function findFlaky({ specs, suites = [] }: Suite): string[] {
  const flaky = specs.filter(({ tests }) => tests.some(({ status }) => status === 'flaky'));
  return [...flaky.map(({ title }) => title), ...suites.flatMap(findFlaky)];
}
