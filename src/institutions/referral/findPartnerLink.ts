import type { ReferralPartner } from '@/core/cms/ReferralPartner';

/** Where a partner helps the students of one school. `schoolId` is a route parameter: the INUN id as text. */
export const findPartnerLink = (
  schools: ReferralPartner['attributes']['list_of_schools'],
  schoolId: string | undefined,
): string | null | undefined => schools?.find(({ inun_id }) => inun_id && String(inun_id) === schoolId)?.cta_link;
