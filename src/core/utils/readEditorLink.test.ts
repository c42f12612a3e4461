/*
 * Checks where an editor's link leads: to a page of the app, to an address outside, or nowhere.
 */
import { expect, test } from 'vitest';
import { readEditorLink } from './readEditorLink';

test.each([
  { link: '/explore/games', leads: { page: '/explore/games' } },
  { link: ' explore/games?from=news ', leads: { page: '/explore/games?from=news' } },
  { link: 'novari://school/6573', leads: { page: '/school/6573' } },
  { link: 'novari-staging:///lesson/abc', leads: { page: '/lesson/abc' } },
  { link: 'https://www.lakeside.test/visit?x=1', leads: { address: 'https://www.lakeside.test/visit?x=1' } },
  { link: 'www.lakeside.test', leads: { address: 'https://www.lakeside.test' } },
  { link: 'mailto:hello@lakeside.test', leads: { address: 'mailto:hello@lakeside.test' } },
  { link: 'tel:+16175550100', leads: { address: 'tel:+16175550100' } },
  { link: 'intent://pay#Intent;end', leads: {} },
  { link: 'javascript:alert(1)', leads: {} },
  { link: '//elsewhere.test/page', leads: {} },
  { link: '\\\\elsewhere.test', leads: {} },
  { link: 'novari:////elsewhere.test', leads: { page: '/elsewhere.test' } },
  { link: '', leads: {} },
  { link: null, leads: {} },
])('"$link" leads to $leads', ({ link, leads }) => {
  expect(readEditorLink(link)).toEqual(leads);
});
