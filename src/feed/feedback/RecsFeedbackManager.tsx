/*
 * Listens for saved and dismissed matches and opens the fitting feedback sheet after some of them.
 * Each event delivers rows, whose count decides whether to ask; the last row names the school or
 * provider to ask about. The answer goes back through the same service, and the wish not to be
 * asked again is kept in storage, where it silences both kinds.
 */
import { usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';
import { REC_REACTION_FEEDBACK_DISABLED_KEY } from '@/core/storage/storageKeys';
import { useStoredState } from '@/core/storage/useStoredState';
import { isSheetOpen, type SheetHandle } from '@/design/sheets/Sheet';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { MatchRows } from '@/services/schools/MatchRows';
import type { SchoolService } from '@/services/schools/SchoolService';
import { type AskedEntity, DismissedRecsFeedbackModal, type Feedback, SavedRecsFeedbackModal } from './feedbackSheets';

/** Where recommendations are answered. */
const ROUTES = ['/explore/swipes', '/schools/recs'];
/** Each third answer of a kind raises the question. */
const FREQUENCY = 3;

/** Now and then asks why the student saved or dismissed a recommendation. */
export function RecsFeedbackManager() {
  const { schoolService, isPowerSyncInitialized } = useNovariPowerSync();
  const [isDisabled, setDisabled] = useStoredState(REC_REACTION_FEEDBACK_DISABLED_KEY, false);
  const saved = useRef<SheetHandle<AskedEntity>>(null);
  const dismissed = useRef<SheetHandle<AskedEntity>>(null);
  // A ref, refreshed after each render, lets the subscribed callbacks read the current path and
  // switch without subscribing anew when either changes.
  const now = useRef({ path: '', isDisabled });
  const path = usePathname();
  useEffect(() => {
    now.current = { path, isDisabled };
  });
  /** The first report of a kind tells what was answered before. */
  const heard = useRef({ saved_match: false, dismissed_match: false });

  useEffect(() => {
    if (!isPowerSyncInitialized || !schoolService.on) return;
    const sheets = { saved_match: saved, dismissed_match: dismissed };
    const subscriptions = (['saved_match', 'dismissed_match'] as const).map((event) => {
      const ask = async ({ rows }: MatchRows) => {
        const isFirst = !heard.current[event];
        heard.current[event] = true;
        // With 3 rows in the first report nothing is asked; after that 4 and 5 are no multiples of
        // 3, and 6 asks.
        if (isFirst || rows.length === 0 || rows.length % FREQUENCY !== 0 || now.current.isDisabled) return;
        const entity = await findEntity(rows, schoolService);
        if (isSheetOpen()) return; // the next third answer asks again
        // Tested after the wait, as the student may have moved to another page while the entity
        // loaded.
        if (!entity || !ROUTES.includes(now.current.path)) return;
        sheets[event].current?.present(entity);
      };
      const id = schoolService.on({ event, callback: (matches) => void ask(matches) });
      return () => schoolService.off(event, id);
    });
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [schoolService, isPowerSyncInitialized]);

  const submit = async ({ entity, reasons, isLast }: Feedback) => {
    // Awaited first: if it fails, the switch stays as it was.
    await schoolService.setRecReactionFeedback(reasons, entity.entityId);
    if (isLast) setDisabled(true);
  };
  return (
    <>
      <SavedRecsFeedbackModal ref={saved} onSubmit={submit} />
      <DismissedRecsFeedbackModal ref={dismissed} onSubmit={submit} />
    </>
  );
}

/** Who was answered last; nobody when the record can't be loaded. */
async function findEntity({ length, item }: MatchRows['rows'], service: SchoolService): Promise<AskedEntity | null> {
  const match = item(length - 1);
  // A provider takes precedence if the row has both ids.
  if (match?.provider_id) return service.getProviderById(match.provider_id);
  const school = match?.inun_id ? await service.getSchoolById(match.inun_id) : null;
  return school && { entityId: String(school.INUN_ID), short_name: school.NOVARI_NAME_SHORT ?? '' };
}
