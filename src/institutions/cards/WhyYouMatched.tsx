/*
 * Turns the provider's own description and its alumni text into slides for the FunFacts carousel,
 * and draws nothing when neither text is there.
 */
import { useMemo } from 'react';
import { FunFacts } from '@/design/carousel/FunFacts';
import { useEmergingPathwayData } from '../EmergingPathwayContext';

/** What the provider says of itself and of those who were there. */
export function EmergingPathwayWhyYouMatched() {
  const { description, alumni_description, novari_short_name } = useEmergingPathwayData().emergingPathway;
  // The memo keeps the same array between renders until one of the three texts changes. A null or
  // undefined text loses its slide, and a missing short name leaves the title "Alumni from"
  // without a trailing space.
  const facts = useMemo(
    () =>
      [
        { title: 'Description', text: description },
        { title: `Alumni from ${novari_short_name ?? ''}`.trim(), text: alumni_description },
      ].filter((fact): fact is { title: string; text: string } => typeof fact.text === 'string'),
    [description, alumni_description, novari_short_name],
  );
  return facts.length > 0 ? <FunFacts data={facts} /> : null;
}
