import type { Session } from '@supabase/supabase-js';
import { createContext, type RefObject } from 'react';

export type PhoneRecord = {
  /** In the international form, such as "+12195550114" */
  fullPhoneNumber: string;
  country: Record<string, never>;
};
export type EmailRecord = { email: string };
export type NameRecord = { first: string; last?: string; full: string };

/** What is known of a person before they are signed in. It lives as long as the pages under "/login". */
export type AnonymousContextValue = {
  session?: Session;
  /** How the session came about, such as "phone" or "google" */
  authProvider?: string;
  phoneNumber?: PhoneRecord;
  phoneVerified: boolean;
  email?: EmailRecord;
  emailVerified: boolean;
  fullName: NameRecord;
  referralCode?: string;
  /** True from the sign-in screen's first attempt on: the session that comes then isn't an old one. */
  hasSignInBegun: RefObject<boolean>;
  setSession: (session?: Session) => void;
  setPhoneNumber: (record?: PhoneRecord, verified?: boolean) => Promise<void>;
  setEmailId: (record?: EmailRecord, verified?: boolean) => Promise<void>;
  setName: (name: NameRecord) => void;
  setReferralCode: (code: string) => void;
};

/** Outside its provider the context is an empty record. */
export const AnonymousContext = createContext({} as AnonymousContextValue);
