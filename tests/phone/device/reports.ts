/** What the app and its libraries say when a walk has taken the network away. */
const withoutNetwork = /Network request failed|PowerSync|upload stopped|API unavailable|close for the second time/;

/** What is said on this phone although nothing is wrong with the app. */
const harmless = [
  // the app is a file here, without a development server to talk to
  /devtools websocket/,
  // "/_design" shows lists within its page, and a school that isn't there
  /VirtualizedLists should never be nested|School 0 not found/,
  // the library of the sheets gives its animations what only a browser may need
  /Dependencies should only be used on the web/,
  // the sync engine goes on waiting for a connection that the app has closed itself
  /No data received on WebSocket/,
  // what comes too late for a student who has signed out is refused on purpose
  /The student has left/,
];

type Problem = { message?: string; stack?: string | { file?: string; lineNumber?: number }[] };

/** What went wrong, and where in the project; nothing when it doesn't matter. */
export function describeProblem(problem: unknown, hadNetwork: boolean): string | undefined {
  const { message = String(problem), stack = '' } = (problem ?? {}) as Problem;
  if (harmless.some((known) => known.test(message))) return undefined;
  if (!hadNetwork && withoutNetwork.test(message)) return undefined;
  const places =
    typeof stack === 'string'
      ? stack.split('\n').slice(1)
      : stack.map(({ file, lineNumber }) => `    at ${file}:${lineNumber}`);
  const own = places.filter((place) => place.includes('/src/') && !place.includes('node_modules'));
  return [message.slice(0, 1500), ...(own.length > 0 ? own : places).slice(0, 5)].join('\n');
}
