/*
 * Types a scholarship that collections hold and saved lists name by `documentId`; either end of
 * its amount range may be null.
 */
import type { CmsDocument, CmsEntry, CmsRelation } from './CmsEntry';

export type Scholarship = CmsDocument<{
  name: string;
  organization_sponsor: string | null;
  /** US dollars */
  amount_min: number | null;
  amount_max: number | null;
  deadline: string | null;
  is_national: boolean | null;
  states?: CmsRelation<CmsEntry<{ state_code: string }>[]> | null;
  eligibility_description: string | null;
  link: string | null;
}>;
