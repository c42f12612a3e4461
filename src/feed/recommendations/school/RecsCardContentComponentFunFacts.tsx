import { FunFacts } from '@/design/carousel/FunFacts';
import { getMatchFacts } from '../parts/matchFacts';
import { useRecsCardContext } from './recsCardContext';

/** Why this school, one reason a page. */
export function RecsCardContentComponentFunFacts() {
  const facts = getMatchFacts(useRecsCardContext().rec.why_you_matched, true);
  return facts && <FunFacts data={facts} />;
}
