/*
 * Makes simple HTML pages as answers. The functions for legal and made-up site pages only choose
 * the words, and page puts them into one layout with status 200.
 */
import { escapeHtml } from '../auth/accountPage.ts';
import { Answer, HttpError } from '../http/Answer.ts';

/**
 * Each entry is spread into the arguments of page, so the title must come first.
 */
const texts: Record<string, [title: string, ...paragraphs: string[]]> = {
  terms: [
    'Terms of use',
    'Novari helps you look for colleges and other paths after high school. Use it kindly and only for yourself.',
    'What the app tells you about a school is meant to help, not to promise anything. Always check deadlines and costs with the school.',
    'This page belongs to the sandbox. A real build leads to the real terms.',
  ],
  privacy: [
    'Privacy policy',
    'Your answers are used to find schools that fit you. Schools see your contact details only after you agree to it.',
    'You can delete your account, and everything with it, in the app’s settings.',
    'This page belongs to the sandbox: what you enter here stays on this computer.',
  ],
};

export function legalPage(name: string): Answer {
  const text = texts[name];
  if (!text) throw new HttpError(404, { error: 'There is no such page' });
  return page(...text);
}

/** Stands for any page of a made-up website. */
export function sitePage(name: string, path: string): Answer {
  // 'Hill-View' with '/visit/campus-map' becomes 'Hill View · visit · campus map'; the empty piece
  // before the first slash is dropped.
  const title = [name, ...path.split('/')].filter(Boolean).join(' · ').replaceAll('-', ' ');
  return page(escapeHtml(title), 'This page belongs to the sandbox. A real build leads to the real one.');
}

/** A plain page to read. */
export function page(title: string, ...paragraphs: string[]): Answer {
  // Title and paragraphs go into the markup as they are, so a caller must first escape text that
  // may hold < or &, as sitePage does with its title.
  const body = paragraphs.map((text) => `<p>${text}</p>`).join('');
  return new Answer(
    200,
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
    <title>${title}</title>
    <style>body{font:18px/1.6 system-ui,sans-serif;max-width:36em;margin:3em auto;padding:0 1.2em;color:#232323}</style>
    <h1>${title}</h1>${body}</html>`,
    { 'content-type': 'text/html; charset=utf-8' },
  );
}
