import type { CmsEntry, CmsMedia } from './CmsEntry';

/** An organisation that helps students of particular schools. Its texts may hold "{School Name}". */
export type ReferralPartner = CmsEntry<{
  partner_id: string;
  name: string | null;
  button_title: string | null;
  button_subtitle: string | null;
  screen_title: string | null;
  screen_subtitle: string | null;
  background_color: string | null;
  /** Markdown */
  bullets: string | null;
  cta_text: string | null;
  media?: CmsMedia | null;
  list_of_schools?: { inun_id: number; cta_link: string | null }[] | null;
}>;
