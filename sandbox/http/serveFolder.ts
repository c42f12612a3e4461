import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { Answer } from './Answer.ts';
import type { Handler } from './Router.ts';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.wasm': 'application/wasm',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
};

const compress = promisify(gzip);
/** Pictures are compressed already. */
const isCompressible = /^\.(html|js|css|json|wasm|ttf)$/;

/** A file with a hash in its name never changes. The sync engine's own files, a database among them, have short ones. */
const HASHED = /[-.][0-9a-f]{32}\.\w+$|^@powersync\/.+-[\w-]{8}\.(js|wasm)$/;

/** Shows a web build: its files, and the app's one page for every other address. */
export function serveFolder(folder: string): Handler {
  const root = resolve(folder);
  /** By name: the app's script takes a tenth of a second. */
  const compressed = new Map<string, Promise<Buffer>>();
  return async ({ params, headers }) => {
    const name = params['*'] ?? '';
    const file = join(root, name);
    const isInside = file.startsWith(root + sep);
    const body = name && isInside ? await readFile(file).catch(() => undefined) : undefined;
    if (body) {
      const hasHash = HASHED.test(name);
      const answerHeaders = {
        'content-type': types[extname(name)] ?? 'application/octet-stream',
        'cache-control': hasHash ? 'public, max-age=31536000, immutable' : 'no-cache',
      };
      const isSmaller = isCompressible.test(extname(name)) && /\bgzip\b/.test(String(headers['accept-encoding']));
      if (!isSmaller) return new Answer(200, body, answerHeaders);
      const packed = (hasHash && compressed.get(name)) || compress(body);
      if (hasHash) compressed.set(name, packed);
      return new Answer(200, await packed, { ...answerHeaders, 'content-encoding': 'gzip', vary: 'accept-encoding' });
    }
    if (extname(name) && !name.endsWith('.html')) return new Answer(404, 'There is no such file');
    const page = await readFile(join(root, 'index.html')).catch(() => undefined);
    if (!page)
      return new Answer(404, 'The web build is missing: `npm run build` makes it. `npm start` shows the app without.');
    return new Answer(200, page, { 'content-type': types['.html'] ?? '', 'cache-control': 'no-cache' });
  };
}
