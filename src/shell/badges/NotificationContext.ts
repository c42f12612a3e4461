import { createContext } from 'react';

export type TabBadges = {
  /** How many recommendations wait for the student's answer */
  matchesNotification: number;
  setMatchesNotification: (count: number) => void;
  /** Above 0, the Schools tab has a dot. */
  matchesCycleNotification: number;
  resetMatchesCycleNotification: () => void;
  /** The student has looked at the recommendations: from then on only new ones bring the dot back. */
  sessionViewed: boolean;
  setSessionViewed: (viewed: boolean) => void;
  /** A school was saved since the student last looked at the saved ones. */
  savedNotification: boolean;
  setSavedNotification: (saved: boolean) => void;
  /** A college or programme has sent something that the student hasn't seen. */
  highlightsNotification: boolean;
  setHighlightsNotification: (waiting: boolean) => void;
  /** After the student has cleared their history. */
  reset: () => Promise<void>;
};

/** Outside its provider the context is an empty record. */
export const NotificationContext = createContext({} as TabBadges);
