import { existsSync, globSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import babel, { type NodePath } from '@babel/core';
import { expect, test } from 'vitest';

// In a browser a worklet may call any function. A phone runs it in a JavaScript world of its own, where only other
// worklets can be called: anything else ends the app.

const { resolve } = createRequire(import.meta.url);
const plugins = [[resolve('react-native-worklets/plugin'), { disableSourceMaps: true }]];
const plain = { babelrc: false, configFile: false } as const;
const { types } = babel;

type Scope = NodePath['scope'];
type Binding = ReturnType<Scope['getBinding']>;
const scopes = new Map<string, Scope>();

/** The file as the phone gets it, where each worklet is made by a function that is handed all that the worklet uses. */
function read(file: string, source = readFileSync(file, 'utf8')): Scope {
  const known = scopes.get(file);
  if (known) return known;
  const presets = [[resolve('@babel/preset-typescript'), { allExtensions: true, isTSX: file.endsWith('x') }]];
  const { code } = babel.transformSync(source, { ...plain, filename: file, presets, plugins }) ?? {};
  const ast = babel.parseSync(code ?? '', { ...plain, parserOpts: { plugins: ['jsx'] } });
  babel.traverse(ast as babel.types.File, {
    Program: ({ scope }) => {
      scopes.set(file, scope);
    },
  });
  return read(file, source);
}

const makesWorklet = (node: babel.types.Node | null | undefined) =>
  types.isCallExpression(node) &&
  types.isFunctionExpression(node.callee) &&
  Boolean(node.callee.id?.name.endsWith('Factory'));

/** A gesture can say so for its callbacks; the plugin makes worklets of them all the same. */
function staysOnLogicThread(worklet: NodePath | null): boolean {
  const gesture = worklet?.parentPath?.parent;
  return (
    types.isObjectExpression(gesture) &&
    gesture.properties.some((property) => {
      const isSwitch =
        types.isObjectProperty(property) && types.isIdentifier(property.key, { name: 'disableReanimated' });
      return isSwitch && types.isBooleanLiteral(property.value, { value: true });
    })
  );
}

function isPlainFunction(file: string, binding: Binding): boolean {
  const { node, parent } = binding?.path ?? {};
  if (!types.isImportSpecifier(node) || !types.isImportDeclaration(parent)) {
    return types.isFunction(node) || (types.isVariableDeclarator(node) && types.isFunction(node.init));
  }
  const from = parent.source.value;
  const address = from.startsWith('@/') ? `src/${from.slice(2)}` : join(dirname(file), from);
  const source = [`${address}.ts`, `${address}.tsx`].find(existsSync);
  const name = types.isIdentifier(node.imported) ? node.imported.name : node.imported.value;
  return source !== undefined && isPlainFunction(source, read(source).getBinding(name));
}

function findPlainCalls(file: string, source?: string): string[] {
  const found: string[] = [];
  read(file, source).path.traverse({
    CallExpression({ node: { callee }, scope }) {
      if (!types.isIdentifier(callee)) return;
      const own = scope.getBinding(callee.name);
      let binding = own;
      while (binding?.kind === 'param' && makesWorklet(binding.scope.path.parent)) {
        if (staysOnLogicThread(binding.scope.path.parentPath)) return;
        binding = binding.scope.parent.getBinding(callee.name);
      }
      if (binding !== own && isPlainFunction(file, binding)) found.push(`${file}: ${callee.name}`);
    },
  });
  return found;
}

test('a worklet calls no function that is none', () => {
  const wrong = `
    import { toTitleCase } from '@/core/utils/Utils';
    import { pageProgress } from '@/design/carousel/pageProgress';
    const shorten = (text) => text.slice(1);
    useAnimatedStyle(() => ({ width: pageProgress(toTitleCase('a')), height: withTiming(1, {}, () => shorten('b')) }));`;
  expect(findPlainCalls('wrong.ts', wrong)).toEqual(['wrong.ts: toTitleCase', 'wrong.ts: shorten']);

  const files = globSync('src/**/*.{ts,tsx}', { exclude: ['**/*.{test,bench,web,d}.{ts,tsx}'] });
  const withWorklets = files.filter((file) => /reanimated|worklet/.test(readFileSync(file, 'utf8')));
  expect(withWorklets.flatMap((file) => findPlainCalls(file))).toEqual([]);
  // it reads every file that draws, which takes a busy machine half a minute
}, 90_000);
