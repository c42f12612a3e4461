// How fast things are, each beside the least that the same work could take in the same run: typing rows, queries,
// watches and sync beside the bare database, and the app's first screen beside that of an empty app of the same stack.
import { cpSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { startSandbox } from '../sandbox/startSandbox.ts';
import { countLateFrames, timeGames } from './bench/timeExplore.ts';
import { timeFeed } from './bench/timeFeed.ts';
import { timeInterests } from './bench/timeInterests.ts';
import { timeProviderPages } from './bench/timeProviderPages.ts';
import { timeQuestionnaire } from './bench/timeQuestionnaire.ts';
import { timeSavedList } from './bench/timeSavedList.ts';
import { timeSchoolPage } from './bench/timeSchoolPage.ts';
import { ensureChromium } from './chromium.ts';
import { mustPass, root, start, step } from './steps.ts';
import { copyWebFiles } from './webFiles.ts';

const ROUNDS = 7;

// one file after the other: side by side they would slow each other down
const benches = start('vitest', ['bench', '--run', '--no-file-parallelism']);
const code = await new Promise((resolve) => benches.on('close', resolve));
if (code !== 0) process.exit(1);

const folder = mkdtempSync(join(tmpdir(), 'novari-bench-'));
process.on('exit', () => rmSync(folder, { recursive: true, force: true }));
const emptyApp = join(folder, 'app');
cpSync(join(root, 'scripts/bench/emptyApp'), emptyApp, { recursive: true });
symlinkSync(join(root, 'node_modules'), join(emptyApp, 'node_modules'));
// the command takes the project's folder only as its last word
const exportTo = (project: string, output: string) => ['export', '--platform', 'web', '--output-dir', output, project];

mustPass(await copyWebFiles());
mustPass(await step('empty app', 'expo', exportTo(emptyApp, join(folder, 'empty'))));
mustPass(await step('web build', 'expo', exportTo(root, join(folder, 'novari'))));

const sandboxes = await Promise.all(
  ['empty', 'novari'].map((name) => startSandbox({ port: 0, data: 'memory', web: join(folder, name) })),
);
const browser = await chromium.launch({ executablePath: ensureChromium() });
const [empty, novari] = sandboxes.map(({ address }) => address);
const times = { empty: [] as number[], novari: [] as number[] };
for (let round = 0; round < ROUNDS; round++) {
  times.empty.push(await timeOf(`${empty}/`, (page) => page.getByText('Hello').waitFor()));
  times.novari.push(await timeOf(`${novari}/`, (page) => page.getByRole('textbox').first().waitFor()));
}
const questionnaire = await timeQuestionnaire(browser, `${novari}`);
const schoolPages = [];
for (const saved of [3, 300]) schoolPages.push({ saved, ...(await timeSchoolPage(browser, `${novari}`, saved)) });
const feeds = [];
for (const cards of [60, 1000]) feeds.push({ cards, ...(await timeFeed(browser, `${novari}`, cards)) });
const savedLists = [
  await timeSavedList(browser, `${novari}`, 20),
  await timeSavedList(browser, `${novari}`, 500),
] as const;
const interests = [
  await timeInterests(browser, `${novari}`, 45),
  await timeInterests(browser, `${novari}`, 5000),
] as const;
const games = [await timeGames(browser, `${novari}`, 0), await timeGames(browser, `${novari}`, 500)] as const;
const late = [
  await countLateFrames(browser, `${novari}`, 50),
  await countLateFrames(browser, `${novari}`, 1000),
] as const;
const providerPages = [
  await timeProviderPages(browser, `${novari}`, 12, 5),
  await timeProviderPages(browser, `${novari}`, 1000, 300),
] as const;
await browser.close();
await Promise.all(sandboxes.map((sandbox) => sandbox.stop()));

const [least, ours] = [median(times.empty), median(times.novari)];
console.log(`
First screen after opening the address (median of ${ROUNDS})
  an empty app   ${least.toFixed(0)} ms
  Novari         ${ours.toFixed(0)} ms   ${(ours / least).toFixed(2)} times as long`);
console.log(`
From "Next" to the next question in full, on a slow phone
  between empty pages   ${questionnaire.empty.toFixed(0)} ms
  between questions     ${questionnaire.question.toFixed(0)} ms   ${(questionnaire.question / questionnaire.empty).toFixed(2)} times as long`);
for (const { saved, empty, school, longestFrame } of schoolPages) {
  console.log(`
A school from the press to its name, with ${saved} saved ones, on a slow phone
  an empty page  ${empty.toFixed(0)} ms
  the school     ${school.toFixed(0)} ms   ${(school / empty).toFixed(2)} times as long
  its longest frame while scrolling to the end: ${longestFrame.toFixed(0)} ms`);
}
for (const { cards, feed, bareList, restart } of feeds) {
  console.log(`
Late frames in 50 swipes through a feed of ${cards} cards, on a slow phone
  a bare list    ${bareList}
  the feed       ${feed}   ${(feed / bareList).toFixed(2)} times as many
  its first card after a restart: ${restart.toFixed(0)} ms`);
}

console.log(`
From the press on "Schools" to the first saved one
  with 20 saved schools    ${savedLists[0].firstCard.toFixed(0)} ms
  with 500                 ${savedLists[1].firstCard.toFixed(0)} ms   ${(savedLists[1].firstCard / savedLists[0].firstCard).toFixed(2)} times as long
  the longest frame while a slow phone scrolls through them: ${savedLists[1].longestFrame.toFixed(0)} ms`);

console.log(`
From the press on "Your Interests" to the first row
  with 45 prompts in all   ${interests[0].toFixed(0)} ms
  with 5,000               ${interests[1].toFixed(0)} ms   ${(interests[1] / interests[0]).toFixed(2)} times as long`);

console.log(`
From the press on "Games" to the first card
  the demo's games      ${games[0].toFixed(0)} ms
  with 500 more         ${games[1].toFixed(0)} ms   ${(games[1] / games[0]).toFixed(2)} times as long
Late frames while scrolling through scholarship collections, on a slow phone
  50                    ${(100 * late[0]).toFixed(0)}%
  1,000                 ${(100 * late[1]).toFixed(0)}%`);

console.log(`
From the press to a provider's name, and to the first picture of its gallery
  12 more providers, 5 media       ${providerPages[0].profile.toFixed(0)} ms, ${providerPages[0].gallery.toFixed(0)} ms
  1000 more providers, 300 media   ${providerPages[1].profile.toFixed(0)} ms, ${providerPages[1].gallery.toFixed(0)} ms`);

async function timeOf(address: string, shows: (page: Page) => Promise<void>): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const began = performance.now();
  await page.goto(address, { waitUntil: 'commit' });
  await shows(page);
  const time = performance.now() - began;
  await context.close();
  return time;
}

function median(list: number[]): number {
  return [...list].sort((a, b) => a - b)[Math.floor(list.length / 2)] ?? Number.NaN;
}
