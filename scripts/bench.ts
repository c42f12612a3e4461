// How fast things are, each beside the least that the same work could take in the same run. `npm run bench` measures all,
// `npm run bench feed games` only what is named.
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { startSandbox } from '../sandbox/startSandbox.ts';
import type { Stage } from './bench/measuring.ts';
import { timeFeed } from './bench/timeFeed.ts';
import { timeGallery } from './bench/timeGallery.ts';
import { timeGames } from './bench/timeGames.ts';
import { timeInterests } from './bench/timeInterests.ts';
import { timeProviders } from './bench/timeProviders.ts';
import { timeQuestionnaire } from './bench/timeQuestionnaire.ts';
import { timeSavedList } from './bench/timeSavedList.ts';
import { timeScholarships } from './bench/timeScholarships.ts';
import { timeSchoolCards } from './bench/timeSchoolCards.ts';
import { timeSchoolPage } from './bench/timeSchoolPage.ts';
import { timeStart } from './bench/timeStart.ts';
import { ensureChromium } from './chromium.ts';
import { mustPass, root, start, step } from './steps.ts';
import { copyWebFiles } from './webFiles.ts';

const folder = mkdtempSync(join(tmpdir(), 'novari-bench-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));

const inBrowser: Record<string, (stage: Stage) => Promise<string>> = {
  start: timeStart,
  questionnaire: timeQuestionnaire,
  feed: timeFeed,
  school: timeSchoolPage,
  cards: timeSchoolCards,
  gallery: timeGallery,
  saved: timeSavedList,
  games: timeGames,
  scholarships: timeScholarships,
  providers: timeProviders,
  interests: timeInterests,
};

const all = ['data', ...Object.keys(inBrowser)];
const asked = process.argv.slice(2);
const unknown = asked.filter((name) => !all.includes(name));
if (unknown.length > 0) {
  console.error(`There is no measurement "${unknown.join('", "')}", only ${all.join(', ')}.`);
  process.exit(1);
}
const wanted = asked.length > 0 ? asked : all;

if (wanted.includes('data')) {
  // typing rows, queries, watches and sync beside the bare database, one file after the other: side by side they would
  // slow each other down
  const benches = start('vitest', ['bench', '--run', '--no-file-parallelism']);
  const code = await new Promise((resolve) => benches.on('close', resolve));
  if (code !== 0) process.exit(1);
}

const chosen = Object.entries(inBrowser).filter(([name]) => wanted.includes(name));
if (chosen.length > 0) {
  mustPass(await copyWebFiles());
  await build(root, 'novari');
  await build(join(root, 'scripts/bench/emptyApp'), 'empty');
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  // each with a back end of its own, so that none finds what another has stored
  for (const [name, measure] of chosen) {
    const novari = await startSandbox({ web: join(folder, 'novari') });
    const empty = await startSandbox({ web: join(folder, 'empty') });
    try {
      console.log(`\n${await measure({ browser, address: novari.address, emptyApp: empty.address })}`);
    } catch (error) {
      console.error(`\n✗ ${name}:`, error);
      process.exitCode = 1;
    }
    await Promise.all([novari.stop(), empty.stop()]);
  }
  await browser.close();
}

/** Into a folder of that name; the command takes the project's own only as its last word. */
async function build(project: string, name: string): Promise<void> {
  const options = ['--platform', 'web', '--output-dir', join(folder, name)];
  mustPass(await step(`${name}, built for the web`, 'expo', ['export', ...options, project]));
}
