// What the compiler and the lint can't see in the app's own code.
import { globSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { root } from './steps.ts';

/**
 * Paths are relative to the project's root, so a failed test names the file.
 */
const find = (pattern: string, exclude: string[] = []) =>
  globSync(pattern, { cwd: root, exclude }).map((file) => ({ file, text: readFileSync(root + file, 'utf8') }));

test('an address that goes on after a parameter leads to a page', () => {
  // the compiler takes `/school/${id}/anything` for a school with a long id
  const pages = globSync('**/*.tsx', { cwd: `${root}src/app` }).map((file) =>
    file.replace(/\(.*?\)\/|(\/index)?(\.(android|web))?\.tsx$/g, '').split('/'),
  );
  // Placeholders go first, or a `?` inside one would cut the address short.
  // `/school/${id}/anything` becomes `school`, `$`, `anything` and fits a page
  // `school/[id]/anything`.
  const isPage = (address: string) => {
    const parts = address
      .replace(/\$\{.*?\}/g, '$')
      .replace(/[?#].*/, '')
      .split('/')
      .slice(1);
    // A page's parameter takes any part, and a part with a placeholder fits any name.
    const fits = (part: string, index: number) =>
      part === parts[index] || part.startsWith('[') || parts[index]?.includes('$');
    return pages.some((page) => page.length === parts.length && page.every(fits));
  };
  // those in core and services are the back end's
  const addresses = find('src/**/*.{ts,tsx}', ['src/{core,services}/**']).flatMap(({ file, text }) =>
    Array.from(text.matchAll(/`(\/[a-z-]+\/\$\{[^`]*)`/g), ([, address = '']) => ({ file, address })),
  );
  // Without a single match the next check would pass on an empty list.
  expect(addresses.length).toBeGreaterThan(0);
  expect(addresses.filter(({ address }) => !isPage(address))).toEqual([]);
});

// `inputs` and `services` don't list each other, so neither may import the other.
test.each<{ folder: string; uses: string[] }>([
  { folder: 'platform', uses: [] },
  { folder: 'core', uses: ['platform'] },
  { folder: 'design', uses: ['core', 'platform'] },
  { folder: 'inputs', uses: ['core', 'design', 'platform'] },
  { folder: 'services', uses: ['core', 'design', 'platform'] },
])('$folder imports nothing from above it', ({ folder, uses }) => {
  // Tests, benchmarks and galleries are left out, so they may import from above. `@/core/x` counts
  // as `core`.
  const others = find(`src/${folder}/**/*.{ts,tsx}`, ['**/*.{test,bench,gallery}.*']).flatMap(({ file, text }) =>
    Array.from(text.matchAll(/from '@\/(\w+)/g), ([, from = '']) => ({ file, from })),
  );
  // A folder may always import from itself.
  expect(others.filter(({ from }) => from !== folder && !uses.includes(from))).toEqual([]);
});
