import { View } from 'react-native';
import Animated, { BounceInDown } from 'react-native-reanimated';
import { FunFacts } from '@/design/carousel/FunFacts';
import { grow } from '../plainStyles';
import { InTurn } from '../prompts/InTurn';
import { CompoundInstitutionRecsCard } from './CompoundInstitutionRecsCard';
import type { InstitutionRec } from './institution/recsCardContext';
import { CardBody } from './parts/CardBody';
import { getMatchFacts } from './parts/matchFacts';
import { useFlyOut } from './parts/useFlyOut';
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
  const flyOut = useFlyOut(isPrompt);
  const facts = getMatchFacts(item.why_you_matched, false) ?? [];

  return (
    <View style={{ height }}>
      {/* a view of its own: on a phone, flying in would undo what flying out does to the same one */}
      <Animated.View entering={isPrompt ? undefined : BounceInDown.duration(900)} style={grow}>
        <Animated.View style={[grow, flyOut.style, { pointerEvents: flyOut.isAway ? 'none' : 'auto' }]}>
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
                onSave={(rec) => flyOut.answer(1, onSave, rec)}
                onDismiss={(rec) => flyOut.answer(-1, onDismiss, rec)}
              />
            </InTurn>
          </CompoundInstitutionRecsCard>
        </Animated.View>
      </Animated.View>
    </View>
  );
}
