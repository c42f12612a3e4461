/*
 * Checks the title, picture and placeholder that the contact form gets from route params.
 */
import { expect, test } from 'vitest';
import { readContactTexts } from './readContactTexts';

// Route params can hold anything: `constructor` exists on every plain object without being a
// picture, and a repeated param arrives as an array. One bad value also discards the good title
// beside it.
test.each([
  { is: 'a topic without texts', params: { returnTo: '/settings' }, title: undefined, thiingsIcon: 'lifebuoy' },
  {
    is: 'a topic',
    params: { title: 'Feature Request', thiingsIcon: 'email' },
    title: 'Feature Request',
    thiingsIcon: 'email',
  },
  {
    is: 'a picture that nobody knows',
    params: { title: 'Feature Request', thiingsIcon: 'constructor' },
    title: 'How can we help?',
    thiingsIcon: 'lifebuoy',
  },
  { is: 'two titles', params: { title: ['a', 'b'] }, title: 'How can we help?', thiingsIcon: 'lifebuoy' },
])('the form for $is is headed "$title"', ({ params, title, thiingsIcon }) => {
  const texts = readContactTexts(params);
  expect([texts.title, texts.thiingsIcon, texts.placeholder]).toEqual([
    title,
    thiingsIcon,
    "Tell us what's going on...",
  ]);
});
