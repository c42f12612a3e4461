/*
 * Checks that names come from the path alone, and that an empty or dots-only last piece becomes
 * `document.pdf`.
 */
import { expect, test } from 'vitest';
import { getFileName } from './SharingUtils';

test.each([
  ['https://files.novari.test/shares/ana.pdf', 'ana.pdf'],
  ['https://files.novari.test/shares/ana.pdf?signature=a/b/../c', 'ana.pdf'],
  ['https://files.novari.test/shares/', 'document.pdf'],
  ['https://files.novari.test/shares/..', 'document.pdf'],
])('%s is stored as %s', (address, name) => {
  expect(getFileName(address)).toBe(name);
});
