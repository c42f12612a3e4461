/**
 * A stored moment in the form of DATETIME('now'), inside a query. What this device wrote has that form already; what the
 * back end sent may have "T", fractions or a zone, and would compare wrongly as text.
 */
export const databaseMoment = (column: 'created_at' | 'updated_at') =>
  `coalesce(datetime(${column}), replace(substr(${column}, 1, 19), 'T', ' '))`;
