/*
 * Brings together what is new for the student from four sources: the stored flag for saved
 * schools, the query for matches, a live subscription and the content cards. Their effects all
 * write to one `badges` state, which goes to the screens through the context together with the
 * functions that change it. Each write merges into the latest state, so sources that report at the
 * same time don't undo each other. The effects run in the order in which they stand, and the one
 * that clears everything for another student has to stay first.
 */
import { type ReactNode, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { AuthContext } from '@/core/session/AuthContext';
import { storageService } from '@/core/storage/storageService';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useGetMatchesQuery } from '@/services/schools/useGetMatchesQuery';
import { EventHandler } from '../events/EventHandler';
import { NOVARI_EVENTS } from '../events/NOVARI_EVENTS';
import { NotificationContext, type TabBadges } from './NotificationContext';
import { useBrazeStore } from './useBrazeStore';

const none = {
  matchesNotification: 0,
  matchesCycleNotification: 0,
  sessionViewed: false,
  savedNotification: false,
  highlightsNotification: false,
};
/**
 * One shared array for as long as the query has no data. A new `[]` in each render would count as
 * a change of `matches`, and the effect below, which sets state, would run without end.
 */
const noMatches: RecsEntity[] = [];

/** Recommendations count by threes until the student has looked at them. */
const CYCLE = 3;
/** With this many, the count is no longer worth a read of its own. */
const ENOUGH_MATCHES = 10;

/** Knows what is new for the signed-in student. The provider outlives a sign-out, what it knows doesn't. */
export function NotificationProvider({ children }: { children: ReactNode }) {
  const studentId = useContext(AuthContext).user?.session.user.id;
  const { schoolService, isPowerSyncInitialized } = useNovariPowerSync();
  const contentCards = useBrazeStore((store) => store.contentCards);
  const [badges, setBadges] = useState(none);
  // At 10 matches the query is switched off, and it is switched on again once the count falls
  // below that.
  const { data: matches = noMatches } = useGetMatchesQuery({
    staleTime: Number.POSITIVE_INFINITY,
    enabled: schoolService.recsFetch !== undefined && badges.matchesNotification < ENOUGH_MATCHES,
  });

  // first of all: what the others find for a new student adds to this
  useEffect(() => {
    setBadges(none);
    if (!studentId) return;
    let isCurrent = true;
    // The default covers a device where nothing is stored yet. An answer that comes after the
    // student has changed is dropped through `isCurrent`.
    void storageService.getBadgesSavedSchool().then((savedNotification = false) => {
      if (isCurrent) setBadges((old) => ({ ...old, savedNotification }));
    });
    return () => {
      isCurrent = false;
    };
  }, [studentId]);

  useEffect(() => {
    if (!studentId) return;
    const count = matches.length;
    void storageService.setBadgesMatches({ supabase_id: studentId, value: count });
    // Until the first look the dot's count is rounded down to full threes: 7 matches give 6, and 2
    // give 0, so no dot. After it the old number stays, whatever the query brings.
    setBadges((old) => ({
      ...old,
      matchesNotification: count,
      matchesCycleNotification: old.sessionViewed ? old.matchesCycleNotification : count - (count % CYCLE),
    }));
  }, [studentId, matches]);

  // once for each student: the connection comes and goes, and each subscription begins with all current matches
  const subscribedTo = useRef<typeof schoolService>(undefined);
  useEffect(() => {
    // The ref remembers the service object itself, so a connection that drops and returns with the
    // same object adds no second subscription.
    if (!isPowerSyncInitialized || !schoolService.on || subscribedTo.current === schoolService) return;
    subscribedTo.current = schoolService;
    schoolService.on({
      event: 'new_match',
      callback: ({ rows }) => {
        // Takes the full number of rows, neither rounded to threes nor held back by
        // `sessionViewed`.
        setBadges((old) => ({ ...old, matchesCycleNotification: rows.length }));
        EventHandler.emit(NOVARI_EVENTS.NEW_MATCHES_EXPECTED);
      },
    });
  }, [schoolService, isPowerSyncInitialized]);

  useEffect(() => {
    // Only ever switches the badge on. Cards that have all been viewed don't clear it; that takes
    // the setter, `reset` or another student.
    if (studentId && contentCards.some(({ viewed }) => !viewed)) {
      setBadges((old) => ({ ...old, highlightsNotification: true }));
    }
  }, [studentId, contentCards]);

  // the same functions through every change: screens call them from effects
  const operations = useMemo(() => {
    const change = (badge: Partial<typeof none>) => setBadges((old) => ({ ...old, ...badge }));
    // Binds the student's id, which is why the functions are made anew for another student and at
    // no other time.
    const storeMatches = (value: number) => storageService.setBadgesMatches({ supabase_id: studentId, value });
    return {
      setMatchesNotification: (matchesNotification) => {
        void storeMatches(matchesNotification);
        change({ matchesNotification });
      },
      resetMatchesCycleNotification: () => change({ matchesCycleNotification: 0 }),
      setSessionViewed: (sessionViewed) => change({ sessionViewed }),
      setSavedNotification: (savedNotification) => {
        if (savedNotification) EventHandler.emit(NOVARI_EVENTS.TAB_BAR.ON_ANIMATE_SCHOOLS_ICON, {});
        change({ savedNotification });
        void storageService.setBadgesSavedSchool({ value: savedNotification });
      },
      setHighlightsNotification: (highlightsNotification) => change({ highlightsNotification }),
      // Each part is cleared on the screen before its write is awaited. A write that fails ends
      // the reset there, and the caller gets the error. `sessionViewed` keeps its value.
      reset: async () => {
        change({ savedNotification: false });
        await storageService.setBadgesSavedSchool({ value: false });
        change({ matchesNotification: 0, matchesCycleNotification: 0 });
        await storeMatches(0);
        change({ highlightsNotification: false });
      },
    } satisfies Partial<TabBadges>;
  }, [studentId]);

  const value = useMemo(() => ({ ...badges, ...operations }), [badges, operations]);
  return <NotificationContext value={value}>{children}</NotificationContext>;
}
