import { HttpError } from '../http/Answer.ts';

/** A refusal as the client library reads it: its `message`, `code` and `status`. */
export class AuthError extends HttpError {
  constructor(status: number, code: string, message: string) {
    super(status, { code: status, error_code: code, msg: message });
  }
}
