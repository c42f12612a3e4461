/*
 * Draws the page on which a made-up person is chosen, and decides which addresses may receive
 * tokens. The forms name no action, so they post to the address that the page came from, where
 * `registerAuth` reads the name, e-mail address and `redirect_to`. The return address is only
 * carried along by the page; `isOwnAddress` judges it when the form comes back.
 */
import { Answer } from '../http/Answer.ts';

const people = [
  { name: 'Amara Grace Okafor', email: 'amara@students.novari.test', note: 'new to Novari' },
  { name: 'Kai', email: 'kai@students.novari.test', note: 'new to Novari, goes by one name' },
  { name: 'Hana Lindqvist', email: 'hana@students.novari.test', note: 'a senior with a list of schools' },
];

/** The provider's "Choose an account", played by the sandbox. */
export function accountPage(back: string): Answer {
  // Only `back` comes from the request and is escaped. The entries of `people` are written out as
  // they stand, so they have to stay free of HTML signs.
  const person = ({ name, email, note }: (typeof people)[number]) => `
    <form method="post">
      <input type="hidden" name="redirect_to" value="${escapeHtml(back)}">
      <input type="hidden" name="name" value="${name}">
      <button name="email" value="${email}"><b>${name}</b><span>${email} · ${note}</span></button>
    </form>`;
  const html = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Choose an account</title>
<style>
  body { font: 16px/1.4 system-ui, sans-serif; color: #222; max-width: 24rem; margin: 3rem auto; padding: 0 1rem }
  button, input { font: inherit; width: 100%; padding: .75rem 1rem; box-sizing: border-box; margin: .25rem 0;
    border: 1px solid #ccc; border-radius: .75rem; background: #fff; text-align: left }
  button { cursor: pointer } button:hover { background: #f4f1fb }
  span { display: block; color: #666; font-size: .85rem }
  .continue { background: #5b3df5; color: #fff; text-align: center } .continue:hover { background: #4a2fd6 }
  h2 { font-size: 1rem; margin: 2rem 0 .25rem }
</style>
<h1>Choose an account</h1>
<p>This page plays Google, and these people are made up.</p>
${people.map(person).join('')}
<h2>Somebody else</h2>
<form method="post">
  <input type="hidden" name="redirect_to" value="${escapeHtml(back)}">
  <input name="name" aria-label="Name" placeholder="Name" required>
  <input name="email" type="email" aria-label="Email" placeholder="Email" required>
  <button class="continue">Continue</button>
</form>
</html>`;
  return new Answer(200, html, { 'content-type': 'text/html; charset=utf-8' });
}

/** The tokens go only to the app: to its own scheme, to this computer, or to where the sandbox itself was reached. */
export function isOwnAddress(address: string, host = ''): boolean {
  // A text that is no full address, such as "/signed-in", makes `new URL` throw and so counts as
  // foreign.
  try {
    const { protocol, hostname } = new URL(address);
    if (/^(novari(-\w+)?|exp):$/.test(protocol)) return true;
    // Only host names are compared, without ports: reached as "my-laptop:4000", the sandbox also
    // returns to an app at "my-laptop:8081".
    return (
      /^https?:$/.test(protocol) &&
      ['localhost', '127.0.0.1', '[::1]', new URL(`http://${host}`).hostname].includes(hostname)
    );
  } catch {
    return false;
  }
}

/**
 * Writes each sign as its number, so a double quote becomes &#34; and cannot end the attribute
 * that it stands in.
 */
export function escapeHtml(text: string): string {
  return text.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);
}
