/** A failure as clients of the tables know it: a code of five characters, and words. */
export class TableError extends Error {
  readonly code: string;
  readonly status: number;
  readonly details: string | null;
  readonly hint: string | null;

  constructor(
    code: string,
    message: string,
    status = statusOf(code),
    details: string | null = null,
    hint: string | null = null,
  ) {
    super(message);
    this.code = code;
    this.status = status;
    this.details = details;
    this.hint = hint;
  }

  /** Postgres's own failures keep their code and words. */
  static from(error: unknown): TableError {
    if (error instanceof TableError) return error;
    const { code, message, detail, hint } = error as { code?: string; message: string; detail?: string; hint?: string };
    if (!code) throw error;
    return new TableError(code, message, statusOf(code), detail ?? null, hint ?? null);
  }
}

function statusOf(code: string): number {
  if (code === '42501') return 403;
  if (code === '42P01') return 404;
  if (code === '23503' || code === '23505') return 409;
  return /^(21|22|23|42)/.test(code) ? 400 : 500;
}
