import type { Session } from '@supabase/supabase-js';
import { createContext } from 'react';

/** The signed-in student, as the app keeps them on the device. */
export type AuthUser = {
  /** As it was at sign-in or at start: good for the student's id. Requests ask the client for the current token. */
  session: Session;
  onboarding_completed: boolean;
  /** "phone", "email", "google" or "apple" */
  authProvider?: string;
  /** Agreed to marketing text messages on the profile step. */
  sms_consent?: boolean;
};

export type AuthContextValue = {
  user?: AuthUser;
  /** False until the stored student has been restored, or found missing; then true for the whole run. */
  initialized: boolean;
  login: (details: { session: Session; onboarding: boolean; authProvider?: string }) => void;
  /** Without a student it signs out. */
  setUser: (user?: AuthUser) => Promise<void>;
  setUserWithoutProfile: (user?: AuthUser) => Promise<void>;
  logout: () => Promise<void>;
};

/** Outside its provider the context is an empty record. */
export const AuthContext = createContext({} as AuthContextValue);
