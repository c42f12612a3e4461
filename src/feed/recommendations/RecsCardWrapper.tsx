import { useEffect, useRef } from 'react';
import { type DimensionValue, View } from 'react-native';
import Animated, { BounceInDown } from 'react-native-reanimated';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import { grow } from '../plainStyles';
import { InTurn } from '../prompts/InTurn';
import { CompoundRecsCard } from './CompoundRecsCard';
import { CardBody } from './parts/CardBody';
import { useFlyOut } from './parts/useFlyOut';
import type { RecsCardFooterHandle } from './school/RecsCardFooterSaveAndDismiss';
import type { SchoolRec } from './school/recsCardContext';

export type RecsCardProps<Rec> = {
  item: Rec;
  index: number;
  totalCards: number;
  height: DimensionValue;
  /** May return a promise: when it rejects, the card comes back and both buttons work again. */
  onSave: (item: Rec) => unknown;
  onDismiss: (item: Rec) => unknown;
  fullScreen?: boolean;
  hideRecommendation?: boolean;
  /** A card of the feed, which moves on by itself: it doesn't fly out. */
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
  const flyOut = useFlyOut(isPrompt);
  const footer = useRef<RecsCardFooterHandle>(null);
  const hasFacts = !!item.why_you_matched?.length;

  useEffect(() => {
    if (shouldJiggleButtons) footer.current?.jiggleButtons();
  }, [shouldJiggleButtons]);

  return (
    <View style={{ height }}>
      {/* a view of its own: on a phone, flying in would undo what flying out does to the same one */}
      <Animated.View entering={isPrompt ? undefined : BounceInDown.duration(900)} style={grow}>
        <Animated.View style={[grow, flyOut.style, { pointerEvents: flyOut.isAway ? 'none' : 'auto' }]}>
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
                onSave={(rec) => flyOut.answer(1, onSave, rec)}
                onDismiss={(rec) => flyOut.answer(-1, onDismiss, rec)}
              />
            </InTurn>
          </CompoundRecsCard>
        </Animated.View>
      </Animated.View>
    </View>
  );
}
