import { randomUUID } from 'node:crypto';
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { loadYoga } from 'yoga-layout/load';
import config from '../../../app.config.ts';
import type { System } from '../native/System.ts';
import type { View } from '../native/views/view.types.ts';
import type { Network } from './Network.ts';
import { openDatabase, readDatabase } from './openDatabase.ts';
import { describeProblem } from './reports.ts';
import { runApp } from './runApp.ts';
import { findByName, isField, type Name, press, readFilm, readTexts, type } from './student.ts';

const require = createRequire(import.meta.url);
const engines = Promise.all([loadYoga(), require('canvaskit-wasm/bin/full/canvaskit.js')()]);

/** A busy machine draws late. */
const PATIENCE = 25_000;

/** The app takes a quicker second press for a slip of the finger. */
const BETWEEN_PRESSES = 400;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** A phone with the app on it, and the student who holds it. What the app stores stays when it ends. */
export class Phone {
  readonly network: Network;
  /** What the app has said went wrong. */
  readonly reports: string[] = [];
  private readonly folder = mkdtempSync(join(tmpdir(), 'novari-phone-'));
  private readonly storage = {};
  private pressedAt = 0;
  private running?: { system: System; end: () => void };

  constructor(network: Network) {
    this.network = network;
  }

  /** Starts the app, from its sign, with a link to one of its pages or with a reminder that the student presses. */
  async start({ link, reminder }: { link?: string; reminder?: string } = {}): Promise<void> {
    const [yoga, canvasKit] = await engines;
    const began = performance.now();
    const databases: { close(): void }[] = [];
    let system: System | undefined;
    let hasEnded = false;
    const stop = runApp({
      window: { width: 390, height: 844 },
      link: link ? `${config.scheme}:/${link}` : null,
      pressedReminder: reminder ?? null,
      reactNativeVersion: require('../../../package.json').dependencies['react-native'],
      manifest: JSON.stringify(config),
      storage: this.storage,
      yoga,
      canvasKit,
      now: () => performance.now() - began,
      makeId: randomUUID,
      openDatabase: (name, isReadOnly) => {
        const database = openDatabase(join(this.folder, name), isReadOnly);
        databases.push(database);
        return database;
      },
      request: this.network.request,
      connect: this.network.connect,
      onReady: (made) => {
        system = made as System;
      },
      report: (problem) => {
        const text = describeProblem(problem, !this.network.hasBeenDown);
        if (text && !hasEnded) this.reports.push(text);
      },
    });
    if (!system) throw new Error(`The app did not start.\n${this.reports.join('\n')}`);
    const end = () => {
      hasEnded = true;
      stop();
      system?.views.layout.free();
      this.network.forgetAll();
      for (const database of databases) database.close();
    };
    this.running = { system, end };
    system.startApp();
  }

  get system(): System {
    if (!this.running) throw new Error('The app is closed');
    return this.running.system;
  }

  /** Ends the app as the system does: without a word to it. */
  close(): void {
    this.running?.end();
    this.running = undefined;
  }

  /** Everything that the app has stored, as one text. */
  readStorage(): string {
    const databases = readdirSync(this.folder).filter((name) => !/-(wal|shm|journal)$/.test(name));
    const stored = [this.storage, ...databases.map((name) => readDatabase(join(this.folder, name)))];
    return JSON.stringify(stored, (_, value) => (typeof value === 'bigint' ? String(value) : value));
  }

  throwAway(): void {
    this.close();
    rmSync(this.folder, { recursive: true, force: true });
  }

  /** Follows a link into the running app. */
  open(path: string): void {
    this.system.emit('url', { url: `${config.scheme}:/${path}` });
  }

  /** What a page of the browser does when it leads back into the app. */
  returnFromBrowser(address: string): void {
    this.system.browserPage = undefined;
    this.system.emit('url', { url: address });
    this.system.emit('appStateDidChange', { app_state: 'active' });
  }

  /** The system's Back key. What Android asks over the app hears it first. */
  goBack(): void {
    if (this.system.dialog) this.system.dialog.goBack();
    else this.system.emit('hardwareBackPress');
  }

  /** Waits until nothing has been drawn for a moment, and what was asked for has come. */
  async settle(quiet = 250, timeout = 3000): Promise<void> {
    const { views, device } = this.system;
    const began = device.now();
    const isStill = () => device.now() - Math.max(views.drawnAt, began) > quiet && !this.network.isBusy;
    for (const end = Date.now() + timeout; Date.now() < end && !isStill(); ) await wait(50);
  }

  get texts(): string[] {
    return readTexts(this.system);
  }

  get film(): string | undefined {
    return readFilm(this.system);
  }

  async see(name: Name, isMeant?: (view: View) => boolean): Promise<View> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await wait(50)) {
      const view = findByName(this.system, name, isMeant);
      if (view) return view;
    }
    const question = this.system.dialog && `Android asks:\n${this.system.dialog.text}\n\n`;
    throw new Error(`The phone never showed ${name}. ${question ?? ''}It shows:\n${this.texts.join('\n')}`);
  }

  /** How far from the top of the screen something stands. */
  async measureTop(name: Name): Promise<number> {
    return this.system.views.placeOf(await this.see(name)).y;
  }

  /** Returns the moment when the finger came down. */
  async press(name: Name): Promise<number> {
    const view = await this.see(name);
    await wait(Math.max(0, this.pressedAt + BETWEEN_PRESSES - Date.now()));
    this.pressedAt = Date.now();
    return press(this.system, view);
  }

  /** A double tap whose second half hits what the first has brought to the same place. */
  async pressTwice(name: Name, next: Name): Promise<void> {
    const first = await this.press(name);
    await press(this.system, await this.see(next), first + 200);
  }

  /** What a screen reader does with a slider. */
  async increase(name: Name): Promise<void> {
    this.system.views.send(await this.see(name), 'topAccessibilityAction', { actionName: 'increment' });
  }

  /** Presses a button of what Android asks over the app. */
  async answer(button: string): Promise<void> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await wait(50)) {
      if (this.system.dialog?.press(button)) return;
    }
    throw new Error(`Android never asked for "${button}". It asks: ${this.system.dialog?.text ?? 'nothing'}`);
  }

  /** What stands in a field. */
  async read(field: Name): Promise<unknown> {
    return (await this.see(field, isField)).props.text;
  }

  async type(field: Name, text: string): Promise<void> {
    await type(this.system, await this.see(field, isField), text);
  }
}
