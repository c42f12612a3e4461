import type { EntityCollection } from '@/core/cms/EntityCollection';
import type { Scholarship } from '@/core/cms/Scholarship';

/** A collection can have a place without a scholarship in it. */
export const getScholarships = ({ attributes }: EntityCollection): Scholarship[] =>
  (attributes.scholarships ?? []).flatMap(({ scholarship }) => scholarship?.data ?? []);
