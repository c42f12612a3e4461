/*
 * Assembles a school's card and defines the props that the provider's card shares. The answer
 * buttons report through FlyingCard, which waits, calls the caller's handler and brings the card
 * back if that fails. A ref to the footer lets the parent's flag jiggle the buttons from outside.
 */
import { useEffect, useRef } from 'react';
import type { DimensionValue } from 'react-native';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import { InTurn } from '../prompts/InTurn';
import { CompoundRecsCard } from './CompoundRecsCard';
import { CardBody } from './parts/CardBody';
import { FlyingCard } from './parts/FlyingCard';
import type { RecsCardFooterHandle } from './school/RecsCardFooterSaveAndDismiss';
import type { SchoolRec } from './school/recsCardContext';

/**
 * Generic over the recommendation, so that a handler gets the exact type of its own card.
 */
export type RecsCardProps<Rec> = {
  item: Rec;
  index: number;
  totalCards: number;
  height: DimensionValue;
  /** May return a promise: when it rejects, the card comes back and both buttons work again. */
  onSave: (item: Rec) => unknown;
  /**
   * Takes the same path as onSave, so a rejected promise brings the card back here too.
   */
  onDismiss: (item: Rec) => unknown;
  fullScreen?: boolean;
  hideRecommendation?: boolean;
  /** A card of the feed. */
  isPrompt?: boolean;
  saved?: boolean;
  dismissed?: boolean;
};

type Props = RecsCardProps<SchoolRec> & {
  onApplyPress?: (rec: RecsEntity) => void;
  infiniteCarousel?: boolean;
  /** Each change to true reminds the student of the buttons. */
  shouldJiggleButtons?: boolean;
};

/** A recommended school, to save or to dismiss. */
export function RecsCardWrapper({
  item,
  index,
  totalCards,
  height,
  onSave,
  onDismiss,
  onApplyPress,
  fullScreen = false,
  hideRecommendation = false,
  infiniteCarousel = false,
  isPrompt = false,
  saved,
  dismissed,
  shouldJiggleButtons = false,
}: Props) {
  const footer = useRef<RecsCardFooterHandle>(null);
  // False for a missing list as well as for an empty one. CardBody then gets false as its children
  // and mounts no strip, which leaves the height to the pictures.
  const hasFacts = !!item.why_you_matched?.length;

  // Also runs on mount, so a card that starts with true jiggles at once. To repeat it, the flag
  // must go back to false first. If the footer isn't mounted at that moment, the reminder is
  // dropped and not made up for later.
  useEffect(() => {
    if (shouldJiggleButtons) footer.current?.jiggleButtons();
  }, [shouldJiggleButtons]);

  // As a prompt the card doesn't fly, but its answers still go through the same delay and error
  // handling.
  return (
    <FlyingCard height={height} staysInPlace={isPrompt}>
      {(answer) => (
        <CompoundRecsCard height="100%" rec={item} onApplyPress={onApplyPress} fullScreen={fullScreen}>
          {!fullScreen && !hideRecommendation && (
            <CompoundRecsCard.RecsCardHeaderRecommendationTitle currentItem={index + 1} totalItems={totalCards} />
          )}
          <CardBody
            fullScreen={fullScreen}
            isBare={isPrompt}
            hasFacts={hasFacts}
            pictures={<CompoundRecsCard.RecsCardBodyHeader infiniteCarousel={infiniteCarousel} isPrompt={isPrompt} />}
          >
            {hasFacts && <CompoundRecsCard.RecsCardContentComponentFunFacts />}
          </CardBody>
          <InTurn>
            <CompoundRecsCard.RecsCardFooterSaveAndDismiss
              ref={footer}
              saved={saved}
              dismissed={dismissed}
              onSave={(rec) => answer(1, onSave, rec)}
              onDismiss={(rec) => answer(-1, onDismiss, rec)}
            />
          </InTurn>
        </CompoundRecsCard>
      )}
    </FlyingCard>
  );
}
