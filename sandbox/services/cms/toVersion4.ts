/**
 * The older form of an answer, which clients can ask for: an entry's fields lie under `attributes`, and whatever it
 * refers to (other entries, files) under `data`. Parts without an identity of their own stay as they are.
 */
export function toVersion4(value: unknown): unknown {
  if (!isDocument(value)) return toField(value);
  const { id, documentId, draft: _, ...fields } = value;
  return { id, documentId, attributes: toFields(fields) };
}

type Document = { id: number; documentId: string | null; draft?: boolean; [field: string]: unknown };

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
const isDocument = (value: unknown): value is Document => isObject(value) && 'documentId' in value;
const isEmptyRelation = (value: Document) => value.documentId === null;

const toFields = (fields: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, toField(value)]));

function toField(value: unknown): unknown {
  if (Array.isArray(value)) return value.some(isDocument) ? { data: value.map(toVersion4) } : value.map(toField);
  if (isDocument(value)) return { data: isEmptyRelation(value) ? null : toVersion4(value) };
  return isObject(value) ? toFields(value) : value;
}

/** The newer form, in which nothing is wrapped. */
export function toFlat(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(toFlat);
  if (!isObject(value)) return value;
  if (isDocument(value) && isEmptyRelation(value)) return null;
  const { draft: _, ...fields } = value;
  return Object.fromEntries(Object.entries(fields).map(([name, field]) => [name, toFlat(field)]));
}
