import type { Session } from '@supabase/supabase-js';
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { supabase } from '@/core/session/supabase';
import { deviceOwner } from '@/core/storage/deviceOwner';
import { kvStore } from '@/core/storage/kvStore';
import { storageService } from '@/core/storage/storageService';
import { AnonymousContext, type AnonymousContextValue, type NameRecord } from './AnonymousContext';

/** Holds what the sign-in pages learn about a person, so that each step finds what the one before has noted. */
export function AnonymousProvider({ children }: { children: ReactNode }) {
  const [session, setSession] = useState<Session>();
  const [phone, setPhone] = useState<Pick<AnonymousContextValue, 'phoneNumber' | 'phoneVerified'>>({
    phoneVerified: false,
  });
  const [email, setEmail] = useState<Pick<AnonymousContextValue, 'email' | 'emailVerified'>>({ emailVerified: false });
  const [fullName, setFullName] = useState<NameRecord>({ first: '', last: '', full: '' });
  const [referralCode, setReferralCode] = useState<string>();
  const hasSignInBegun = useRef(false);

  useEffect(() => {
    const hold = (latest: Session | null) => {
      // an event without a session is a sign-out: the session at hand may already be the next person's
      if (!latest) return;
      // this page opens while a student is still being signed out: nothing more is asked about them
      const isLeaving = latest.user.id === deviceOwner.get(kvStore, 'entries');
      if (!isLeaving) setSession(latest);
    };
    supabase.auth
      .getSession()
      .then(({ data }) => hold(data.session))
      .catch(() => {});
    const { data } = supabase.auth.onAuthStateChange((event, latest) => {
      console.info(`Supabase auth state change event: ${event}`);
      hold(latest);
    });
    return () => data.subscription.unsubscribe();
  }, []);

  const value = useMemo<AnonymousContextValue>(
    () => ({
      ...phone,
      ...email,
      session,
      authProvider: session?.user.app_metadata.provider,
      fullName,
      referralCode,
      hasSignInBegun,
      setSession,
      async setPhoneNumber(phoneNumber, verified = false) {
        setPhone({ phoneNumber, phoneVerified: phoneNumber ? verified : false });
        if (phoneNumber) await storageService.setPhoneNumber({ phone: phoneNumber, verified });
        else await storageService.deletePhoneNumber();
      },
      async setEmailId(record, verified = false) {
        setEmail({ email: record, emailVerified: record ? verified : false });
        if (record) await storageService.setEmail({ email: record, verified });
        else await storageService.deleteEmail();
      },
      setName(name) {
        setFullName(name);
        void storageService.setName({ name });
      },
      setReferralCode,
    }),
    [session, phone, email, fullName, referralCode],
  );

  return <AnonymousContext value={value}>{children}</AnonymousContext>;
}
