import type { ReferralPartner } from '@/core/cms/ReferralPartner';

export const referralPartnerUtils = {
  /** A partner's text for one school. Without a name to put in, the text stays as it is. */
  withSchoolName(text: string | null | undefined, schoolName: string | null): string {
    if (!text) return '';
    return schoolName === null ? text : text.replaceAll('{School Name}', () => schoolName);
  },

  /** Where a partner helps the students of one school. `schoolId` is a route parameter: the INUN id as text. */
  findPartnerLink(
    schools: ReferralPartner['attributes']['list_of_schools'],
    schoolId: string | undefined,
  ): string | null | undefined {
    return schools?.find(({ inun_id }) => inun_id && String(inun_id) === schoolId)?.cta_link;
  },
};
