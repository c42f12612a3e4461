/*
 * Puts a provider's record into a context and hangs the cards for its pages on the same component.
 * A page inside can draw the cards without handing the record on, since those that need it read it
 * from the context.
 */
import type { ReactNode } from 'react';
import type { EmergingPathwayPayload } from '@/services/entities/EmergingPathwayPayload';
import {
  EmergingPathwayCostAndFinancing,
  EmergingPathwayFocuses,
  EmergingPathwayHousing,
  EmergingPathwayProgramsOffered,
} from './cards/AggregateCards';
import { EmergingPathwayBadgesCard } from './cards/BadgesCard';
import { EmergingPathwayBlurredInfo } from './cards/BlurredInfo';
import { EmergingPathwayExpressInterest } from './cards/ExpressInterest';
import { EmergingPathwayImageCarrousel } from './cards/ImageCarrousel';
import { EmergingPathwayPrograms } from './cards/Programs';
import { EmergingPathwayUsefulLinks } from './cards/UsefulLinks';
import { EmergingPathwayWhyYouMatched } from './cards/WhyYouMatched';
import { EmergingPathwayProvider } from './EmergingPathwayContext';

type Props = { id: string; initialData: EmergingPathwayPayload; children?: ReactNode };

/** A programme provider's pages. Another provider gets pages of its own: nothing measured for the last one stays. */
export function EmergingPathway({ id, initialData, children }: Props) {
  // A changed key makes React discard the whole tree below and build a new one, so state held in
  // the children goes too. Without it, only the record in the context would change.
  return (
    <EmergingPathwayProvider key={id} emergingPathway={initialData}>
      {children}
    </EmergingPathwayProvider>
  );
}

// Being properties of the component, the cards come with its one import. A card that reads the
// record, such as this one, throws when it is drawn outside the provider.
EmergingPathway.ImageCarrousel = EmergingPathwayImageCarrousel;
EmergingPathway.BlurredInfo = EmergingPathwayBlurredInfo;
EmergingPathway.WhyYouMatched = EmergingPathwayWhyYouMatched;
EmergingPathway.Programs = EmergingPathwayPrograms;
// This one reads no context: its title and badges come as props, and the four aggregate cards
// below draw themselves with it.
EmergingPathway.BadgesCard = EmergingPathwayBadgesCard;
EmergingPathway.Focuses = EmergingPathwayFocuses;
EmergingPathway.ProgramsOffered = EmergingPathwayProgramsOffered;
EmergingPathway.CostAndFinancing = EmergingPathwayCostAndFinancing;
EmergingPathway.Housing = EmergingPathwayHousing;
EmergingPathway.UsefulLinks = EmergingPathwayUsefulLinks;
EmergingPathway.ExpressInterest = EmergingPathwayExpressInterest;
