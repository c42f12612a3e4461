/*
 * Ties the paths below /supabase/auth/v1 to the accounts, the waiting codes and the outbox.
 * Signing in with a code takes two calls: `otp` makes the code and puts it in the outbox, `verify`
 * uses it up and opens a session. Both read the address through `readAddress`, whose single
 * spelling lets the second call find the code of the first.
 */
import { Answer } from '../http/Answer.ts';
import type { Call, Router } from '../http/Router.ts';
import type { Sandbox } from '../Sandbox.ts';
import { AuthError } from './AuthError.ts';
import { accountPage, isOwnAddress } from './accountPage.ts';
import { OneTimeCodes } from './OneTimeCodes.ts';
import type { SignedIn } from './SignedIn.ts';

type Address = { by: 'phone' | 'email'; address: string };

/** Signing in, as the client library asks for it. */
export function registerAuth(router: Router, { accounts, outbox }: Sandbox, fixedCode?: string): void {
  // Held in memory only, so a restart forgets the codes that still wait.
  const codes = new OneTimeCodes(fixedCode);
  const path = '/supabase/auth/v1';

  router.post(`${path}/otp`, ({ body }) => {
    const { by, address } = readAddress(body);
    outbox.send(by === 'phone' ? `+${address}` : address, codes.create(address));
    return {};
  });

  router.post(`${path}/verify`, async ({ body }) => {
    const { by, address } = readAddress(body);
    // Throws on a wrong or expired code, so it has to come first: otherwise a mere guess would
    // create an account below.
    codes.redeem(address, body.token);
    return accounts.signIn(await accounts.findOrCreate(by, address, by), by);
  });

  router.post(`${path}/token`, ({ query, body }) => {
    switch (query.get('grant_type')) {
      case 'password':
        return accounts.signInWithPassword(String(body.email).trim().toLowerCase(), String(body.password));
      case 'refresh_token':
        return accounts.refresh(body.refresh_token);
      default:
        throw new AuthError(400, 'validation_failed', 'unsupported_grant_type');
    }
  });

  router.get(`${path}/user`, (call) => accounts.getUser(signedIn(call).id));
  router.put(`${path}/user`, (call) => accounts.update(signedIn(call).id, call.body));
  router.post(`${path}/logout`, async (call) => {
    // Without a scope the student is signed out everywhere.
    await accounts.signOut(signedIn(call), call.query.get('scope') ?? 'global');
    return new Answer(204);
  });

  // The provider's page lives here too: whoever is chosen on it is signed in.
  router.get(`${path}/authorize`, ({ query }) => {
    if (query.get('provider') !== 'google') {
      throw new AuthError(400, 'validation_failed', 'Unsupported provider: provider is not enabled');
    }
    return accountPage(query.get('redirect_to') ?? '');
  });
  router.post(`${path}/authorize`, async ({ body, headers }) => {
    const { email, name, redirect_to: back = '' } = body as Record<string, string>;
    // Comes before an account or session is made, since the tokens are about to be sent to this
    // address.
    if (!isOwnAddress(back, headers.host)) {
      throw new AuthError(400, 'validation_failed', 'The sandbox returns only to the app');
    }
    const { by, address } = readAddress({ email });
    const id = await accounts.findOrCreate(by, address, 'google', { full_name: name, name, email: address });
    // `user` is an object and would turn into "[object Object]" in the parameters. The app can ask
    // for it with the token.
    const { user: _, ...session } = (await accounts.signIn(id, by)) as Record<string, string>;
    // 303 makes the browser follow with a GET. What stands after "#" stays in the browser and is
    // not sent to the server of that address.
    return new Answer(303, undefined, { location: `${back}#${new URLSearchParams(session)}` });
  });
}

function signedIn({ student }: Call): SignedIn {
  if (student) return student;
  throw new AuthError(403, 'bad_jwt', 'invalid JWT: the session is not valid, or not any more');
}

/** Accounts keep a phone number without its "+". */
function readAddress(body: { phone?: unknown; email?: unknown }): Address {
  // "+1 (219) 555-0177" becomes "12195550177". If both a phone number and an e-mail address are
  // given, the phone number wins.
  const phone = String(body.phone ?? '').replace(/[\s()+-]/g, '');
  if (phone) {
    // 8 to 15 digits, the first one not 0.
    if (/^[1-9]\d{7,14}$/.test(phone)) return { by: 'phone', address: phone };
    throw new AuthError(422, 'sms_send_failed', 'Error sending confirmation OTP to provider: 21211 Invalid number');
  }
  const email = String(body.email ?? '')
    .trim()
    .toLowerCase();
  // Asks for a dot after the "@", so "noor@students" is refused.
  if (/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) return { by: 'email', address: email };
  throw new AuthError(422, 'email_address_invalid', 'Error sending confirmation mail: 60200 Invalid address');
}
