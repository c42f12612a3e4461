import { randomInt } from 'node:crypto';
import { AuthError } from './AuthError.ts';

const lifetime = 10 * 60_000;
const guesses = 10;

/** The codes that wait to be typed in: the latest one for each address, good for one sign-in. */
export class OneTimeCodes {
  private readonly waiting = new Map<string, { code: string; until: number; guesses: number }>();
  private readonly fixedCode?: string;

  constructor(fixedCode?: string) {
    this.fixedCode = fixedCode;
  }

  create(address: string): string {
    const code = this.fixedCode ?? String(randomInt(1_000_000)).padStart(6, '0');
    this.waiting.set(address, { code, until: Date.now() + lifetime, guesses });
    return code;
  }

  /** Uses the code up. */
  redeem(address: string, code: unknown): void {
    const waiting = this.waiting.get(address);
    if (!waiting || waiting.until < Date.now() || waiting.guesses === 0) {
      this.waiting.delete(address);
      throw new AuthError(403, 'otp_expired', 'Token has expired or is invalid');
    }
    if (waiting.code !== String(code)) {
      waiting.guesses -= 1;
      throw new AuthError(403, 'otp_invalid', 'Token is not the one that was sent');
    }
    this.waiting.delete(address);
  }
}
