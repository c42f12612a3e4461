/*
 * Assembles a provider's card from title, pictures, facts and the two answer buttons, inside a
 * card that can fly away. A press in the footer goes through the answer function that FlyingCard
 * hands down, and this calls onSave or onDismiss after a short wait.
 */
import { FunFacts } from '@/design/carousel/FunFacts';
import { InTurn } from '../prompts/InTurn';
import { CompoundInstitutionRecsCard } from './CompoundInstitutionRecsCard';
import type { InstitutionRec } from './institution/recsCardContext';
import { CardBody } from './parts/CardBody';
import { FlyingCard } from './parts/FlyingCard';
import { getMatchFacts } from './parts/matchFacts';
import type { RecsCardProps } from './RecsCardWrapper';

/** A recommended provider of programmes, to save or to dismiss. */
export function InstitutionRecsCardWrapper({
  item,
  index,
  totalCards,
  height,
  onSave,
  onDismiss,
  fullScreen = false,
  hideRecommendation = false,
  isPrompt = false,
  saved,
  dismissed,
}: RecsCardProps<InstitutionRec>) {
  // One list both fills the strip and decides hasFacts, so the two agree. When there are no facts
  // the strip is still mounted, with an empty list.
  const facts = getMatchFacts(item.why_you_matched, false) ?? [];

  // The inner card takes 100% because FlyingCard already sets the height. A zero-based index of 0
  // becomes currentItem 1.
  return (
    <FlyingCard height={height} staysInPlace={isPrompt}>
      {(answer) => (
        <CompoundInstitutionRecsCard height="100%" rec={item} fullScreen={fullScreen}>
          {!fullScreen && !hideRecommendation && (
            <CompoundInstitutionRecsCard.RecsCardHeaderRecommendationTitle
              currentItem={index + 1}
              totalItems={totalCards}
            />
          )}
          <CardBody
            fullScreen={fullScreen}
            hasFacts={facts.length > 0}
            pictures={<CompoundInstitutionRecsCard.RecsCardBodyHeader />}
          >
            <FunFacts data={facts} />
          </CardBody>
          <InTurn>
            <CompoundInstitutionRecsCard.RecsCardFooterSaveAndDismiss
              saved={saved}
              dismissed={dismissed}
              onSave={(rec) => answer(1, onSave, rec)}
              onDismiss={(rec) => answer(-1, onDismiss, rec)}
            />
          </InTurn>
        </CompoundInstitutionRecsCard>
      )}
    </FlyingCard>
  );
}
