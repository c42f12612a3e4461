/*
 * Puts the fun fact from the school's record on a card, with an empty text for a missing one.
 */
import { BulbCard } from '@/design/surfaces/BulbCard';
import { useSchoolData } from '../SchoolContext';

export function SchoolFunFact() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  return <BulbCard title="Did you know..." text={schoolData.FUNFACT_1 ?? ''} />;
}
