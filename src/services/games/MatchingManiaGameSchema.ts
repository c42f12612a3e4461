/*
 * Describes a row of the kind `game_matching_mania`: `createNovariGameSchema` supplies the columns
 * around it, and the object here is the content that stands under the kind's name.
 */
import { z } from 'zod';
import { createNovariGameSchema } from './createNovariGameSchema';
import { entryFields, SchoolSchema, StrapiCTASchema, StrapiImageSchema, scoreBandFields } from './sharedGameSchemas';

/**
 * `publishedAt` may be null but not absent. In `scoring`, `subtitle` and `cta` must stay below the
 * spread of `scoreBandFields`, because they override it: the subtitle may be left out here, and at
 * least one `cta` is required.
 */
export const MatchingManiaGameSchema = createNovariGameSchema(
  'game_matching_mania',
  z.object({
    ...entryFields,
    publishedAt: z.string().nullable(),
    title: z.string(),
    instruction_text: z.string().nullish(),
    school: SchoolSchema.nullish(),
    // sponsors of this kind come in several forms: the game reads what it knows
    sponsor: z.looseObject({ id: z.number().optional(), name: z.string().optional() }).nullish(),
    mania_clusters: z
      .array(
        z.object({
          id: z.number(),
          title: z.string(),
          description: z.string(),
          hint: z.string(),
          success_text: z.string().nullish(),
          items: z.array(z.object({ id: z.number(), word: z.string(), image: StrapiImageSchema.nullish() })).length(3),
        }),
      )
      .min(3)
      .max(6),
    scoring: z
      .array(
        z.object({
          ...scoreBandFields,
          subtitle: z.string().nullish(),
          media: StrapiImageSchema,
          youtube_video_url: z.url().nullish(),
          cta: z.array(StrapiCTASchema).min(1),
        }),
      )
      .nullish(),
  }),
);
