/*
 * Runs one table of paths through both route questions, so that each row fixes the way back and
 * the header together.
 */
import { expect, test } from 'vitest';
import { shouldShowBackChevron, shouldShowHeader } from './CTIKO_ROUTE_REGISTRY';

// A slash at the end changes nothing. "/schools/lists" keeps its header although "/schools/list"
// is hidden, since a hidden route covers only itself and what follows its slash.
test.each([
  { path: '/application/essay-detail/personal/17', back: true, header: true },
  { path: '/schools/my-list/', back: true, header: true },
  { path: '/schools/my-list/extra', back: false, header: true },
  { path: '/explore/swipes', back: false, header: true },
  { path: '/settings/', back: false, header: false },
  { path: '/settings/interests', back: false, header: false },
  { path: '/schools/lists', back: false, header: true },
  { path: '/application/42/essay-prompts', back: false, header: false },
  { path: '/application/42/essay-prompts/more', back: false, header: true },
  { path: '', back: false, header: false },
])('on "$path" there is a way back: $back, a header: $header', ({ path, back, header }) => {
  expect([shouldShowBackChevron(path), shouldShowHeader(path)]).toEqual([back, header]);
});
