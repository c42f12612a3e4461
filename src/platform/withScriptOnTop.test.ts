/*
 * Checks where the script lands: behind the head tag, else behind the doctype, else at the very
 * start. A `<header>` is no head. `*` marks the expected place.
 */
import { expect, test } from 'vitest';
import { withScriptOnTop } from './withScriptOnTop';

test.each([
  {
    html: '<!doctype html><head lang="en"><script>play()</script>',
    page: '<!doctype html><head lang="en">*<script>play()</script>',
  },
  { html: '<!DOCTYPE html>\n<header>Play</header>', page: '<!DOCTYPE html>*\n<header>Play</header>' },
  { html: '<p>Play</p>', page: '*<p>Play</p>' },
])('$html', ({ html, page }) => {
  // "$&" in a name must not repeat the page
  expect(withScriptOnTop(html, 'boot("$&")')).toBe(page.replace('*', () => '<script>boot("$&")</script>'));
});
