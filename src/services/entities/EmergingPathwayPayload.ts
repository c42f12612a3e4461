import type { CmsFile } from '@/core/cms/CmsFile';
import type { CmsMediaItem } from '@/core/cms/CmsMediaItem';

export type EmergingPathwayProgram = {
  id: number | string;
  name: string;
  description: string;
  images?: CmsFile[] | null;
  location?: { city: string; state: string } | null;
  types?: string[] | null;
  duration?: string | null;
  terms?: string[] | null;
  program_focus?: string[] | null;
  housing_offered?: string[] | null;
  payment_options?: string[] | null;
  finance_options?: string[] | null;
  program_cost?: { paid: boolean; tuition: number } | null;
  application_url: string;
};

/** A provider of programmes that lead to a career without a college. */
export type EmergingPathwayPayload = {
  /** Names the provider everywhere; `id` is the record's own. */
  provider_id: string;
  id: number | string;
  name: string;
  novari_short_name: string;
  institution_type: string;
  location: {
    /** Shown when there is no physical location. */
    type: string;
    physical_location?: {
      address?: string | null;
      city: string;
      state: string;
      latitude?: string | null;
      longitude?: string | null;
    } | null;
  };
  application_url?: string | null;
  /** Never empty. */
  programs: EmergingPathwayProgram[];
  media_gallery: { media: CmsMediaItem[] };
  socials?: { name: string; url: string }[] | null;
  description?: string | null;
  alumni_description?: string | null;
  logo?: { url: string } | null;
  brand_identity?: { PRIMARY_HEX_CODE?: string | null; SECONDARY_HEX_CODE?: string | null } | null;
  resource_links?: { url: string; header: string; link_text: string }[] | null;
};
