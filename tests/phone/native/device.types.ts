import type { Yoga } from 'yoga-layout/load';

/** One connection to a database file. */
export type DatabaseFile = {
  run(sql: string, values?: unknown[]): QueryAnswer;
  loadSyncEngine(): void;
  close(): void;
};
export type QueryAnswer = { columnNames: string[]; rawRows: unknown[][]; rowsAffected: number; insertId: number };

export type WebRequest = { method: string; url: string; headers: [string, string][]; body?: string | Uint8Array };
export type WebAnswer = { status: number; statusText: string; headers: [string, string][]; body: Uint8Array };

export type SocketListener = {
  onOpen(protocol: string): void;
  onText(text: string): void;
  /** In base64. */
  onBytes(bytes: string): void;
  onClose(code: number, reason: string): void;
  onError(message: string): void;
};
export type Socket = {
  sendText(text: string): void;
  sendBytes(base64: string): void;
  close(code?: number, reason?: string): void;
};

/** What the phone's native side finds below it: the hardware, which is Node here. */
export type Device = {
  window: { width: number; height: number };
  /** The address that the app was opened with, if any. */
  link: string | null;
  /** The reminder that it was opened with, by identifier. */
  pressedReminder: string | null;
  reactNativeVersion: string;
  /** The app's public configuration, as the build writes it into the package. */
  manifest: string;
  /** What outlives the app on the phone, by store and key. */
  storage: Record<string, Record<string, unknown>>;
  openDatabase(name: string, isReadOnly: boolean): DatabaseFile;
  /** Ends with an error when there is no network; calling `cancel` ends it too. */
  request(request: WebRequest): { answer: Promise<WebAnswer>; cancel(): void };
  connect(address: string, protocols: string[], listener: SocketListener): Socket;
  /** In milliseconds since the app started. */
  now(): number;
  makeId(): string;
  yoga: Yoga;
  canvasKit: unknown;
  /** Hands over what the walks look at. */
  onReady(system: object): void;
  report(error: unknown): void;
};
