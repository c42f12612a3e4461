// Everything that must hold before a change goes in: types for the phone and for the browser, lint, unit tests, the web
// build, and walks through the app in a browser. `--no-walks` leaves out the last two.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureChromium } from './chromium.ts';
import { mustPass, step } from './steps.ts';
import { copyWebFiles } from './webFiles.ts';

const reports = mkdtempSync(join(tmpdir(), 'novari-test-'));
process.on('exit', () => rmSync(reports, { recursive: true, force: true }));

const walks = !process.argv.includes('--no-walks');
const chromium = walks ? ensureChromium() : '';

mustPass(
  ...(await Promise.all([
    step('types for the phone', 'tsc', ['--noEmit']),
    step('types for the browser', 'tsc', ['--noEmit', '-p', 'tsconfig.web.json']),
    step('lint', 'biome', ['check', '--diagnostic-level=error', '.']),
  ])),
);

const unitReport = join(reports, 'unit.json');
const unit = step('unit tests', 'vitest', [
  'run',
  '--reporter=default',
  '--reporter=json',
  `--outputFile.json=${unitReport}`,
]);
const build = walks ? copyWebFiles().then(webBuild) : undefined;
mustPass(await unit, ...(build ? [await build] : []));
let passed: number = JSON.parse(readFileSync(unitReport, 'utf8')).numPassedTests;

if (walks) {
  const walkReport = join(reports, 'walks.json');
  const result = await step('walks in the browser', 'playwright', ['test', '--reporter=list,json'], {
    NOVARI_CHROMIUM: chromium,
    PLAYWRIGHT_JSON_OUTPUT_FILE: walkReport,
  });
  mustPass(result);
  const { stats, suites }: { stats: { expected: number; flaky: number }; suites: Suite[] } = JSON.parse(
    readFileSync(walkReport, 'utf8'),
  );
  passed += stats.expected + stats.flaky;
  for (const name of suites.flatMap(findFlaky)) console.log(`  only at the second try: ${name}`);
}

console.log(`\n${passed} passed, 0 failed`);

function webBuild() {
  return step('web build', 'expo', ['export', '--platform', 'web', '--output-dir', 'dist']);
}

type Suite = { specs: { title: string; tests: { status: string }[] }[]; suites?: Suite[] };

function findFlaky({ specs, suites = [] }: Suite): string[] {
  const flaky = specs.filter(({ tests }) => tests.some(({ status }) => status === 'flaky'));
  return [...flaky.map(({ title }) => title), ...suites.flatMap(findFlaky)];
}
