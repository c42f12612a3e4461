import { column, Schema, Table } from '@powersync/common';
import { type BackEndType, type ColumnDeclaration, type TableName, tables } from './tables';

type IntegerType = 'bigint' | 'integer' | 'smallint' | 'boolean';
type LocalColumn<Declared> = Declared extends IntegerType | `${IntegerType}!`
  ? typeof column.integer
  : typeof column.text;
type LocalTables = {
  [Name in TableName]: Table<{
    -readonly [Column in keyof (typeof tables)[Name]['columns']]: LocalColumn<(typeof tables)[Name]['columns'][Column]>;
  }>;
};

const integerTypes: BackEndType[] = ['bigint', 'integer', 'smallint', 'boolean'];

// SQLite holds whole numbers and texts only: booleans are 0 and 1, JSON and dates are text
const localColumn = (declared: ColumnDeclaration) =>
  integerTypes.some((type) => declared === type || declared === `${type}!`) ? column.integer : column.text;

const localTables = Object.fromEntries(
  Object.entries(tables).map(([name, table]) => [
    name,
    new Table(
      Object.fromEntries(Object.entries(table.columns).map(([key, declared]) => [key, localColumn(declared)])),
      {
        indexes: 'indexes' in table ? Object.fromEntries(Object.entries(table.indexes)) : {},
        localOnly: 'localOnly' in table && table.localOnly,
        trackPrevious: 'merged' in table && { columns: [...table.merged], onlyWhenChanged: true },
      },
    ),
  ]),
) as LocalTables;

/** The schema of the local database. */
export const AppSchema = new Schema(localTables);

/** A row as the local database holds it: `LocalRow<'saved_schools'>`. */
export type LocalRow<Name extends TableName> = (typeof AppSchema)['types'][Name];
