/*
 * Keeps accounts, sessions and refresh tokens in the database and hands out signed access tokens.
 * Signing in adds a session row and refreshing finds an existing one; both end in `toSession`,
 * which stores a new refresh token and signs an access token for that session. `identify` goes the
 * other way: it checks the signature and then looks for the session row, so deleting that row ends
 * its access tokens before they run out. An instance comes from `open`, because the signing key
 * has to be read from the database first.
 */
import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { PGlite } from '@electric-sql/pglite';
import { errors, jwtVerify, SignJWT } from 'jose';
import { AuthError } from './AuthError.ts';
import type { SignedIn } from './SignedIn.ts';

type Provider = 'phone' | 'email' | 'google';
type AccountRow = {
  id: string;
  email: string | null;
  phone: string | null;
  /**
   * Null for an account made without a password; `signInWithPassword` then answers as it does to a
   * wrong one.
   */
  password_hash: string | null;
  email_confirmed_at: Date | null;
  phone_confirmed_at: Date | null;
  last_sign_in_at: Date | null;
  provider: Provider;
  user_metadata: object;
  created_at: Date;
  updated_at: Date;
};
type NewAccount = {
  id?: string;
  email?: string;
  phone?: string;
  password?: string;
  provider: Provider;
  about?: object;
};

/** Two tabs may refresh with the same token: within this time it is no theft. */
const reuseSeconds = 10;

/** Who has an account, who is signed in, and the tokens that say so. */
export class Accounts {
  private readonly database: PGlite;
  /**
   * The bytes of the secret's hex text as it stands, not decoded: 32 random bytes give 64 letters
   * and so a key of 64 bytes.
   */
  private readonly key: Uint8Array;
  /** How long an access token is good for. */
  private readonly tokenSeconds: number;

  private constructor(database: PGlite, key: Uint8Array, tokenSeconds: number) {
    this.database = database;
    this.key = key;
    this.tokenSeconds = tokenSeconds;
  }

  static async open(database: PGlite, tokenSeconds = 3600): Promise<Accounts> {
    // Adds a key only while the table is empty, so tokens signed earlier over the same database
    // stay valid. It is read back below because this insert may have done nothing.
    await database.query(
      'INSERT INTO sandbox.signing_key SELECT $1 WHERE NOT EXISTS (SELECT 1 FROM sandbox.signing_key)',
      [randomBytes(32).toString('hex')],
    );
    const { rows } = await database.query<{ secret: string }>('SELECT secret FROM sandbox.signing_key');
    return new Accounts(database, new TextEncoder().encode(rows[0]?.secret), tokenSeconds);
  }

  /** The account with this phone number or e-mail address, made now if there is none. */
  async findOrCreate(by: 'phone' | 'email', address: string, provider: Provider, about?: object): Promise<string> {
    // A column name cannot be a query parameter, so `by` is written into the text and must stay
    // one of its two words; the address itself goes in as a parameter.
    const { rows } = await this.database.query<{ id: string }>(`SELECT id FROM auth.users WHERE ${by} = $1`, [address]);
    // `provider` and `about` count only for a new account. Someone who first came with an e-mail
    // code and later picks the same address at Google keeps the provider "email".
    return rows[0]?.id ?? this.create({ [by]: address, provider, about });
  }

  async create({ id, email, phone, password, provider, about = {} }: NewAccount): Promise<string> {
    const { rows } = await this.database.query<{ id: string }>(
      `INSERT INTO auth.users (id, email, phone, password_hash, provider, user_metadata)
       VALUES (coalesce($1, gen_random_uuid()), $2, $3, $4, $5, $6) RETURNING id`,
      [id, email, phone, password && hash(password), provider, about],
    );
    return rows[0]?.id ?? '';
  }

  /** Takes everything along that belongs to the student. */
  async delete(id: string): Promise<void> {
    await this.database.query('DELETE FROM auth.users WHERE id = $1', [id]);
  }

  /**
   * An unknown address, an account without a password and a wrong password get the same answer.
   * The address is compared letter for letter, so the caller has to trim it and put it in lower
   * case.
   */
  async signInWithPassword(email: string, password: string): Promise<object> {
    const { rows } = await this.database.query<AccountRow>('SELECT * FROM auth.users WHERE email = $1', [email]);
    const account = rows[0];
    if (!account?.password_hash || !isPassword(password, account.password_hash)) {
      throw new AuthError(400, 'invalid_credentials', 'Invalid login credentials');
    }
    return this.signIn(account.id);
  }

  /** A new session. `confirmed`: the address that the student has just shown to be hers. */
  async signIn(id: string, confirmed?: 'phone' | 'email'): Promise<object> {
    // With `confirmed` as "email" this also sets email_confirmed_at, and coalesce keeps the time
    // of the first confirmation. Without it only last_sign_in_at changes, as after a password.
    await this.database.query(
      `UPDATE auth.users SET last_sign_in_at = now()
       ${confirmed ? `, ${confirmed}_confirmed_at = coalesce(${confirmed}_confirmed_at, now())` : ''} WHERE id = $1`,
      [id],
    );
    const { rows } = await this.database.query<{ id: string }>(
      'INSERT INTO auth.sessions (user_id) VALUES ($1) RETURNING id',
      [id],
    );
    return this.toSession(rows[0]?.id ?? '');
  }

  /**
   * Each refresh token works once, and again as long as nobody has used the one that it was exchanged for: that answer may
   * have got lost. Whoever comes with an older one has stolen it, or was stolen from: all end there.
   */
  async refresh(token: unknown): Promise<object> {
    // Marks the token and judges it in one statement. coalesce keeps the time of the first use, so
    // coming again does not stretch the ten seconds, and RETURNING sees the new value, so a first
    // use passes. A token used at second 0 passes again at second 5; at second 60 it passes only
    // if no later token of its session has been used.
    const { rows } = await this.database.query<{ session_id: string; is_good: boolean }>(
      `UPDATE auth.refresh_tokens used SET used_at = coalesce(used_at, now()) WHERE token = $1
       RETURNING session_id, used_at > now() - INTERVAL '${reuseSeconds} seconds' OR NOT EXISTS (
         SELECT 1 FROM auth.refresh_tokens later
         WHERE later.session_id = used.session_id AND later.created_at > used.created_at AND later.used_at IS NOT NULL
       ) AS is_good`,
      [String(token)],
    );
    const used = rows[0];
    if (!used) {
      throw new AuthError(400, 'refresh_token_not_found', 'Invalid Refresh Token: Refresh Token Not Found');
    }
    if (!used.is_good) {
      // The whole session goes, not just this token, so access tokens already handed out for it
      // fail in `identify` as well.
      await this.database.query('DELETE FROM auth.sessions WHERE id = $1', [used.session_id]);
      throw new AuthError(400, 'refresh_token_already_used', 'Invalid Refresh Token: Already Used');
    }
    return this.toSession(used.session_id);
  }

  /** Ends this session, the student's other ones, or all of them. */
  async signOut({ id, sessionId }: SignedIn, scope: string): Promise<void> {
    // user_id keeps the deletion to the student's own sessions. A scope other than "local" or
    // "others" falls to ELSE and ends them all.
    await this.database.query(
      `DELETE FROM auth.sessions WHERE user_id = $1 AND CASE $3 WHEN 'local' THEN id = $2 WHEN 'others' THEN id <> $2 ELSE true END`,
      [id, sessionId, scope],
    );
  }

  async getUser(id: string): Promise<object> {
    const { rows } = await this.database.query<AccountRow>('SELECT * FROM auth.users WHERE id = $1', [id]);
    // An account can be deleted after its token was checked, so a missing row is answered as a
    // refusal.
    if (!rows[0]) throw new AuthError(403, 'user_not_found', 'User from sub claim in JWT does not exist');
    return toUser(rows[0]);
  }

  async update(id: string, { email, phone, password, data }: Record<string, unknown>): Promise<object> {
    // A null leaves the old value, so a field can be changed here but not emptied. The metadata is
    // merged key by key at the top level: { name: "Kai" } replaces `name` and keeps `full_name`.
    await this.database.query(
      `UPDATE auth.users SET email = coalesce($2, email), phone = coalesce($3, phone),
         password_hash = coalesce($4, password_hash), user_metadata = user_metadata || $5, updated_at = now()
       WHERE id = $1`,
      [id, email, phone, typeof password === 'string' ? hash(password) : null, data ?? {}],
    );
    return this.getUser(id);
  }

  /** Who holds this access token; null when it is false or too old, or its session has ended. */
  async identify(token: string): Promise<SignedIn | null> {
    try {
      // Naming the algorithm refuses a token whose header asks for another one, or for none. An
      // `exp` in the past throws here too.
      const { payload } = await jwtVerify(token, this.key, { algorithms: ['HS256'], audience: 'authenticated' });
      const { rows } = await this.database.query<{ session_id: string }>(
        'SELECT id AS session_id FROM auth.sessions WHERE id = $1',
        [payload.session_id],
      );
      // The library checks `exp` only if the token has one, so a token without it is turned away
      // here. It counts in seconds, while `expiresAt` is in milliseconds.
      if (!rows[0] || !payload.sub || !payload.exp) return null;
      return { id: payload.sub, sessionId: rows[0].session_id, expiresAt: payload.exp * 1000 };
    } catch (error) {
      // Only the token library's own errors mean a bad token. A failing database is passed on, or
      // it would look as if the student had been signed out.
      if (error instanceof errors.JOSEError) return null;
      throw error;
    }
  }

  /**
   * Expects a session that exists: the account is reached through it, and the code below reads the
   * row without checking for one.
   */
  private async toSession(sessionId: string): Promise<object> {
    const refreshToken = randomBytes(18).toString('base64url');
    // Stores the token and follows it to its session and user in one statement, so the account
    // read is the one that the token belongs to.
    const { rows } = await this.database.query<AccountRow>(
      `WITH token AS (INSERT INTO auth.refresh_tokens (token, session_id) VALUES ($1, $2) RETURNING session_id)
       SELECT u.* FROM token JOIN auth.sessions s ON s.id = token.session_id JOIN auth.users u ON u.id = s.user_id`,
      [refreshToken, sessionId],
    );
    const account = rows[0] as AccountRow;
    // Whole seconds, as JWTs count them. The same number goes into the token and into the answer,
    // so the client and `identify` agree on the end.
    const expiresAt = Math.floor(Date.now() / 1000) + this.tokenSeconds;
    const token = await new SignJWT({
      email: account.email ?? '',
      phone: account.phone ?? '',
      role: 'authenticated',
      session_id: sessionId,
      app_metadata: toAppMetadata(account),
      user_metadata: account.user_metadata,
    })
      .setProtectedHeader({ alg: 'HS256', typ: 'JWT' })
      .setSubject(account.id)
      .setAudience('authenticated')
      .setIssuedAt()
      .setExpirationTime(expiresAt)
      .sign(this.key);
    return {
      access_token: token,
      token_type: 'bearer',
      expires_in: this.tokenSeconds,
      expires_at: expiresAt,
      refresh_token: refreshToken,
      user: toUser(account),
    };
  }
}

/** An account as the client library knows it. */
function toUser({ password_hash, provider, email, phone, ...account }: AccountRow): object {
  // The hash is taken out in the parameter list, so `...account` cannot carry it to the client.
  // The empty texts stand in for null in the address fields.
  return {
    ...account,
    app_metadata: toAppMetadata({ provider }),
    aud: 'authenticated',
    role: 'authenticated',
    email: email ?? '',
    phone: phone ?? '',
    confirmed_at: account.email_confirmed_at ?? account.phone_confirmed_at,
    identities: [],
    is_anonymous: false,
  };
}

const toAppMetadata = ({ provider }: Pick<AccountRow, 'provider'>) => ({ provider, providers: [provider] });

/**
 * Gives "salt:key": 32 hex letters, a colon and 64 more, 97 in all. The salt goes into scrypt as
 * its hex text, so the stored text can be used again without decoding.
 */
function hash(password: string, salt = randomBytes(16).toString('hex')): string {
  return `${salt}:${scryptSync(password, salt, 32).toString('hex')}`;
}

/**
 * Hashes the given password with the salt before the stored colon, then compares the whole texts.
 * timingSafeEqual throws on different lengths, so `stored` must have the form that `hash` makes.
 */
function isPassword(password: string, stored: string): boolean {
  return timingSafeEqual(Buffer.from(hash(password, stored.split(':')[0])), Buffer.from(stored));
}
