/*
 * Shows the page that the onboarding store holds as its active modal, or nothing while there is
 * none. The store supplies both the id, which picks the component here, and the callback that lets
 * the questionnaire go on.
 */
import type { ComponentType } from 'react';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Dialog } from '@/design/surfaces/Dialog';
import { OmExpertMatchMaker } from '../modals/OmExpertMatchMaker';
import { OmLetTikoKnowYou } from '../modals/OmLetTikoKnowYou';
import { OmMatchRate } from '../modals/OmMatchRate';
import { OmNiceListSoFar } from '../modals/OmNiceListSoFar';
import { type OnboardingModalId, useOnboardingStore } from '../useOnboardingStore';

/**
 * The Record type makes the type checker demand a page for every modal id.
 */
export const MODAL_MAP: Record<OnboardingModalId, ComponentType<{ onContinue: () => void }>> = {
  letTikoKnowYou: OmLetTikoKnowYou,
  expertMatchMaker: OmExpertMatchMaker,
  matchRate: OmMatchRate,
  niceListSoFar: OmNiceListSoFar,
};

/** Lays the store's page over the whole questionnaire. */
export function OnboardingModalHost() {
  const activeModal = useOnboardingStore((store) => store.activeModal);
  const hideModal = useOnboardingStore((store) => store.hideModal);
  if (!activeModal) return null;

  const Modal = MODAL_MAP[activeModal.id];
  return (
    <Animated.View entering={FadeIn.duration(200)} exiting={FadeOut.duration(200)} style={overlay}>
      <Dialog style={{ flex: 1 }}>
        <Modal
          onContinue={() => {
            // Hiding comes first: if the callback opened another page at once, a later hideModal
            // would close that one. The callback is still at hand, because activeModal was read at
            // render.
            hideModal();
            activeModal.onContinue?.();
          }}
        />
      </Dialog>
    </Animated.View>
  );
}

const overlay = { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, zIndex: 1 } as const;
