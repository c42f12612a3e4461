/*
 * Does for a school what CompoundInstitutionRecsCard does for a provider: shares the
 * recommendation through a context and frames the children, which are parts attached to the
 * component as properties. The school's context also carries onApplyPress. The two cards have
 * separate contexts, so a part that reads the school finds it only below this card and not below
 * the provider's.
 */
import type { ReactNode } from 'react';
import type { DimensionValue } from 'react-native';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import { NewRecFooter, NewRecHeader } from './parts/NewRec';
import { RecommendationTitle } from './parts/RecommendationTitle';
import { RecsCardFrame } from './parts/RecsCardFrame';
import { RecsCardBodyHeader } from './school/RecsCardBodyHeader';
import { RecsCardContentComponentFunFacts } from './school/RecsCardContentComponentFunFacts';
import { RecsCardFooterSaveAndDismiss } from './school/RecsCardFooterSaveAndDismiss';
import { RecsCardProvider, type SchoolRec, useRecsCardContext } from './school/recsCardContext';

type Props = {
  height: DimensionValue;
  rec: SchoolRec;
  /**
   * Only handed on through the context; nothing in this component calls it.
   */
  onApplyPress?: (rec: RecsEntity) => void;
  isLoading?: boolean;
  fullScreen?: boolean;
  children?: ReactNode;
};

/** The frame of a school's recommendation: its parts read the school from here. */
export function CompoundRecsCard({
  height,
  rec,
  onApplyPress,
  isLoading = false,
  fullScreen = false,
  children,
}: Props) {
  return (
    <RecsCardProvider value={{ rec, fullScreen, isLoading, onApplyPress }}>
      <RecsCardFrame height={height} fullScreen={fullScreen} hasReasons={!!rec.why_you_matched}>
        {children}
      </RecsCardFrame>
    </RecsCardProvider>
  );
}

function RecsCardHeaderNewRec({ onClose }: { onClose: () => void }) {
  // The colours lie directly on a school's payload, not in a brand_identity as a provider's do.
  // They count only for a verified school: any other gets null for both, and NewRecHeader then
  // uses its default purple and white.
  const { verified, PRIMARY_HEX_CODE, SECONDARY_HEX_CODE } = useRecsCardContext().rec.entityPayload;
  return (
    <NewRecHeader
      color={verified ? PRIMARY_HEX_CODE : null}
      textColor={verified ? SECONDARY_HEX_CODE : null}
      onClose={onClose}
    />
  );
}

type NewRecProps = { onSave: (rec: RecsEntity) => void; onReviewLater: (rec: RecsEntity) => void };

function RecsCardFooterNewRec({ onSave, onReviewLater }: NewRecProps) {
  const { rec } = useRecsCardContext();
  // Save and review later both get the recommendation of the surrounding card, so a caller can use
  // one pair of handlers for many cards.
  return <NewRecFooter onSave={() => onSave(rec)} onReviewLater={() => onReviewLater(rec)} />;
}

CompoundRecsCard.displayName = 'CompoundRecsCard';
CompoundRecsCard.RecsCardHeaderRecommendationTitle = RecommendationTitle;
CompoundRecsCard.RecsCardBodyHeader = RecsCardBodyHeader;
CompoundRecsCard.RecsCardContentComponentFunFacts = RecsCardContentComponentFunFacts;
CompoundRecsCard.RecsCardFooterSaveAndDismiss = RecsCardFooterSaveAndDismiss;
CompoundRecsCard.RecsCardHeaderNewRec = RecsCardHeaderNewRec;
CompoundRecsCard.RecsCardFooterNewRec = RecsCardFooterNewRec;
