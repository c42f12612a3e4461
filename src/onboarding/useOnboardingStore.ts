/*
 * Holds what the questionnaire's screens share: the page lying over it and whether an answer is
 * being written.
 */
import { create } from 'zustand';
import { resettableStores } from '@/core/storage/resettableStores';

export type OnboardingModalId = 'letTikoKnowYou' | 'expertMatchMaker' | 'matchRate' | 'niceListSoFar';

type OnboardingStore = {
  /** The page that lies over the questionnaire, and what follows it. */
  activeModal: { id: OnboardingModalId; onContinue?: () => void } | null;
  showModal: (id: OnboardingModalId, onContinue?: () => void) => void;
  hideModal: () => void;
  /** An answer is being written. */
  isSaving: boolean;
  setIsSaving: (isSaving: boolean) => void;
};

export const useOnboardingStore = create<OnboardingStore>()((set) => ({
  activeModal: null,
  // There is one slot and no queue, so a second call replaces the first page along with its
  // callback.
  showModal: (id, onContinue) => set({ activeModal: { id, onContinue } }),
  // Drops the callback without calling it; whoever wants to run it must read it out first.
  hideModal: () => set({ activeModal: null }),
  isSaving: false,
  setIsSaving: (isSaving) => set({ isSaving }),
}));

resettableStores.register(useOnboardingStore);
