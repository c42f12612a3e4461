/*
 * Turns the query string of a call into pieces of SQL: conditions, columns, order and range.
 * Column names pass through the `Table`, which refuses unknown ones and quotes the rest; the
 * values to compare with go into a `Values` and leave a numbered placeholder in the text. One
 * `Values` has to serve a whole statement, since its numbers run on through all the pieces.
 */
import { TableError } from './TableError.ts';
import type { Table } from './Tables.ts';

/** Pieces of a statement: its text with "$1", "$2" …, and the values for them. */
export class Values {
  readonly list: unknown[] = [];

  /**
   * As the first value, `add('18', 'integer')` gives `$1::text::integer`. The type goes into the
   * text as it is, so it must come from the table or be written in the code.
   */
  add(value: unknown, type = 'text'): string {
    this.list.push(value);
    // as text first, so that Postgres itself judges a value that doesn't fit its column
    return `$${this.list.length}::text::${type}`;
  }
}

const comparisons: Record<string, string> = { eq: '=', neq: '<>', gt: '>', gte: '>=', lt: '<', lte: '<=' };
const constants: Record<string, string> = { null: 'NULL', true: 'TRUE', false: 'FALSE', unknown: 'UNKNOWN' };
/**
 * These steer the call itself; as filters they would be looked up as columns and fail.
 */
const reserved = new Set(['select', 'order', 'limit', 'offset', 'on_conflict', 'columns']);

/** The condition that a call's query asks for: `age=gte.18&name=in.(Ana,Ben)&or=(a.eq.1,b.is.null)` */
export function readConditions(query: URLSearchParams, table: Table, values: Values): string {
  // A name may come more than once: `age=gte.18&age=lt.30` gives two conditions, and both must
  // hold.
  const conditions = [...query]
    .filter(([name]) => !reserved.has(name))
    .map(([name, text]) => {
      if (name === 'or' || name === 'and') return group(name, text, table, values);
      if (name === 'not.or' || name === 'not.and') return `NOT ${group(name.slice(4), text, table, values)}`;
      return condition(name, text, table, values);
    });
  return conditions.length > 0 ? `WHERE ${conditions.join(' AND ')}` : '';
}

function condition(name: string, text: string, table: Table, values: Values): string {
  if (text.startsWith('not.')) return `NOT (${condition(name, text.slice(4), table, values)})`;
  // Splits at the first dot only: `eq.a.b` is the operator `eq` with the value `a.b`. Text that
  // doesn't match leaves the operator empty and ends at the error below, once the column is found
  // to exist.
  const [, operator = '', value = ''] = /^(\w+)\.(.*)$/s.exec(text) ?? [];
  const column = table.column(name);
  const type = table.type(name);

  if (comparisons[operator]) return `${column} ${comparisons[operator]} ${values.add(value, type)}`;
  if (operator === 'like' || operator === 'ilike') {
    // Clients write `*` for any characters: `like.An*` looks for `An%`.
    return `${column}::text ${operator.toUpperCase()} ${values.add(value.replaceAll('*', '%'))}`;
  }
  if (operator === 'is' && constants[value]) return `${column} IS ${constants[value]}`;
  if (operator === 'in') {
    const list = splitList(value).map((item) => values.add(unquote(item), type));
    // SQL has no empty `IN ()`, so `in.()` becomes a condition that no row meets.
    return list.length > 0 ? `${column} IN (${list.join(', ')})` : 'FALSE';
  }
  throw new TableError('PGRST100', `"failed to parse filter (${text})"`, 400);
}

function group(kind: string, text: string, table: Table, values: Values): string {
  const parts = splitList(text).map((part) => {
    // A group within a group, such as `not.or(a.eq.1,b.eq.2)`, keeps its brackets here;
    // `splitList` takes them off on the next round.
    const nested = /^(not\.)?(or|and)(\(.*\))$/s.exec(part);
    if (nested) return `${nested[1] ? 'NOT ' : ''}${group(nested[2] ?? '', nested[3] ?? '', table, values)}`;
    const dot = part.indexOf('.');
    return condition(part.slice(0, dot), part.slice(dot + 1), table, values);
  });
  // The brackets hold an OR together when other conditions are joined to it with AND.
  return `(${parts.join(kind === 'or' ? ' OR ' : ' AND ')})`;
}

/** "(a,"b,c",or(d,e))" → its three entries */
function splitList(text: string): string[] {
  const inner = text.replace(/^\(|\)$/g, '');
  const entries: string[] = [];
  let entry = '';
  let depth = 0;
  let isQuoted = false;
  for (let i = 0; i < inner.length; i++) {
    const letter = inner[i] ?? '';
    if (letter === '\\' && isQuoted) {
      // Takes the next character along unseen, so that `\"` doesn't end the quoted part. The
      // backslash stays until `unquote`.
      entry += letter + (inner[++i] ?? '');
      continue;
    }
    if (letter === '"') isQuoted = !isQuoted;
    else if (!isQuoted && letter === '(') depth += 1;
    else if (!isQuoted && letter === ')') depth -= 1;
    if (letter === ',' && depth === 0 && !isQuoted) {
      entries.push(entry);
      entry = '';
    } else {
      entry += letter;
    }
  }
  // The last entry has no comma after it and is added here. Empty text gives no entries rather
  // than one empty entry.
  return inner === '' ? [] : [...entries, entry];
}

function unquote(text: string): string {
  return text.startsWith('"') && text.endsWith('"') ? text.slice(1, -1).replace(/\\(.)/g, '$1') : text;
}

/** `select=id,name,born:dob` as a list of columns; everything without one. */
export function readColumns(query: URLSearchParams, table: Table): string {
  const select = query.get('select')?.replace(/\s/g, '') || '*';
  return select
    .split(',')
    .map((entry) => {
      if (entry === '*') return '*';
      // `born:dob` becomes `"dob" AS "born"`. The alias isn't checked against the table; that it
      // consists of word characters keeps it within its quotes.
      const [, alias, name, cast = ''] = /^(?:(\w+):)?(\w+)(::text)?$/.exec(entry) ?? [];
      if (!name) throw new TableError('PGRST100', `"failed to parse select parameter (${select})"`, 400);
      return `${table.column(name)}${cast} AS "${alias ?? name}"`;
    })
    .join(', ');
}

/** `order=created_at.desc.nullslast,id` */
export function readOrder(query: URLSearchParams, table: Table): string {
  const order = query.getAll('order').join(',');
  if (!order) return '';
  const entries = order.split(',').map((entry) => {
    const [name = '', ...words] = entry.split('.');
    // Ascending unless told otherwise: `created_at.desc.nullslast` becomes `"created_at" DESC
    // NULLS LAST`.
    const direction = words.includes('desc') ? 'DESC' : 'ASC';
    const nulls = words.includes('nullsfirst') ? ' NULLS FIRST' : words.includes('nullslast') ? ' NULLS LAST' : '';
    return `${table.column(name)} ${direction}${nulls}`;
  });
  return `ORDER BY ${entries.join(', ')}`;
}

/** The first row and how many, from the query or a Range header. */
export function readRange(
  query: URLSearchParams,
  header: string | undefined,
): { offset: number; limit: number | null } {
  // The query goes before the header. `10-19` alone means offset 10 and limit 19 - 10 + 1 = 10;
  // `10-` has no end, so the limit is null.
  const [, from, to] = /^(\d+)-(\d*)$/.exec(header ?? '') ?? [];
  const offset = toCount(query.get('offset')) ?? toCount(from) ?? 0;
  return { offset, limit: toCount(query.get('limit')) ?? (to ? Number(to) - offset + 1 : null) };
}

/**
 * Undefined for anything but digits, so that `??` goes on to the next source, while a given 0
 * counts.
 */
function toCount(text: string | null | undefined): number | undefined {
  return text && /^\d+$/.test(text) ? Number(text) : undefined;
}
