import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';

const path = (folder: string) => fileURLToPath(new URL(folder, import.meta.url));

export default defineConfig({
  resolve: {
    alias: [
      { find: /^@\//, replacement: path('./src/') },
      { find: /^@assets\//, replacement: path('./assets/') },
      { find: /^react-native$/, replacement: 'react-native-web' },
    ],
    // a test takes the browser form of every platform pair, as the web build does
    extensions: ['.web.ts', '.web.tsx', '.ts', '.tsx', '.mjs', '.js', '.json'],
  },
  define: { __DEV__: 'true' },
  test: {
    environment: 'node',
    // what a test that passed has printed helps nobody
    silent: 'passed-only',
    diff: { truncateThreshold: 40 },
    // a real database opens slowly while other work keeps the machine busy
    testTimeout: 20_000,
    include: ['src/**/*.test.{ts,tsx}', 'sandbox/**/*.test.ts', 'scripts/**/*.test.ts'],
    benchmark: { include: ['src/**/*.bench.ts', 'sandbox/**/*.bench.ts'] },
  },
});
