import type { ColumnDescriptor } from './columnDescriptors';
import type { BackEndType } from './tables';

type Row = Record<string, unknown>;
/** What `typeof` says of a typed value, so that one comparison tells whether there is anything to do. */
type Kind = 'string' | 'number' | 'boolean' | 'object';
type Column = { name: string; kind: Kind; neverNull: boolean };

const kinds: Record<BackEndType, Kind> = {
  bigint: 'number',
  integer: 'number',
  smallint: 'number',
  numeric: 'number',
  boolean: 'boolean',
  json: 'object',
  jsonb: 'object',
  text: 'string',
  'character varying': 'string',
  uuid: 'string',
  date: 'string',
  'timestamp with time zone': 'string',
  'timestamp without time zone': 'string',
};

/**
 * Turns rows of the local database, which holds only texts and whole numbers, into typed ones: flags as booleans,
 * JSON parsed, a school's attributes as fields of the row. Lists of thousands of schools pass through here.
 */
export class SchemaAttributesHandler {
  private readonly columns = new Map<string, Column>();
  private readonly schoolAttributes: Column[] = [];

  /** Where two lists name the same column, the first one counts. */
  constructor(descriptors: readonly ColumnDescriptor[]) {
    for (const { column_name: name, data_type, is_nullable } of descriptors) {
      if (this.columns.has(name)) continue;
      this.columns.set(name, { name, kind: kinds[data_type], neverNull: is_nullable === 'NO' });
    }
    if (this.columns.has('INUN_ID')) this.schoolAttributes = [...this.columns.values()];
  }

  /**
   * The rows in their order, with the named columns typed (all columns without a list) and the others as they are.
   * Rows that are typed already come back equal. A school's damaged `payload` throws.
   */
  toTypedData<Typed extends object = Row>(rows: readonly object[], names?: readonly string[]): Typed[] {
    const chosen = names && new Set(names);
    return rows.map((row) => this.typeRow(row as Row, chosen) as Typed);
  }

  private typeRow(row: Row, chosen: Set<string> | undefined): Row {
    const holdsSchool = this.schoolAttributes.length > 0 && Boolean(row.payload);
    const typed = holdsSchool ? this.readSchool(row.payload) : {};
    for (const name in row) {
      if (holdsSchool && name === 'payload') continue; // its attributes stand on the row now
      const column = !chosen || chosen.has(name) ? this.columns.get(name) : undefined;
      typed[name] = column ? typeValue(column, row[name]) : row[name];
    }
    return typed;
  }

  /** A record of its own, which takes the row's columns too. */
  private readSchool(payload: unknown): Row {
    const school: Row = typeof payload === 'string' ? JSON.parse(payload) : { ...(payload as Row) };
    // walks the list, not the record's keys: a comparison for each instead of a look-up
    for (const column of this.schoolAttributes) {
      const value = school[column.name];
      if (value !== undefined && typeof value !== column.kind) school[column.name] = typeValue(column, value);
    }
    return school;
  }

  /** The value of a JSON text; the fallback when there is none or it can't be read. Objects come back as they are. */
  static safeParseJSON<Value = unknown>(value: unknown, fallback: Value | null = null): Value | null {
    if (value === null || value === undefined) return fallback;
    if (typeof value === 'object') return value as Value;
    try {
      return JSON.parse(value as string);
    } catch {
      return fallback;
    }
  }
}

function typeValue({ kind, neverNull }: Column, value: unknown): unknown {
  if (value === null || value === undefined) return neverNull && kind === 'boolean' ? false : value;
  switch (kind) {
    case 'string':
      return typeof value === 'number' ? String(value) : value;
    case 'number':
      return typeof value === 'string' ? readNumber(value) : value;
    case 'boolean':
      return value !== 'false' && value !== '0' && Boolean(value);
    case 'object':
      return typeof value === 'string' ? readJson(value) : value;
  }
}

/** Ids share columns with numbers: a text that is no number stays a text. */
function readNumber(text: string): number | string {
  const number = Number(text);
  return text.trim() === '' || Number.isNaN(number) ? text : number;
}

function readJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // damaged, or a plain text that was read from JSON before
    return /^\s*[[{]/.test(text) ? null : text;
  }
}
