import type { PGlite } from '@electric-sql/pglite';
import { TableError } from './TableError.ts';

/** A table that clients may ask for, with its columns' types. Only names found here ever reach the text of a statement. */
export class Table {
  readonly schema: string;
  readonly name: string;
  private readonly columns: Map<string, string>;

  constructor(schema: string, name: string, columns: Map<string, string>) {
    this.schema = schema;
    this.name = name;
    this.columns = columns;
  }

  get quoted(): string {
    return `${quote(this.schema)}.${quote(this.name)}`;
  }

  /** The column's name, safe to stand in a statement. */
  column(name: string): string {
    this.type(name);
    return quote(name);
  }

  type(name: string): string {
    const type = this.columns.get(name);
    if (type) return type;
    throw new TableError('42703', `column ${this.name}.${name} does not exist`);
  }
}

const schemas = ['public', 'novari'];

/** Knows the tables of the schemas that clients may reach. */
export class Tables {
  private readonly database: PGlite;
  private readonly tables = new Map<string, Table>();

  constructor(database: PGlite) {
    this.database = database;
  }

  async find(schema: string, name: string): Promise<Table> {
    const key = `${schema}.${name}`;
    const known = this.tables.get(key);
    if (known) return known;
    if (!schemas.includes(schema)) throw new TableError('PGRST106', `Invalid schema: ${schema}`, 406);

    const { rows } = await this.database.query<{ name: string; type: string }>(
      `SELECT a.attname AS name, format_type(a.atttypid, a.atttypmod) AS type
       FROM pg_attribute a JOIN pg_class c ON c.oid = a.attrelid JOIN pg_namespace n ON n.oid = c.relnamespace
       WHERE n.nspname = $1 AND c.relname = $2 AND c.relkind IN ('r', 'v') AND a.attnum > 0 AND NOT a.attisdropped`,
      [schema, name],
    );
    if (rows.length === 0) {
      throw new TableError('PGRST205', `Could not find the table '${key}' in the schema cache`, 404);
    }
    const table = new Table(schema, name, new Map(rows.map((column) => [column.name, column.type])));
    this.tables.set(key, table);
    return table;
  }
}

function quote(name: string): string {
  return `"${name.replaceAll('"', '""')}"`;
}
