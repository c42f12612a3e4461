/*
 * Sends one-time codes through Supabase, checks them, and turns the outcomes into small result
 * objects. sendOtp stores the recipient in AnonymousContext and both mutations read it back from
 * there, so they refuse to run until a recipient is stored. A refusal by the server comes back as
 * a value with a text. A missing answer is thrown instead: both sending paths catch it and return
 * a general message, while verification lets the mutation reject.
 */
import { type AuthError, isAuthRetryableFetchError, type Session } from '@supabase/supabase-js';
import { useMutation } from '@tanstack/react-query';
import { useContext } from 'react';
import { supabase } from '@/core/session/supabase';
import { storeReviewAccount } from '@/core/settings/config';
import { AnonymousContext } from './AnonymousContext';

export type CodeTarget = { method: 'phone' | 'email'; value: string };
type OtpResult = { success: true; data?: Session } | { success: false; error: string };

const refused = (error: string): OtpResult => ({ success: false, error });

/** By these numbers the code service says that it can't reach a recipient. */
const UNREACHABLE = /60200|21211/;

function explainRefusal({ message }: AuthError, method: CodeTarget['method']): string {
  if (!UNREACHABLE.test(message)) return message;
  return method === 'phone' ? 'The entered number is not a valid phone number' : 'The entered email is not valid';
}

/** Without an answer the client's message is the network's own, such as "Failed to fetch". */
function throwIfUnanswered(error: AuthError | null): void {
  // The client's own error travels on as the cause; null and ordinary refusals pass through
  // untouched.
  if (isAuthRetryableFetchError(error)) throw new Error('', { cause: error });
}

const messageOf = (error: unknown, fallback: string) => (error instanceof Error && error.message) || fallback;

const requestCode = ({ method, value }: CodeTarget) =>
  supabase.auth.signInWithOtp(method === 'phone' ? { phone: value } : { email: value });

async function verify({ method, value }: CodeTarget, code: string): Promise<OtpResult> {
  const { email, code: reviewCode } = storeReviewAccount;
  // The password path needs both settings filled in and an exact match of address and code. The
  // same address with another code goes on to the ordinary check below.
  if (method === 'email' && email && reviewCode && value === email && code === reviewCode) {
    const { data, error } = await supabase.auth.signInWithPassword({ email, password: code });
    throwIfUnanswered(error);
    return data.session ? { success: true, data: data.session } : refused('Invalid verification code');
  }

  const { data, error } = await supabase.auth.verifyOtp(
    method === 'phone' ? { phone: value, token: code, type: 'sms' } : { email: value, token: code, type: 'email' },
  );
  throwIfUnanswered(error);
  if (!error && data.session) return { success: true, data: data.session };
  // A refusal that mentions "expired" in any letter case gives "Code expired". If there is neither
  // an error nor a session, the message is missing and the other text is used.
  return refused(/expired/i.test(error?.message ?? '') ? 'Code expired' : 'Invalid verification code');
}

/** Sign-in by a code that is sent to a phone number or an e-mail address. */
export function useOtpAuth() {
  const { phoneNumber, email, setPhoneNumber, setEmailId, hasSignInBegun } = useContext(AnonymousContext);

  /** Where the last code went. */
  const getTarget = (): CodeTarget | undefined => {
    // The phone number wins when both are stored.
    if (phoneNumber?.fullPhoneNumber) return { method: 'phone', value: phoneNumber.fullPhoneNumber };
    return email?.email ? { method: 'email', value: email.email } : undefined;
  };

  async function sendOtp(target: CodeTarget): Promise<OtpResult> {
    try {
      const { error } = await requestCode(target);
      throwIfUnanswered(error);
      if (error) return refused(explainRefusal(error, target.method));
      const isPhone = target.method === 'phone';
      // Storing one kind of recipient clears the other. Without that, a code sent to an e-mail
      // address after one to a phone would be checked against the old number, because getTarget
      // looks at the phone first. A refused request never gets here and leaves the former
      // recipient in place.
      await Promise.all([
        setPhoneNumber(isPhone ? { fullPhoneNumber: target.value, country: {} } : undefined),
        setEmailId(isPhone ? undefined : { email: target.value }),
      ]);
      return { success: true };
    } catch (error) {
      return refused(messageOf(error, 'Failed to send code'));
    }
  }

  const verifyOtpMutation = useMutation({
    // it rejects when there was no answer: the code may be right, and can be tried again
    mutationFn: async (code: string): Promise<OtpResult> => {
      const target = getTarget();
      if (!target) return refused('No target found');
      // Set before the request goes out, so that it already holds when a session arrives.
      hasSignInBegun.current = true;
      return verify(target, code);
    },
  });

  const resendOtpMutation = useMutation({
    mutationFn: async (): Promise<OtpResult> => {
      const target = getTarget();
      if (!target) return refused('No target found');
      try {
        const { error } = await requestCode(target);
        throwIfUnanswered(error);
        return error ? refused(error.message) : { success: true };
      } catch (error) {
        return refused(messageOf(error, 'Failed to resend code'));
      }
    },
  });

  return { sendOtp, verifyOtpMutation, resendOtpMutation };
}
