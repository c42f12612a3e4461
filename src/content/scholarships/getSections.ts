import type { EntityCollection } from '@/core/cms/EntityCollection';

/** A letter, or a collection below it. */
export type Row = string | EntityCollection;

/** Collections under their first letters, as the rows of one list. */
export function getSections(collections: readonly EntityCollection[]): Row[] {
  const sections = new Map<string, EntityCollection[]>();
  for (const collection of collections) {
    const letter = collection.attributes.name.charAt(0).toUpperCase();
    const members = sections.get(letter);
    if (members) members.push(collection);
    else sections.set(letter, [collection]);
  }
  return [...sections].sort(([a], [b]) => a.localeCompare(b)).flatMap(([letter, members]) => [letter, ...members]);
}
