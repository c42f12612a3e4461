/** The phone's secure store takes only letters, digits, ".", "-" and "_" in a key; "-" marks what was replaced. */
export function secureStoreKey(key: string): string {
  return key.replace(/[^A-Za-z0-9._]/g, (character) => `-${character.charCodeAt(0).toString(16)}-`);
}
