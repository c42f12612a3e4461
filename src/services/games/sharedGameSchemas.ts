import { z } from 'zod';

// What games of several kinds have in common. `nullish` is for what an editor may leave out.

export const StrapiImageSchema = z.object({
  id: z.number(),
  url: z.string().min(1),
  mime: z.string(),
  width: z.number().nullish(),
  height: z.number().nullish(),
  documentId: z.string(),
});

export const StrapiCTASchema = z.object({ id: z.number(), url: z.string(), display_text: z.string() });

export const BrandingSchema = z.object({
  id: z.number(),
  PRIMARY_HEX_CODE: z.string().min(1),
  SECONDARY_HEX_CODE: z.string().min(1),
  TERTIARY_HEX_COLOR: z.string().nullable(),
  font_family: z.string().nullable(),
  font_color: z.string().nullable(),
});

export const BackgroundSettingsSchema = z.object({
  id: z.number(),
  background_option: z.enum(['solid primary', 'static image', 'moving gradient', 'primary and secondary']),
  image: StrapiImageSchema.nullish(),
});

export const SchoolSchema = z.object({
  id: z.number(),
  url: z.string(),
  logo: StrapiImageSchema,
  name: z.string(),
  inun_id: z.number(),
});

const GameSponsorSchema = z.object({
  school: SchoolSchema.nullish(),
  institution_provider: z
    .object({ provider_id: z.string(), name: z.string(), novari_short_name: z.string().optional() })
    .nullish(),
  referral_partner: z.object({ partner_id: z.string(), name: z.string() }).nullish(),
});

/** When an entry of the CMS was written. */
export const entryFields = { createdAt: z.string(), updatedAt: z.string(), documentId: z.string() };

/** The content of a game that belongs to one school or provider, beside what is played. */
export const sponsoredGameFields = {
  ...entryFields,
  title: z.string(),
  subtitle: z.string().nullish(),
  display_description: z.string().nullable(),
  forSchool: z.string().nullish(),
  school: SchoolSchema.nullish(),
  sponsor: GameSponsorSchema.nullish(),
};

/** A result that is reached with enough points. */
export const scoreBandFields = {
  id: z.number(),
  cta: z.array(StrapiCTASchema),
  title: z.string(),
  subtitle: z.string().nullable(),
  min_score: z.number(),
};
