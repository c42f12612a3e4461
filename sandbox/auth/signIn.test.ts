/*
 * Drives the sandbox over HTTP with the real client library, and looks into its outbox, accounts
 * and database for what a client cannot see or do. One sandbox serves all the tests, so accounts
 * stay from one test to the next. The `signIn` helper returns to the same account by default, but
 * opens a new session each time, and that session is what the tests use up or end.
 */
import { createClient, type Session } from '@supabase/supabase-js';
import { SignJWT } from 'jose';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startSandbox } from '../startSandbox.ts';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox();
}, 60_000);
afterAll(() => sandbox.stop());

/**
 * Each client keeps its session to itself and in memory, so two of them behave like two devices.
 */
const createApp = () =>
  createClient(`${sandbox.address}/supabase`, 'sandbox-anonymous', { auth: { persistSession: false } });

async function signIn(email = 'noor@students.novari.test') {
  const app = createApp();
  await app.auth.signInWithOtp({ email });
  // The outbox lists the latest message first, so this is the code just sent even if the address
  // had others before.
  const token = sandbox.outbox.read(email)[0]?.code ?? '';
  const { data } = await app.auth.verifyOtp({ email, token, type: 'email' });
  return { app, session: data.session as Session };
}

test.each([
  { by: 'phone', to: '+12195550177', type: 'sms', profile: { phone: '+12195550177', email: null } },
  { by: 'email', to: 'li@novari.test', type: 'email', profile: { phone: null, email: 'li@novari.test' } },
])(
  'a code sent by $by signs in once, to a profile that is still to be filled in',
  async ({ by, to, type, profile }) => {
    const { auth } = createApp();
    const address = { [by]: to } as { phone: string };
    await auth.signInWithOtp(address);
    const code = sandbox.outbox.read(to)[0]?.code ?? '';
    const verify = (token: string) => auth.verifyOtp({ ...address, token, type: type as 'sms' });

    // Picks a code that is surely wrong, even if the real one happens to be 111111. It costs one
    // guess, and the real code still works afterwards.
    const wrong = await verify(code === '111111' ? '222222' : '111111');
    expect(wrong.error?.message).not.toMatch(/expired/);
    const { data } = await verify(code);
    // The first success removed the code, so the second try is answered like an expired one.
    expect((await verify(code)).error?.message).toMatch(/expired/);
    expect(data.user?.app_metadata.provider).toBe(by);

    // The app's own profile row, apart from the account: here the phone number has its "+" again.
    const { rows } = await sandbox.database.query('SELECT phone, email, dob FROM users WHERE id = $1', [data.user?.id]);
    expect(rows).toEqual([{ ...profile, dob: null }]);
  },
);

// "+1219" leaves four digits where at least eight are needed, and "noor@students" has no dot after
// the "@".
test.each([
  { by: 'phone', to: '+1219', message: '21211' },
  { by: 'email', to: 'noor@students', message: '60200' },
])('no code goes to "$to"', async ({ by, to, message }) => {
  const { error } = await createApp().auth.signInWithOtp({ [by]: to } as { phone: string });
  expect(error?.message).toContain(message);
});

test('a password signs in, another one does not', async () => {
  const email = 'reviewer@novari.test';
  // Signing in with a code makes accounts without a password, so this one is made directly.
  await sandbox.accounts.create({ email, password: '482913', provider: 'email' });
  const { auth } = createApp();
  expect((await auth.signInWithPassword({ email, password: '482914' })).error?.message).toBe(
    'Invalid login credentials',
  );
  expect((await auth.signInWithPassword({ email, password: '482913' })).data.user?.email).toBe(email);
});

test('a refresh token works until the next one is used: whoever comes with it later ends the session', async () => {
  const { session } = await signIn();
  const refresh = (refresh_token = '') => createApp().auth.refreshSession({ refresh_token });
  // Moves each use a minute into the past, beyond the ten seconds, without waiting for it. Tokens
  // not used yet have no time and stay as they are.
  const letTimePass = () =>
    sandbox.database.query(`UPDATE auth.refresh_tokens SET used_at = used_at - INTERVAL '1 minute'`);
  await refresh(session.refresh_token);
  expect((await refresh(session.refresh_token)).error).toBeNull(); // a second tab, at the same moment
  await letTimePass();
  // The ten seconds are over, but neither token handed out above has been used, so the first one
  // still counts.
  const { data } = await refresh(session.refresh_token); // a phone that never got the first answer
  expect(data.session?.user.id).toBe(session.user.id);

  // Now a later token of the session has been used, which is what turns the first one into a
  // stolen one.
  const next = await refresh(data.session?.refresh_token);
  expect((await refresh(session.refresh_token)).error?.code).toBe('refresh_token_already_used');
  // Even the newest token, never used, is gone: the line above ended the session, and its tokens
  // went with it.
  expect((await refresh(next.data.session?.refresh_token)).error?.code).toBe('refresh_token_not_found');
});

// Both sign in to the same account, so only their sessions tell them apart.
test('signing out on one device leaves the others signed in', async () => {
  const phone = await signIn();
  const laptop = await signIn();
  await phone.app.auth.signOut({ scope: 'local' });
  // The token itself has not run out; it fails because its session row is gone.
  expect(await sandbox.accounts.identify(phone.session.access_token)).toBeNull();
  expect(await sandbox.accounts.identify(laptop.session.access_token)).toMatchObject({ id: laptop.session.user.id });
  await laptop.app.auth.signOut({ scope: 'global' });
  expect(await sandbox.accounts.identify(laptop.session.access_token)).toBeNull();
});

test('the provider’s page sends a chosen person back to the app with a session', async () => {
  const { auth } = createApp();
  // With skipBrowserRedirect the library only returns the address of the provider's page, and the
  // test plays the browser.
  const { data } = await auth.signInWithOAuth({
    provider: 'google',
    options: { redirectTo: 'http://localhost:8081/signed-in', skipBrowserRedirect: true },
  });
  const page = await fetch(data.url ?? '');
  expect(await page.text()).toContain('value="http://localhost:8081/signed-in"');

  // Sends what the page's form would send. The redirect is not followed, so that its status and
  // location can be read.
  const choose = (redirect_to: string) =>
    fetch(data.url ?? '', {
      method: 'POST',
      redirect: 'manual',
      body: new URLSearchParams({ redirect_to, name: 'Amara Grace Okafor', email: 'amara@students.novari.test' }),
    });
  expect((await choose('https://elsewhere.test/')).status).toBe(400);
  const [back, tokens] = (await choose('http://localhost:8081/signed-in')).headers.get('location')?.split('#') ?? [];
  expect(back).toBe('http://localhost:8081/signed-in');
  const { access_token = '', refresh_token = '' } = Object.fromEntries(new URLSearchParams(tokens));
  const { data: signedIn } = await auth.setSession({ access_token, refresh_token });
  expect(signedIn.user?.user_metadata.full_name).toBe('Amara Grace Okafor');
  // Choosing an account at the provider confirms the e-mail address, as a code would.
  expect(signedIn.user?.email_confirmed_at).toBeTruthy();
});

test('a token that the sandbox did not sign, or that is too old, opens nothing', async () => {
  const { session } = await signIn();
  // The claims are the middle one of the token's three parts, and readable without the key.
  const claims = JSON.parse(Buffer.from(session.access_token.split('.')[1] ?? '', 'base64url').toString());
  const { rows } = await sandbox.database.query<{ secret: string }>('SELECT secret FROM sandbox.signing_key');
  const sign = (secret = '', changed = {}) =>
    new SignJWT({ ...claims, ...changed }).setProtectedHeader({ alg: 'HS256' }).sign(new TextEncoder().encode(secret));
  // Names no algorithm and ends in a dot with no signature behind it.
  const unsigned = `${Buffer.from('{"alg":"none"}').toString('base64url')}.${session.access_token.split('.')[1]}.`;

  // The counterpart to the loop: a token built the same way with the right key is accepted, so the
  // refusals below come from what was changed.
  expect(await sandbox.accounts.identify(await sign(rows[0]?.secret))).not.toBeNull();
  // A wrong key, an end one second before the token was issued, and no signature.
  for (const token of [await sign('a guess'), await sign(rows[0]?.secret, { exp: claims.iat - 1 }), unsigned]) {
    expect(await sandbox.accounts.identify(token)).toBeNull();
    // The same token is tried on a data call too, which has to refuse it with 401 rather than
    // answer as if nobody were signed in.
    const { error, status } = await createApp().from('users').select().setHeader('Authorization', `Bearer ${token}`);
    expect({ code: error?.code, status }).toEqual({ code: 'PGRST301', status: 401 });
  }
});
