/*
 * Puts a provider's recommendation and two display flags into a context, and draws the shared card
 * frame around the children it is given. The parts hang on the component as properties, so a
 * caller picks and orders them as children. HeaderNewRec and Footer take the recommendation from
 * the context rather than from props, so they have to be rendered inside the card.
 */
import type { ReactNode } from 'react';
import type { DimensionValue } from 'react-native';
import { BodyHeader } from './institution/BodyHeader';
import { BodyHeaderInfo } from './institution/BodyHeaderInfo';
import { FooterSaveAndDismiss } from './institution/FooterSaveAndDismiss';
import { type InstitutionRec, InstitutionRecsCardProvider, useRecsCardContext } from './institution/recsCardContext';
import { NewRecFooter, NewRecHeader } from './parts/NewRec';
import { RecommendationTitle } from './parts/RecommendationTitle';
import { RecsCardFrame } from './parts/RecsCardFrame';

type Props = {
  height: DimensionValue;
  rec: InstitutionRec;
  isLoading?: boolean;
  fullScreen?: boolean;
  children?: ReactNode;
};

/** The frame of a programme provider's recommendation: its parts read the provider from here. */
export function CompoundInstitutionRecsCard({ height, rec, isLoading = false, fullScreen = false, children }: Props) {
  return (
    <InstitutionRecsCardProvider value={{ rec, fullScreen, isLoading }}>
      <RecsCardFrame height={height} fullScreen={fullScreen} hasReasons={!!rec.why_you_matched}>
        {children}
      </RecsCardFrame>
    </InstitutionRecsCardProvider>
  );
}

function HeaderNewRec({ onClose }: { onClose: () => void }) {
  // Without a brand identity both colours are undefined, and NewRecHeader falls back to its own
  // purple and white.
  const { PRIMARY_HEX_CODE, SECONDARY_HEX_CODE } = useRecsCardContext().rec.entityPayload.brand_identity ?? {};
  return <NewRecHeader color={PRIMARY_HEX_CODE} textColor={SECONDARY_HEX_CODE} onClose={onClose} />;
}

type FooterProps = { onSave: (rec: InstitutionRec) => void; onReviewLater: (rec: InstitutionRec) => void };

function Footer({ onSave, onReviewLater }: FooterProps) {
  const { rec } = useRecsCardContext();
  // The footer's buttons know nothing of the recommendation: these closures add the one from the
  // context before the caller's handler runs.
  return <NewRecFooter onSave={() => onSave(rec)} onReviewLater={() => onReviewLater(rec)} />;
}

// Set once, when the module loads. TypeScript accepts them as typed properties because the
// component is a function declared in this same file.
CompoundInstitutionRecsCard.RecsCardHeaderRecommendationTitle = RecommendationTitle;
CompoundInstitutionRecsCard.RecsCardBodyHeader = BodyHeader;
CompoundInstitutionRecsCard.RecsCardBodyHeaderInfo = BodyHeaderInfo;
CompoundInstitutionRecsCard.RecsCardFooterSaveAndDismiss = FooterSaveAndDismiss;
CompoundInstitutionRecsCard.RecsCardHeaderNewRec = HeaderNewRec;
CompoundInstitutionRecsCard.RecsCardFooterNewRec = Footer;
