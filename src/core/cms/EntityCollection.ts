import type { CmsDocument, CmsMedia, CmsRelation } from './CmsEntry';
import type { Scholarship } from './Scholarship';

/** A named set of schools, programme providers or scholarships. */
export type EntityCollection = CmsDocument<{
  name: string;
  /** "Colleges", "Scholarships" or a kind of programme */
  category: string | null;
  featured?: boolean | null;
  icon?: CmsMedia | null;
  schools?: { inun_id: number }[] | null;
  providers?: { provider_id: string }[] | null;
  scholarships?: { scholarship?: CmsRelation<Scholarship> | null }[] | null;
}>;
