/**
 * A UUID made of a name instead of by chance: devices that can't ask each other give the same thing the same id. It is
 * no secret and no proof.
 */
export function uuidFor(name: string): string {
  const digits = [1, 2, 3, 4].map((seed) => hash(name, seed).toString(16).padStart(8, '0')).join('');
  // "8" is the version for UUIDs of one's own making, the other one the variant
  return digits.replace(/^(.{8})(.{4}).(.{3}).(.{3})(.{12})$/, '$1-$2-8$3-8$4-$5');
}

/** 32 bits, in the manner of MurmurHash3. */
function hash(text: string, seed: number): number {
  let bits = Math.imul(seed, 0x9e3779b1);
  for (let i = 0; i < text.length; i++) {
    bits = Math.imul(bits ^ text.charCodeAt(i), 0xcc9e2d51);
    bits = (bits << 15) | (bits >>> 17);
  }
  bits = Math.imul(bits ^ (bits >>> 16), 0x85ebca6b);
  bits = Math.imul(bits ^ (bits >>> 13), 0xc2b2ae35);
  return (bits ^ (bits >>> 16)) >>> 0;
}
