const MOMENT = /^(\d{4}-\d\d-\d\d)(?:[ T](\d\d:\d\d)(?::(\d\d)(?:\.(\d{1,3})\d*)?)?)?\s?(?:Z|([+-]\d\d):?(\d\d)?)?$/;

/**
 * Reads a moment from the database: "2026-11-01 08:30:00", in UTC although no zone stands there; also with "T",
 * fractions of a second, "Z" or an offset such as "+00". Null when there is none or it can't be read.
 *
 * Not for calendar days (birth dates, deadlines): those stay text, or they slip to the day before in America.
 */
export function readDatabaseTime(text: string | null | undefined): Date | null {
  const found = MOMENT.exec(text?.trim() ?? '');
  if (!found) return null;
  const [, day, minute = '00:00', second = '00', fraction = '', offsetHours = '+00', offsetMinutes = '00'] = found;
  // the full ISO form is the only one that every engine reads alike
  const iso = `${day}T${minute}:${second}.${fraction.padEnd(3, '0')}${offsetHours}:${offsetMinutes}`;
  const time = new Date(iso);
  return Number.isNaN(time.getTime()) ? null : time;
}

/** The database's own form of a moment, "YYYY-MM-DD HH:MM:SS" in UTC: sorts and compares with DATETIME('now'). */
export function toDatabaseTime(time: Date): string {
  return time.toISOString().slice(0, 19).replace('T', ' ');
}
