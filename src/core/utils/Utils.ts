import { RequestError } from '@/core/http/RequestError';
import { config } from '@/core/settings/config';
import { openAddress } from '@/platform/openAddress';

const TIMED_OUT = 'Oops! Our system timed out - try restarting the app';

/** Tells two things apart; guards nothing, for it can be guessed. */
export function randomString(): string {
  return Math.random().toString(36).slice(2);
}

/** Looks a place up on the map, such as "Texas A&M, College Station, TX". Rejects when no map can be opened. */
export async function goToGoogleMaps(place: string): Promise<void> {
  // left as they are, these would end the search text
  const query = encodeURI(place).replace(/[&#+=]/g, encodeURIComponent);
  const opened = await openAddress(`https://www.google.com/maps/search/?api=1&query=${query}`);
  if (!opened) throw new Error('The map could not be opened.');
}

export async function goToGoogleMapsLonLat(longitude: number, latitude: number): Promise<void> {
  await goToGoogleMaps(`${latitude},${longitude}`);
}

export function capitalizeFirstLetter(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}

/** "SAINT MARY'S-COLLEGE" → "Saint Marys College" */
export function toTitleCase(text: string): string {
  const words = text.toLocaleLowerCase().replace(/['’]/g, '');
  return (words.match(/[\p{L}\p{M}]+|\p{N}+/gu) ?? []).map(capitalizeFirstLetter).join(' ');
}

/** What to tell the student after a failed request. */
function getRequestError(failure: unknown): { status: number; code: string; message: string } {
  if (!(failure instanceof RequestError)) return { status: 0, code: 'frontend_error', message: TIMED_OUT };
  const { status, data } = failure.response ?? {};
  const error = (data as { error?: { code?: string; message?: string } } | undefined)?.error;
  return { status: status || 999, code: error?.code ?? '', message: error?.message ?? TIMED_OUT };
}

/** The values stand in the address as they are given. */
function createMailtoUrl({ to = '', subject, body }: { to?: string; subject?: string; body?: string }): string {
  const parameters = [subject && `subject=${subject}`, body && `body=${body}`].filter(Boolean);
  return `mailto:${to}${parameters.length > 0 ? '?' : ''}${parameters.join('&')}`;
}

/** 1234567 → "1,234,567" */
function formatNumberWithCommas(number: number | string): string {
  return String(number).replace(/\B(?=(\d{3})+$)/g, ',');
}

/** A school's figures may come as texts, with commas: "35,200". */
const readFigure = (value: number | string | null | undefined) => toNumberOrNull(String(value ?? '').replace(/,/g, ''));

/** 1500 → "1.5k", 2000000 → "2M"; "-" for what is no number, or too large to be one of a school's. */
function formatNumberToShort(value: number | string | null | undefined): string {
  const number = readFigure(value);
  if (number === null || number >= 1e9) return '-';
  if (number < 1000) return String(number);
  const [unit, letter] = number < 1e6 ? [1000, 'k'] : [1e6, 'M'];
  return `${Math.round(number / (unit / 10)) / 10}${letter}`;
}

function scaleData(value: number | string | null | undefined, factor: number): number {
  return (readFigure(value) ?? 0) * factor;
}

/** The value of a JSON text. Null is a value here: only what can't be read gives the fallback. */
function safeParseJSON<Value = unknown>(value: unknown, fallback: Value | null = null): Value | null {
  if (typeof value === 'object') return value as Value | null;
  try {
    return JSON.parse(value as string);
  } catch {
    return fallback;
  }
}

function ensureNumberArray(value: unknown): number[] | null | undefined {
  if (value === null || value === undefined) return value;
  return Array.isArray(value) && value.every((item) => typeof item === 'number') ? value : null;
}

function toNumberOrNull(value: number | string | null | undefined): number | null {
  if (value === null || value === undefined || String(value).trim() === '') return null;
  const number = Number(value);
  return Number.isNaN(number) ? null : number;
}

function epsilonRound(number: number, decimals = 2): number {
  const scale = 10 ** decimals;
  return Math.round((number + Number.EPSILON) * scale) / scale;
}

/** 1 → "1st", 12 → "12th", 22 → "22nd" */
function formatOrdinal(number: number): string {
  const isTeen = [11, 12, 13].includes(number % 100);
  const ending = isTeen ? undefined : ['th', 'st', 'nd', 'rd'][number % 10];
  return `${number}${ending ?? 'th'}`;
}

export const Utils = {
  randomString,
  capitalizeFirstLetter,
  wait: (milliseconds: number) => new Promise<void>((resolve) => setTimeout(resolve, milliseconds)),
  getWeatherImage: (icon: string) => `${config.openWeatherImageUrl}${icon}.png`,
  getRequestError,
  createMailtoUrl,
  arrayInsertAt: <Item>(list: readonly Item[], position: number, item: Item) => [
    ...list.slice(0, position),
    item,
    ...list.slice(position),
  ],
  formatNumberWithCommas,
  formatNumberToShort,
  scaleData,
  safeParseJSON,
  ensureNumberArray,
  toNumberOrNull,
  epsilonRound,
  formatOrdinal,
};
