import { mkdirSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { root } from './steps.ts';

/**
 * Writes the addresses of all pages as types, so that the compiler finds a mistyped one. Expo's own command for it would
 * also write its idea of tsconfig.json and .gitignore into the checkout.
 */
export function writeRouteTypes(): void {
  const expo = createRequire(createRequire(import.meta.url).resolve('expo/package.json'));
  const require = createRequire(expo.resolve('@expo/cli/package.json'));
  const { getTypedRoutesDeclarationFile } = require('@expo/router-server/build/typed-routes/generate');
  const { requireContext } = require('expo-router/internal/testing');
  const { EXPO_ROUTER_CTX_IGNORE } = require('expo-router/_ctx-shared');
  const pages = requireContext(`${root}src/app`, true, EXPO_ROUTER_CTX_IGNORE);
  mkdirSync(`${root}.expo/types`, { recursive: true });
  writeFileSync(`${root}.expo/types/router.d.ts`, getTypedRoutesDeclarationFile(pages));
}
